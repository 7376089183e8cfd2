/*
 * Runs initLoger against the sandbox and reads its decision from the stores: opened() tells which
 * page won, and loading tells whether a page was decided on. Values stored beforehand shape the
 * decision, steer changes the answers, and holdBack keeps one answer waiting so that a test can
 * act in the middle of a run. Tests begin with loading true, as a fresh start does; a run that
 * finds it false follows the stricter rules for a page that is already open.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { waitFor } from '@testing-library/react-native';
import { UPDATE_VERSION } from '@/core/environment';
import { addressConstant, GlobalData } from '@/core/global-data';
import {
  getValueFromAsyncStorage,
  removeValueFromAsyncStorage,
  setMultiValuesFromAsyncStorage,
} from '@/core/stored-values';
import { device } from '@/platform/device';
import { getDirect } from '@/services/direct-request';
import { reloadStringConstantsService } from '@/services/remote-lists';
import { getTokenST, requestServiceTicket, storedTicket } from '@/services/tickets';
import { getToken } from '@/services/tokens';
import { useAuthStore } from '@/session/auth-store';
import { UnstoredLogin } from '@/session/login';
import { postLogin } from '@/session/public-requests';
import { useAlertStore } from '@/shell/alert-store';
import { useBottomSheetStore } from '@/shell/bottom-sheet-store';
import { getMicrofrontUrl } from '@/web-apps/addresses';
import { useMicroFrontPublicStore } from '@/web-apps/hosts-store';
import { PASSWORD } from '../../sandbox/people';
import { setOnline } from '../../test/device';
import { holdBack, requestsTo, signIn, steer, useSandbox } from '../../test/sandbox';
import { withField } from '../../test/with-field';
import { exitUserfromApp } from './logout';
import { initLoger, useStartStore } from './start-up';

useSandbox();

const MINUTE = 60_000;
const elena = { documentType: 'CC', documentNumber: '10100001' };

/**
 * The login flag is asked first because resuming a session leaves the public address as it was.
 */
function opened(): string {
  if (useAuthStore.getState().userLoggin) return 'private';
  return useMicroFrontPublicStore.getState().uri;
}

// The question about tracking comes a little later, and is no part of the decision.
jest.mock('@/platform/tracking-consent', () => ({ getTrackingStatus: async () => 'denied' }));

// The stores outlive a test. Without this reset the next run would find loading false and count as
// a later run. setState merges, so savedRoutes has to be named to be cleared.
beforeEach(() => {
  useAuthStore.setState({ userLoggin: false });
  useStartStore.setState({ loading: true, savedRoutes: undefined });
});
afterEach(() => jest.restoreAllMocks());

// Ages are cut to whole minutes: 890 s gives 14, below the limit of 15, and 901 s gives 15, which
// is too old. The times are taken when the table is built, so the ten seconds leave room for the
// test to get going. The extra second in the other row covers the fraction that startOf('second')
// takes off the present time.
test.each([
  ['14 min 50 s after the login', { lastTime: Date.now() - 15 * MINUTE + 10_000 }, 'private'],
  ['15 min 1 s after the login', { lastTime: Date.now() - 15 * MINUTE - 1000 }, 'inactivity'],
  ['in the middle of a first access', { inFirstAccessProcess: 'yes' }, 'inactivity'],
  ['long after, without an active session', { lastTime: 0, isSessionActive: 'no' }, 'loggin'],
] as const)('a known member, %s', async (_, values, page) => {
  await signIn('10100001');
  await setMultiValuesFromAsyncStorage(values);
  await initLoger();
  expect(opened()).toBe(page === 'private' ? page : getMicrofrontUrl(page));
  expect(useStartStore.getState().loading).toBe(false);
});

test('an update in the middle of a bank transfer does not begin a second one', async () => {
  // Saved routes are handed on only on Android; elsewhere savedRoutes would be undefined.
  jest.replaceProperty(device, 'platform', 'android');
  await signIn('10100001');
  const before = [{ name: 'Microfront' }, { name: 'InicioPago', params: { tipo: 'contrato' } }];
  // pagoInfo is an object and so not plain, which makes this the first route that may not be
  // restored. It has index 2, and slice(0, 2) keeps the two before it.
  const bank = { name: 'pagoPse', params: { pagoInfo: { valor: 150_000 } } };
  await setMultiValuesFromAsyncStorage({ routes: [...before, bank] });
  await initLoger();
  expect(useStartStore.getState().savedRoutes).toEqual(before);
});

// The login is recent, but without a ticket firstPage can't answer private. The session still
// counts as active, so the result is inactivity and not loggin.
test('a member whose tickets are gone gives his password again', async () => {
  await signIn('10100001');
  await removeValueFromAsyncStorage('ticket_tgt');
  await removeValueFromAsyncStorage('ticket_st');
  await initLoger();
  expect(opened()).toBe(getMicrofrontUrl('inactivity'));
});

// Both ways lead through exitUserfromApp, since initLoger calls it itself when it finds the
// deletion mark.
test.each([
  ['the application closed', initLoger],
  ['the session ended', exitUserfromApp],
])('nothing is left of an account that was deleted just before %s', async (_, goOn) => {
  await signIn('10100001');
  await setMultiValuesFromAsyncStorage({ isDeletingAccount: true });
  await goOn();
  expect(opened()).toBe(getMicrofrontUrl('onBoarding'));
  expect(await getValueFromAsyncStorage('persona')).toBeNull();
  expect(await getValueFromAsyncStorage('ticket_tgt')).toBeNull();
  // A mark that stayed behind would make the next start log out again.
  expect(await getValueFromAsyncStorage('isDeletingAccount')).toBeNull();
});

const logIn = () => postLogin({ data: { ...elena, password: PASSWORD } });

test('a login that still waits for the security code is not finished by a slow start', async () => {
  useStartStore.setState({ loading: false });
  const page = getMicrofrontUrl('inactivity');
  useMicroFrontPublicStore.getState().changeUri(page);
  const answer = await holdBack('Parametros_APP');
  // The new address makes a reopening visible. If the run opened the inactivity page again, the
  // address would end in ?new; with an unchanged parameter the test could not tell the difference.
  await steer({ set: { parameters: { PUBLIC_MC_INACTIVITY: `${page}?new` } } });
  const run = initLoger();
  // The login happens while the run waits for its parameters, so the run has to ask about
  // unfinished logins after that wait and not at its beginning.
  await logIn();
  await answer();
  await run;
  expect(opened()).toBe(page);
});

// Here loading is true, so the early return for later runs doesn't apply. The unfinished login
// itself forbids resuming, and a private answer is turned into inactivity.
test('nor by a restart', async () => {
  await logIn();
  await initLoger();
  expect(opened()).toBe(getMicrofrontUrl('inactivity'));
});

test('a session that was left open ends, and the next member has no part in it', async () => {
  await signIn('10100001');
  await getToken();
  // Kept now because the start is about to remove the session; the old ticket is needed below to
  // ask the back end about it.
  const ticket = String(await storedTicket());
  await setMultiValuesFromAsyncStorage({ lastTime: 0 });
  // The start doesn't wait for this deletion. Holding it back lets the next member sign in while
  // it is still on its way, which is when it could hit the wrong session.
  const answer = await holdBack('delete-token');
  await initLoger();
  expect(await getValueFromAsyncStorage('access_token')).toBeNull();
  await signIn('10100002');
  await answer();
  const askWithOld = () =>
    requestServiceTicket(addressConstant('URL_TOKEN_ST'), ticket, addressConstant('BODY_TOKEN_ST'));
  // The old ticket must be unknown to the back end, while the new member still gets a service
  // ticket.
  await waitFor(async () => expect((await askWithOld()).status).toBe(404));
  expect(await getTokenST()).toMatch(/^ST/);
});

test('a phone that is full opens the login page, and the login tells why it fails', async () => {
  await signIn('10100001');
  await setMultiValuesFromAsyncStorage({ lastTime: 0 });
  await removeValueFromAsyncStorage('access_token');
  const credentials = jest.requireMock('react-native-keychain');
  // Writing and erasing credentials both fail. The start swallows the failed removal of the access
  // token and opens its page; the login must report the failure.
  for (const change of ['setGenericPassword', 'resetGenericPassword']) {
    jest.spyOn(credentials, change).mockRejectedValue(new Error('No space left on device'));
  }
  await initLoger();
  expect(opened()).toBe(getMicrofrontUrl('inactivity'));
  const login = postLogin({ data: { ...elena, password: PASSWORD } });
  await expect(login).rejects.toThrow(UnstoredLogin);
  // toMatchObject also compares the length of an array, so exactly one deletion may have been
  // sent.
  await waitFor(async () =>
    expect(await requestsTo('delete-token')).toMatchObject([{ status: 200 }]),
  );
});

test('a login that waits for its code is left alone by a later run', async () => {
  useStartStore.setState({ loading: false });
  await logIn();
  // This age rules out resuming. At a first start the stored ticket would now be deleted as a left
  // session; the return for an unfinished login comes before that step.
  await setMultiValuesFromAsyncStorage({ lastTime: 0 });
  await initLoger();
  expect(await storedTicket()).toMatch(/^TGT/);
  expect(await requestsTo('delete-token')).toEqual([]);
});

test('once a page is open, lists that can not be read trouble nobody', async () => {
  await signIn('10100001');
  await initLoger();
  expect(opened()).toBe('private');
  await steer({ rule: { match: 'MensajesAPP', do: 'status', status: 500 } });
  // With loading false the catch in initLoger does nothing, so a failure brings neither an alert
  // nor another try.
  await initLoger();
  expect(opened()).toBe('private');
  expect(useAlertStore.getState().show).toBe(false);
});

test('somebody new is welcomed, somebody who was here before logs in', async () => {
  await initLoger();
  expect(opened()).toBe(getMicrofrontUrl('onBoarding'));
  await setMultiValuesFromAsyncStorage({ yaInstalada: true });
  // This second run finds a page open, yet may exchange it for another public one, because the
  // address hasn't changed since the run began.
  await initLoger();
  expect(opened()).toBe(getMicrofrontUrl('loggin'));
});

test('a member who moves on while the start still looks around stays where he went', async () => {
  const run = initLoger();
  // The pause lets the run note the present address first. openPublicPage later finds a different
  // one and leaves it alone.
  await new Promise((resolve) => setTimeout(resolve, 30));
  useMicroFrontPublicStore.getState().changeUri(getMicrofrontUrl('register'));
  await run;
  expect(opened()).toBe(getMicrofrontUrl('register'));
});

test('a member who logs out while the start still looks around is not logged in again', async () => {
  await signIn('10100001');
  const read = jest.mocked(AsyncStorage.getItem);
  const really = read.getMockImplementation();
  read.mockImplementation(async (key) => {
    // The routes are read after firstPage has decided and before the logouts are compared. A
    // logout at this point changes what lastLogout() returns, so the private answer is no longer
    // resumed.
    if (key === 'routes') await exitUserfromApp();
    return (await really?.(key)) ?? null;
  });
  await initLoger();
  read.mockImplementation(really);
  expect(opened()).toBe(getMicrofrontUrl('inactivity'));
});

test('a country without the service stops the start; a check that fails does not', async () => {
  await removeValueFromAsyncStorage('access_token');
  await steer({ set: { country: 'PE' } });
  await initLoger();
  // A refused country makes initLoger return before its try block, so loading stays true and no
  // page is opened.
  expect(useStartStore.getState().loading).toBe(true);
  expect(await requestsTo('/token')).toEqual([]);
  await steer({ rule: { match: 'outside/country', do: 'status', status: 500, times: 1 } });
  await initLoger();
  expect(useStartStore.getState().loading).toBe(false);
});

test.each(['modal_title', 'modal_message'])('nor does a document without %s', async (field) => {
  await steer({ set: { country: 'PE' } });
  const document = await getDirect(GlobalData.StringConstants.URL_FIRESTORE_PRE);
  // Starts from the real document and takes out one field, so that nothing else can explain why
  // the start goes on.
  const json = withField(document, `fields.${field}`, undefined);
  await steer({ rule: { match: 'enable_countries', do: 'body', json } });
  await initLoger();
  expect(useStartStore.getState().loading).toBe(false);
});

test('a version that is no longer good is stopped once the remote lists have told so', async () => {
  await steer({ set: { requiredVersion: '7.2.0' } });
  // firstPage checks the version before it reloads the lists. This run therefore passes with the
  // old values and fetches 7.2.0, which stops the next one.
  await initLoger();
  expect(useStartStore.getState().loading).toBe(false);
  useStartStore.setState({ loading: true });
  await initLoger();
  expect(useStartStore.getState().loading).toBe(true);
  await steer({ set: { requiredVersion: UPDATE_VERSION } });
  // A stopped start returns before it reloads the lists, so the accepted version has to be fetched
  // here by hand.
  await reloadStringConstantsService();
  await initLoger();
  expect(useStartStore.getState().loading).toBe(false);
});

test('the remote lists are asked for while the parameters are on their way', async () => {
  const answer = await holdBack('Parametros_initAPP');
  const run = initLoger();
  // Both list requests must arrive while the parameters are held; the status 0 below shows that
  // these have no answer yet.
  await waitFor(async () => expect(await requestsTo('?name=')).toHaveLength(2));
  expect(await requestsTo('Parametros_initAPP')).toMatchObject([{ status: 0 }]);
  await answer();
  await run;
  expect(useStartStore.getState().loading).toBe(false);
});

test('a failed start says so, and closing the alert starts again', async () => {
  // Four refusals and the good answer that follows make the five requests counted at the end.
  await steer({ rule: { match: 'Parametros_initAPP', do: 'status', status: 500, times: 4 } });
  await initLoger();
  const { show, title, closeAlert } = useAlertStore.getState();
  expect([show, title]).toEqual([true, 'Algo salió mal']);
  expect(useStartStore.getState().loading).toBe(true);

  closeAlert();
  // closeAlert gives the test no promise for the new run, so the end is found by watching loading.
  while (useStartStore.getState().loading) await new Promise((resolve) => setTimeout(resolve, 20));
  expect(await requestsTo('Parametros_initAPP')).toHaveLength(5);
  expect(await getValueFromAsyncStorage('persona')).toBeNull();
});

test('a start without a connection is told that alone, and goes on with the line', async () => {
  setOnline(false);
  await steer({ rule: { match: 'Parametros_initAPP', do: 'drop', times: 1 } });
  await initLoger();
  expect(useAlertStore.getState().show).toBe(false);
  expect(useBottomSheetStore.getState().interruptions).toHaveProperty('noConnection');

  setOnline(true);
  // Nothing here calls initLoger again: the return of the connection has to set the start going by
  // itself.
  while (useStartStore.getState().loading) await new Promise((resolve) => setTimeout(resolve, 20));
  expect(opened()).toBe(getMicrofrontUrl('onBoarding'));
  expect(useBottomSheetStore.getState().interruptions).not.toHaveProperty('noConnection');
});
