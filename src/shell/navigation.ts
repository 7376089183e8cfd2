import { createNavigationContainerRef } from '@react-navigation/native';
import { leaveApplication } from '@/platform/back-button';
import { askBySystem } from '@/platform/system-message';
import { getMicrofrontUrl } from '@/web-apps/addresses';
import { MicrofrontEvents } from '@/web-apps/bridge';
import { useMicroFront } from '@/web-apps/hosts-store';
import { ObserverConnection } from './observer-connection';

export interface Route {
  name: string;
  params?: object;
}

// biome-ignore lint/suspicious/noExplicitAny: the route table above this room types its parameters
type AnyRoutes = Record<string, any>;

const container = createNavigationContainerRef<AnyRoutes>();

/** What may be asked of the container from outside any screen; nothing happens before it is ready. */
export const navigationRef = {
  container,
  /** Returns to the topmost route of that name when there is one. */
  navigate(name: string, params: object = {}): void {
    if (container.isReady()) container.navigate(name, params, { pop: true });
  },
  reset(routes: readonly Route[]): void {
    if (!container.isReady() || routes.length === 0) return;
    container.reset({
      index: routes.length - 1,
      routes: routes.map(({ name, params }) => ({ name, params })),
    });
  },
  goBack(): void {
    if (container.isReady() && container.canGoBack()) container.goBack();
  },
  isReady: () => container.isReady(),
  /** The open routes, from the bottom of the stack to its top. */
  routes: (): readonly (Route & { key: string })[] =>
    container.isReady()
      ? ((container.getRootState()?.routes as (Route & { key: string })[]) ?? [])
      : [],
  currentRoute: (): Route | undefined =>
    container.isReady() ? (container.getCurrentRoute() as Route | undefined) : undefined,
};

export const exitApp = () =>
  askBySystem(
    'Salir de la aplicación',
    '¿Está seguro de salir de la aplicación?',
    leaveApplication,
  );

/** The stack becomes exactly these routes, and every screen is built anew. */
export function saveStackNavigations(routes: readonly Route[]): void {
  navigationRef.reset(routes);
}

export function resetStackAndNavigate(name: string, params?: object): void {
  if (navigationRef.currentRoute()?.name !== name) navigationRef.reset([{ name, params }]);
}

/** Puts a new route in the place of the top one; the screens below stay as they are. */
export function reloadHoldingStack(name: string, params?: object): void {
  const below = navigationRef.routes().slice(0, -1);
  if (!container.isReady()) return;
  container.reset({ index: below.length, routes: [...below, { name, params }] });
}

/** Back, with the screen that comes up built anew. */
export function goBackAndReload(): void {
  const routes = navigationRef.routes().slice(0, -1);
  const top = routes.at(-1);
  if (!top) return;
  const fresh = { name: top.name, params: top.params };
  container.reset({ index: routes.length - 1, routes: [...routes.slice(0, -1), fresh] });
}

export function goToIndexInStack(position: number): void {
  const route = navigationRef.routes()[position];
  if (route) navigationRef.navigate(route.name, route.params);
}

/** What a menu entry or a link does: a screen that needs services is not opened without them. */
export function goTo(name: string, params?: object): void {
  if (ObserverConnection.check()) navigationRef.navigate(name, params);
}

export const inStackThis = (name: string) =>
  navigationRef.routes().find((route) => route.name === name);

export const lastRouteInStack = () => navigationRef.routes().at(-1)?.name;

/**
 * Moves the private page to one of its own paths. The notice moves a page that is open already, the
 * address one that loads. The native stack comes back to the page, which stays open if it was alone.
 */
export function openPrivatePath(path: string): void {
  useMicroFront.getState().changeUri(getMicrofrontUrl('private') + path.replace(/^\//, ''));
  MicrofrontEvents.postMessageToWebApp('MAIN', 'navigate', path);
  const [bottom, ...above] = navigationRef.routes();
  if (bottom?.name !== 'Microfront' || above.length > 0) {
    saveStackNavigations([{ name: 'Microfront' }]);
  }
}

export function goToHome(): void {
  openPrivatePath('/');
}

const METHODS = { resetStackAndNavigate, reloadHoldingStack, goBackAndReload };

export function nembraBrowser(target: {
  routeName: string;
  params?: object;
  navigationMethod?: keyof typeof METHODS;
}): void {
  const { routeName, params, navigationMethod } = target;
  if (navigationMethod) METHODS[navigationMethod](routeName, params);
  else navigationRef.navigate(routeName, params);
}
