import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';
import type { OpenRoute, Route, RouteName, RouteParams } from '@/core/route-types';
import { leaveApplication } from '@/platform/back-button';
import { askBySystem } from '@/platform/system-message';
import { getMicrofrontUrl } from '@/web-apps/addresses';
import { MicrofrontEvents } from '@/web-apps/bridge';
import { useMicroFront } from '@/web-apps/hosts-store';
import { ObserverConnection } from './observer-connection';

type ParamsOf<Name extends RouteName> = undefined extends RouteParams[Name]
  ? [params?: RouteParams[Name]]
  : [params: RouteParams[Name]];

const HOME = 'Microfront';

const container = createNavigationContainerRef<ParamListBase>();

function open({ name, params }: OpenRoute): void {
  if (container.isReady()) container.navigate(name, params, { pop: true });
}

/** Only what the stack knows can be shown; every screen is built anew. */
function becomeStack(routes: readonly OpenRoute[]): void {
  const known = routes.flatMap(({ name, params }) => findRoute(name, params) ?? []);
  if (known.length > 0) container.reset({ index: known.length - 1, routes: known });
}

/** What may be asked of the container from outside any screen; nothing happens before it is ready. */
export const navigationRef = {
  container,
  /**
   * For the container itself. Android's next activity begins before the last one has ended, whose
   * container must not take the place away again.
   */
  hold(mounted: typeof container.current) {
    container.current = mounted;
    return () => {
      if (container.current === mounted) container.current = null;
    };
  },
  /** Returns to the topmost route of that name when there is one. */
  navigate: <Name extends RouteName>(name: Name, ...[params]: ParamsOf<Name>): void =>
    open({ name, params }),
  goBack(): void {
    if (container.isReady() && container.canGoBack()) container.goBack();
    else backToHome();
  },
  isReady: () => container.isReady(),
  /** The open routes, from the bottom of the stack to its top. */
  routes: (): readonly (OpenRoute & { key: string })[] =>
    container.isReady() ? (container.getRootState()?.routes ?? []) : [],
  currentRoute: (): OpenRoute | undefined =>
    container.isReady() ? container.getCurrentRoute() : undefined,
};

const isRoute = (name: unknown) =>
  container.isReady() && container.getRootState()?.routeNames.includes(String(name)) === true;

/**
 * A route that a page, a menu or an earlier screen names: nothing when there is none of that name
 * now. Parameters that the screen can't do without are checked by the screen itself.
 */
function findRoute(name: unknown, params?: unknown): OpenRoute | undefined {
  if (!isRoute(name)) return undefined;
  const isRecord = typeof params === 'object' && params !== null && !Array.isArray(params);
  return { name: String(name), params: isRecord ? params : undefined };
}

/** Opens a route that a page or menu names. */
export function openRoute(name: unknown, params?: unknown): void {
  const route = findRoute(name, params);
  if (route) open(route);
}

export const exitApp = () =>
  askBySystem(
    'Salir de la aplicación',
    '¿Está seguro de salir de la aplicación?',
    leaveApplication,
  );

/**
 * The stack becomes exactly these routes. When Android draws all screens anew, a payment may end before the
 * new ones are ready, or after the old ones have gone, and its result must still open.
 */
export function saveStackNavigations(routes: readonly Route[]): void {
  if (container.isReady()) becomeStack(routes);
  else {
    const stop = container.addListener('ready', () => {
      stop();
      becomeStack(routes);
    });
  }
}

/** The same with routes that were open before. */
export const restoreStack = becomeStack;

function becomeOnly(route: OpenRoute): void {
  if (navigationRef.currentRoute()?.name !== route.name) becomeStack([route]);
}

function replaceTop(route: OpenRoute): void {
  const below = navigationRef.routes().slice(0, -1);
  if (container.isReady()) container.reset({ index: below.length, routes: [...below, route] });
}

/** The stack becomes this one route, unless the member is there already. */
export const resetStackAndNavigate = <Name extends RouteName>(
  name: Name,
  ...[params]: ParamsOf<Name>
) => becomeOnly({ name, params });

/** Puts a new route in the place of the top one; the screens below stay as they are. */
export const reloadHoldingStack = <Name extends RouteName>(
  name: Name,
  ...[params]: ParamsOf<Name>
) => replaceTop({ name, params });

/** Back, with the screen that comes up built anew. */
export function goBackAndReload(): void {
  const routes = navigationRef.routes().slice(0, -1);
  const top = routes.at(-1);
  if (!top) {
    backToHome();
    return;
  }
  const fresh = { name: top.name, params: top.params };
  container.reset({ index: routes.length - 1, routes: [...routes.slice(0, -1), fresh] });
}

/** Position 0 is the bottom of the stack. */
export function goToIndexInStack(position: number): void {
  const route = navigationRef.routes()[position];
  if (route) open(route);
}

/** What a menu entry or a link does: a screen that needs services is not opened without them. */
export function goTo<Name extends RouteName>(name: Name, ...params: ParamsOf<Name>): void {
  if (ObserverConnection.check()) navigationRef.navigate(name, ...params);
}

/** The same for a menu that was written far from here. */
export function goToMenuRoute(action: string, params?: object): void {
  if (ObserverConnection.check()) openRoute(action, params);
}

export const inStackThis = (name: string) =>
  navigationRef.routes().find((route) => route.name === name);

export const lastRouteInStack = () => navigationRef.routes().at(-1)?.name;

/**
 * Moves the private page to one of its own paths. An open page follows the message, one that loads
 * the address. Native screens close; a page that was alone isn't built anew.
 */
export function openPrivatePath(path: string): void {
  useMicroFront.getState().changeUri(getMicrofrontUrl('private') + path.replace(/^\//, ''));
  MicrofrontEvents.postMessageToWebApp('MAIN', 'navigate', path);
  const [bottom, ...above] = navigationRef.routes();
  if (bottom?.name !== HOME || above.length > 0) {
    becomeStack([{ name: HOME }]);
  }
}

export function goToHome(): void {
  openPrivatePath('/');
}

/** For a screen that stands alone, as after a change of contract. Before the login there is no home. */
function backToHome(): void {
  if (isRoute(HOME) && navigationRef.currentRoute()?.name !== HOME) goToHome();
}

const METHODS = {
  resetStackAndNavigate: becomeOnly,
  reloadHoldingStack: replaceTop,
  goBackAndReload,
};

export function nembraBrowser(target: {
  routeName: string;
  params?: object;
  navigationMethod?: keyof typeof METHODS;
}): void {
  const route = findRoute(target.routeName, target.params);
  if (!route) return;
  if (target.navigationMethod) METHODS[target.navigationMethod](route);
  else open(route);
}
