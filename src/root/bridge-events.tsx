import { AppState, type AppStateEvent } from 'react-native';
import { ntvtE241t5i2 } from '@/core/cipher';
import { EnvironmentConfig } from '@/core/environment';
import { readAt } from '@/core/read';
import type { OpenRoute } from '@/core/route-types';
import type { StoredName } from '@/core/stored-names';
import {
  getValueFromAsyncStorage,
  isCredentialKey,
  removeValueFromAsyncStorage,
  setValueFromAsyncStorage,
} from '@/core/stored-values';
import { offerBiometricLogin } from '@/features/trusted-devices/biometrics/offer';
import type { BiometricOffer } from '@/features/trusted-devices/biometrics/verify-identity';
import { getBiometryType } from '@/platform/credentials';
import { device } from '@/platform/device';
import { openAddress, openSettings } from '@/platform/links';
import { askToSwitchLocationOn, isLocationOn } from '@/platform/location';
import {
  getDocumentTypes,
  prefetchDocumentTypes,
  queryDocumentTypes,
} from '@/services/document-types';
import { getPass, getUuidApp, inKeychain, savePass } from '@/session/keychain';
import {
  getLocation,
  getLocationDetails,
  hasPermission,
  queryLocationDetails,
} from '@/session/location';
import { ObserverContracts } from '@/session/observer-contracts';
import * as publicRequests from '@/session/public-requests';
import { useBottomSheetStore } from '@/shell/bottom-sheet-store';
import { LayoutActions } from '@/shell/layout-actions';
import { noticeForPage } from '@/shell/modals-data';
import { navigationRef, openRoute, restoreStack } from '@/shell/navigation';
import { navGuideHook } from '@/shell/tour/nav-guide';
import { isPageOf } from '@/web-apps/addresses';
import {
  type BridgeContext,
  type BridgeEvent,
  checkLiveResponse,
  MicrofrontEvents,
} from '@/web-apps/bridge';
import { readContainerInfo } from '@/web-apps/container-info';
import { useMicroFront, useMicroFrontPublicStore } from '@/web-apps/hosts-store';
import { completeLogin, logIn } from './complete-login';
import { tellOfState } from './host-foreground';
import { exitUserfromApp } from './logout';
import { PageSheet, readButtons } from './page-sheet';

/** What hosted pages may ask the application to do, by the names that they use. */

interface Target {
  type: string;
  /** A reset may name several routes, from the bottom of the stack to its top. */
  view: string | OpenRoute[] | { routes: OpenRoute[] };
  params?: object;
  uri?: string;
}

/** For an event that needs its context: it comes last, however many arguments the page has sent. */
const withContext =
  <Argument,>(event: (argument: Argument, context: BridgeContext) => unknown): BridgeEvent =>
  (...args) =>
    event(args[0], args.at(-1));

const requests: Record<string, BridgeEvent> = {
  ...publicRequests,
  postLogin: logIn,
  getDocumentTypes: () => getDocumentTypes(),
  queryDocumentTypes,
  prefetchDocumentTypes,
  getLocationDetails,
  queryLocationDetails,
};

/** Pages keep values here under names of their own, too; the credentials are out of their reach. */
const storage: Record<string, BridgeEvent> = {
  getValueFromAsyncStorage: (key: StoredName) =>
    isCredentialKey(key) ? null : getValueFromAsyncStorage(key),
  setValueFromAsyncStorage: (key: StoredName, value: unknown, ...rest: unknown[]) =>
    // The context comes last: where the value is missing it stands in its place.
    store(key, rest.length > 0 ? value : undefined),
  setMultiValuesFromAsyncStorage: (values: Record<string, unknown>) =>
    Promise.all(Object.entries(values).map(([key, value]) => store(key as StoredName, value))),
  removeValueFromAsyncStorage: async (key: StoredName) => {
    if (!isCredentialKey(key)) await removeValueFromAsyncStorage(key);
  },
  deleteFromAsyncStorage: async () => {
    await removeValueFromAsyncStorage(
      `showNewMethodPay-${await getValueFromAsyncStorage('user_id')}`,
    );
  },
};

async function store(key: StoredName, value: unknown): Promise<true> {
  if (isCredentialKey(key)) throw new Error(`La clave ${key} no está disponible`);
  return setValueFromAsyncStorage(key, value);
}

const phone: Record<string, BridgeEvent> = {
  inKeychain: (user: string) => inKeychain(user),
  getPass: (user: string) => getPass(user),
  savePass: (credential) => savePass(credential),
  getUuidApp: (user: string) => getUuidApp(user),
  getSupportedBiometryType: () => getBiometryType(),
  isLocationEnabled: () => isLocationOn(),
  ...(askToSwitchLocationOn && {
    promptForEnableLocationIfNeeded: () => askToSwitchLocationOn?.(),
  }),
  hasPermission: () => hasPermission(),
  getLocation: () => getLocation(),
  getDeviceName: () => device.name,
  getSystemVersion: () => device.systemVersion,
  'Platform.OS': () => device.platform,
  'Linking.openSettings': () => openSettings(),
  'Linking.openURL': async (address: string) => {
    await openAddress(address);
    return true;
  },
  'AppState.currentState': () => AppState.currentState,
  'AppState.addEventListener': withContext(
    ({ type, listener }: { type: AppStateEvent; listener: string }, { callerKey }) =>
      tellOfState(callerKey, type, listener),
  ),
};

/** The navigation library itself takes the routes of a reset within a record. */
function stackOf({ view, params }: Target): OpenRoute[] {
  const routes = readAt(view, 'routes') ?? view;
  return Array.isArray(routes) ? routes : [{ name: String(view), params }];
}

function move(target: Target): void {
  const { type, view, params } = target;
  if (type === 'navigate') openRoute(view, params);
  else if (type === 'goBack') navigationRef.goBack();
  else if (type === 'reset') restoreStack(stackOf(target));
  else throw new Error(`La navegación ${type} no existe`);
}

function closeSideBars(): void {
  LayoutActions.notifySideBar('left', false);
  LayoutActions.notifySideBar('right', false);
}

const shell: Record<string, BridgeEvent> = {
  setContainerInfo: ({ containerInfo }) =>
    useMicroFront.getState().setContainerInfo(readContainerInfo(containerInfo)),
  'LayoutActions.notifySideBar': ({ sibebar, open }) => LayoutActions.notifySideBar(sibebar, open),
  getAppEnv: () => EnvironmentConfig,
  openBottomSheetWebView: withContext(
    ({ url, btns }: { url?: unknown; btns?: unknown }, { callerKey }) => {
      if (typeof url !== 'string') throw new Error('Falta la dirección');
      const buttons = readButtons(btns);
      const sheet = <PageSheet url={url} buttons={buttons} callerKey={callerKey} />;
      const hasWayOut = buttons.some(({ disabled }) => !disabled);
      useBottomSheetStore.getState().openBottomSheet(sheet, !hasWayOut);
    },
  ),
  openBottomSheetActiveBiometrics: (offer: BiometricOffer) => offerBiometricLogin(offer),
  navigate: withContext((target: Target | undefined, { callerKey }) => {
    if (!target) return;
    const { uri } = target;
    if (uri && isPageOf('PUBLIC', uri)) useMicroFrontPublicStore.getState().changeUri(uri);
    // The home names itself, too, when it opens a screen.
    else if (uri && !isPageOf(callerKey, uri)) {
      throw new Error('La dirección no es de la aplicación');
    }
    move(target);
    closeSideBars();
  }),
  navigateToMicrofront: withContext((target: Target | undefined, { callerKey }) => {
    if (!target) return;
    if (target.uri) MicrofrontEvents.postMessageToWebApp('MAIN', 'navigate', target.uri);
    closeSideBars();
    // The page may have switched it on for the way there.
    LayoutActions.notifyLoader(false, callerKey);
    move(target);
  }),
  navGuideHook,
  log: () => {},
  notifyLoader: withContext((isOn: unknown, { callerKey }) =>
    LayoutActions.notifyLoader(isOn === true, callerKey),
  ),
  notifyModal: ({ modalInfo: { use, type, modalId } }) => {
    if (use === 'ModalsData') LayoutActions.notifyModal(noticeForPage(type, modalId));
  },
  ntvtE241t5i2: (value: unknown) => ntvtE241t5i2(value),
  'ObserverContracts.notifyWithIdContract': ({ idContract, fam }) =>
    ObserverContracts.notifyWithIdContract(idContract, fam),
  checkLiveResponse: (check: number) => checkLiveResponse(check),
  loggin: completeLogin,
  closeSession: () => exitUserfromApp(),
};

export function registerBridgeEvents(): void {
  for (const events of [requests, storage, phone, shell]) {
    for (const [name, event] of Object.entries(events)) MicrofrontEvents.registerEvent(name, event);
  }
}
