/*
 * Drives the public and the private host through a simulated web view. The tests play the page by
 * calling the view's own handlers for errors and messages, then read the next address, the boot
 * data in the user agent or what the screen shows. The helpers fetch shownPage() anew for each
 * step, because its props change with the address and the member. The bridge events are registered
 * once, before the first test, since the hosts answer messages through them.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { GlobalData } from '@/core/global-data';
import { setMultiValuesFromAsyncStorage } from '@/core/stored-values';
import { BEGINNING } from '@/platform/page-activity';
import { useAlertStore } from '@/shell/alert-store';
import { useBottomSheetStore } from '@/shell/bottom-sheet-store';
import { LayoutActions } from '@/shell/layout-actions';
import { ObserverConnection } from '@/shell/observer-connection';
import { useNavGuide } from '@/shell/tour/nav-guide';
import { useMicroFront, useMicroFrontPublicStore } from '@/web-apps/hosts-store';
import { phone, setOnline } from '../../test/device';
import { requestsTo, signIn, useSandbox } from '../../test/sandbox';
import { openScreens } from '../../test/screen';
import { shownPage } from '../../test/web-view';
import { registerBridgeEvents } from './bridge-events';
import { exitUserfromApp } from './logout';
import { Microfront } from './private-host';
import { PublicMicrofront } from './public-host';

useSandbox();
registerBridgeEvents();

const MAIN = 'https://main.example.com';
const BACKUP = 'https://backup.example.com';
const PATHS = {
  ONBOARDING: '/onBoarding',
  LOGIN: '/login',
  INACTIVITY: '/inactividad',
  REGISTER: '/registro',
  CHANGE_PASS: '/cambiarClave',
  PRIVATE: '/',
  MAP: '/map',
};

beforeEach(() => {
  // Each name gives two constants: LOGIN becomes PUBLIC_MC_LOGIN with MAIN + '/login' and
  // PUBLIC_MC_LOGIN_BACKUP with BACKUP + '/login'.
  for (const [name, path] of Object.entries(PATHS)) {
    GlobalData.addStringConstants({
      [`PUBLIC_MC_${name}`]: MAIN + path,
      [`PUBLIC_MC_${name}_BACKUP`]: BACKUP + path,
    });
  }
  ObserverConnection.isConnected = true;
});

/**
 * With a status code the server has answered, and onHttpError hears of it; without one the page
 * could not be loaded at all, which is onError's case.
 */
async function fail(url: string, statusCode?: number): Promise<void> {
  const { onError, onHttpError } = await shownPage();
  const event = { nativeEvent: { url, statusCode, description: '' } } as never;
  await act(async () => {
    (statusCode ? onHttpError : onError)?.(event);
  });
}

/** The first word of every page. */
async function begin(): Promise<void> {
  const { onMessage } = await shownPage();
  act(() => onMessage?.({ nativeEvent: { data: BEGINNING, url: MAIN } } as never));
}

const shownAddress = async () => (await shownPage()).source.uri;

describe('a public page', () => {
  // The address goes into the store before the screen opens, so that the host starts with it.
  const open = (path: string) => {
    useMicroFrontPublicStore.getState().changeUri(MAIN + path);
    openScreens({ MicrofrontPublic: PublicMicrofront });
  };

  test('that does not load gives way to its other address, once the member knows', async () => {
    open('/login');
    // Each row holds the address that fails and the one expected next. A known path moves to the
    // other server, '/login' from MAIN to BACKUP, except '/onBoarding', which is tried again where
    // it was. A path outside PATHS can't be looked up and falls back to the login of the other
    // server: '/ingresarOtp' on MAIN gives '/login' on BACKUP, and '/seleccionarMetodo' on BACKUP
    // gives '/login' on MAIN.
    for (const [failed, next] of [
      [`${MAIN}/login`, `${BACKUP}/login`],
      [`${MAIN}/onBoarding`, `${MAIN}/onBoarding`],
      [`${MAIN}/registro`, `${BACKUP}/registro`],
      [`${MAIN}/ingresarOtp`, `${BACKUP}/login`],
      [`${BACKUP}/seleccionarMetodo`, `${MAIN}/login`],
    ]) {
      await fail(failed, 503);
      expect(screen.getByText('Algo salió mal')).toBeOnTheScreen();
      // Closing the alert is the member's part; the host moves on after it.
      act(useAlertStore.getState().closeAlert);
      expect(await shownAddress()).toBe(next);
    }
    // With an active session in storage, the same unknown path that led to the login above now
    // leads to '/inactividad'.
    await setMultiValuesFromAsyncStorage({ isSessionActive: 'active' });
    await fail(`${MAIN}/ingresarOtp`);
    act(useAlertStore.getState().closeAlert);
    expect(await shownAddress()).toBe(`${BACKUP}/inactividad`);
  });

  test('waits for the connection, or for the notice that keeps alerts silent', async () => {
    open('/cambiarClave');
    // The phone is offline, but the observer of the connection hears of it only later.
    phone.isOnline = false;
    await fail(`${MAIN}/cambiarClave`);
    expect(useAlertStore.getState().show).toBe(false);
    // No alert was shown, so the return of the connection is what releases the next address.
    act(() => setOnline(true));
    expect(await shownAddress()).toBe(`${BACKUP}/cambiarClave`);

    // While this notice stands, a failure raises no alert. The host waits for the notice to end
    // and then turns from BACKUP to MAIN again.
    act(() => useBottomSheetStore.getState().interrupt('sessionEnded', null));
    await fail(`${BACKUP}/cambiarClave`);
    expect(useAlertStore.getState().show).toBe(false);
    act(() => useBottomSheetStore.getState().endInterruption('sessionEnded'));
    expect(await shownAddress()).toBe(`${MAIN}/cambiarClave`);
  });
});

test('after a login that came to nothing the page greets nobody else', async () => {
  // The public page gets its boot data as JSON in the user agent; the name to greet is in
  // inactivityInfo.
  const greeted = async () =>
    JSON.parse((await shownPage()).userAgent ?? '').inactivityInfo.userName;
  await signIn('10100001');
  openScreens({ MicrofrontPublic: PublicMicrofront });
  expect(await greeted()).toBe('Elena Sofía');
  // The screen stays open while the second member signs in and leaves again, so the name must
  // change without a new mount.
  await signIn('10100002');
  await act(() => exitUserfromApp());
  expect(await greeted()).toBe('Andrés Felipe');
});

test('a loader that a page has switched on ends when the page begins anew', async () => {
  await signIn('10100001');
  openScreens({ Microfront });
  await begin();
  act(() => LayoutActions.notifyLoader(true, 'MAIN'));
  expect(screen.getByLabelText('Cargando')).toBeOnTheScreen();
  // A second beginning in the same view stands for a reload: the screen stays mounted, so
  // unmounting can't be what ends the loader.
  await begin();
  expect(screen.queryByLabelText('Cargando')).toBeNull();
});

test('the tour ends with the page that should go on with it, and with the session', async () => {
  await signIn('10100001');
  openScreens({ Microfront });
  await shownPage();
  const menu = () => screen.getByRole('button', { name: 'Menú' });
  // The step is set before the page begins, because it decides whether the tour outlives that
  // beginning: with 3 the menu stays locked, with 4 the tour ends and the menu is free.
  const beginAt = (step: number) => {
    act(() => useNavGuide.setState({ step }));
    return begin();
  };
  await beginAt(3);
  expect(menu()).toBeDisabled();
  await beginAt(4);
  expect(menu()).toBeEnabled();
  // Step 3 survived a beginning above, so here it is the logout that ends the tour.
  await beginAt(3);
  await act(() => exitUserfromApp());
  expect(menu()).toBeEnabled();
});

test('the private page may leave out anything of its header', async () => {
  await signIn('10100001');
  openScreens({ Microfront });
  const { onMessage } = await shownPage();
  // JSON.stringify drops an undefined containerInfo, so ask(undefined) sends a message whose
  // fnParams is empty.
  const ask = (containerInfo?: object) => {
    const data = JSON.stringify({ type: 'setContainerInfo', fnParams: { containerInfo } });
    return act(async () => onMessage?.({ nativeEvent: { data, url: MAIN } } as never));
  };
  // The document is a number and the name is missing; the header must still show the number as
  // text.
  const user = { relationship: 'Cónyuge', document: 10100002 };
  await ask({ subheader: { user } });
  expect(screen.getByText('10100002')).toBeOnTheScreen();
  await ask({ subheader: { title: 'Historia', user: { ...user, name: 'ANDRÉS VARGAS' } } });
  expect(screen.getByText('Andrés Vargas')).toBeOnTheScreen();
  // A step without a label still counts, hence two images.
  await ask({ subheaderStepper: { steps: [{ label: 'Resumen' }, {}] } });
  expect(screen.getAllByRole('img', { name: /^Paso/ })).toHaveLength(2);
  // After nothing at all, a null subheader or an empty stepper, the earlier name must be gone and
  // the page still be there.
  for (const info of [undefined, { subheader: null, subheaderStepper: {} }]) {
    await ask(info);
    expect(screen.queryByText('Andrés Vargas')).toBeNull();
    expect(await shownPage()).toBeDefined();
  }
});

test('the private page gets a new ticket when its old one is refused', async () => {
  await signIn('10100001');
  useMicroFront.getState().changeUri(`${MAIN}/autorizaciones`);
  openScreens({ Microfront });
  const boot = async () => JSON.parse((await shownPage()).userAgent ?? '');
  // The first tokens are set aside to be compared with the renewed ones.
  const { tokens, ...member } = await boot();
  expect(member).toMatchObject({ documentNumber: 10100001, numContrato: '200100' });

  await fail(`${MAIN}/autorizaciones`, 401);
  await waitFor(() => expect(useAlertStore.getState().show).toBe(true));
  act(useAlertStore.getState().closeAlert);
  // '/autorizaciones' is not among PATHS, so the private host starts again at the root of the
  // other server.
  expect(await shownAddress()).toBe(`${BACKUP}/`);
  const renewed = (await boot()).tokens;
  // The renewal keeps the tgt and gets a new st with it; a changed tgt would mean a second login.
  expect(renewed.tgt).toBe(tokens.tgt);
  expect(renewed.st).not.toBe(tokens.st);
  expect(await requestsTo('cas/v1/tickets')).toHaveLength(2);
});
