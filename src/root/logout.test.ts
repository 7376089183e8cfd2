/*
 * Runs real logins and logouts against the sandbox and looks at what is left on the server, in
 * storage and in the keychain. Each test begins signed in as the same member, puts something in
 * place that the logout must deal with, calls exitUserfromApp and compares. Held-back answers show
 * what becomes of requests that outlive their session.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { waitFor } from '@testing-library/react-native';
import { addressConstant } from '@/core/global-data';
import {
  getMultipleValuesInAsyncStorage,
  setMultiValuesFromAsyncStorage,
} from '@/core/stored-values';
import { requestServiceTicket, storedTicket } from '@/services/tickets';
import { getToken } from '@/services/tokens';
import { getSecureDevices, updatePassword } from '@/session/account-services';
import { savePass } from '@/session/keychain';
import { useCameraStore } from '@/shell/file-picker/camera-store';
import { PASSWORD } from '../../sandbox/people';
import { setOnline } from '../../test/device';
import { holdBack, requestsTo, signIn, steer, useSandbox } from '../../test/sandbox';
import '../../test/web-view';
import { exitUserfromApp } from './logout';
import { publicBootData } from './public-boot';

useSandbox();

const elena = { documentType: 'CC', documentNumber: '10100001' };

beforeEach(() => signIn(elena.documentNumber));

test('the server knows the session no more, and nothing of it stays on the phone', async () => {
  // Address, form and ticket are taken beforehand, because the logout clears GlobalData and the
  // stored ticket while askAgain still needs them afterwards.
  const address = addressConstant('URL_TOKEN_ST');
  const form = addressConstant('BODY_TOKEN_ST');
  const ticket = String(await storedTicket());
  const askAgain = () => requestServiceTicket(address, ticket, form);
  // Proves that the ticket was good, so the later 404 can only come from the logout.
  expect((await askAgain()).status).toBe(200);

  // Tokens, stored values and an open camera are put in place first; otherwise the nulls below
  // would prove nothing.
  await getToken();
  await setMultiValuesFromAsyncStorage({
    DatosPagadorPse: { nombres: 'Ana' },
    activeBiometrics: true,
  });
  useCameraStore.getState().showCamera(() => {});
  await exitUserfromApp();
  const keys = [
    'ticket_tgt',
    'ticket_st',
    'access_token',
    'DatosPagadorPse',
    'activeBiometrics',
  ] as const;
  expect(Object.values(await getMultipleValuesInAsyncStorage(keys))).toEqual(keys.map(() => null));
  expect(useCameraStore.getState().isVisible).toBe(false);
  // The logout does not wait for the server to drop the ticket, so the test has to.
  await waitFor(async () => expect((await askAgain()).status).toBe(404));
});

const change = { ...elena, userId: 'CC10100001', cPassword: 'x', password: 'y' };

test.each<[string, string, () => Promise<unknown>, string[]]>([
  ['nobody sees', 'get-secure-device', () => getSecureDevices(elena), ['rejected', 'rejected']],
  // After the change, the phone keeps the new password for logins with a finger.
  [
    'decides what the phone keeps',
    'update-password',
    () => updatePassword(change),
    ['fulfilled', 'rejected'],
  ],
])('an answer after the end that %s', async (_, match, ask, [afterLogout, afterNextLogin]) => {
  // One round ends with the logout, the other with another member logged in. A changed password is
  // still accepted in the first round, but the same late answer is rejected in the second.
  for (const [next, expected] of [
    [undefined, afterLogout],
    ['10100002', afterNextLogin],
  ]) {
    await signIn(elena.documentNumber);
    // The log of requests outlasts a round, so the new request is recognised by one more than
    // before.
    const before = (await requestsTo(match)).length;
    const answer = await holdBack(match);
    // Starts the request after holdBack is in place. allSettled handles a rejection at once, so
    // one that comes during the logout is not reported as unhandled.
    const late = Promise.allSettled([ask()]);
    // The request must have reached the sandbox before the logout, or its answer would not be a
    // late one.
    await waitFor(async () => expect(await requestsTo(match)).toHaveLength(before + 1));
    await exitUserfromApp();
    if (next) await signIn(next);
    await answer();
    expect(await late).toMatchObject([{ status: expected }]);
  }
});

test('without a connection the login page offers the finger all the same', async () => {
  await savePass({ ...elena, password: PASSWORD });
  // The logout itself runs offline too. It must still resolve and leave the keychain entry that
  // publicBootData finds.
  setOnline(false);
  await steer({ rule: { match: '', do: 'drop', times: 0 } });
  await exitUserfromApp();
  const { biometricData } = await publicBootData();
  expect(biometricData).toEqual({ type: 'TouchID', inKeychain: true, inSecureDevice: false });
});

/** The last one is a hosted page's own. */
const STORED = [
  'tourStart',
  'persona',
  'KeyPSE',
  'unansweredOrder-1',
  'showNewMethodPay-CC10100001',
  'showNewMethodPay-CC10100002',
  'deviceID',
  'favoritos',
];

// The number says how many names at the head of STORED are removed, so the order of that list
// matters. A logout takes only tourStart; a deletion takes five and leaves the other member's
// showNewMethodPay entry, deviceID and favoritos.
test.each([
  ['a logout', false, 1],
  ['the deletion of the account', true, 5],
])('%s removes what ends with it and leaves the rest', async (_, isDeletion, count) => {
  for (const name of STORED) await AsyncStorage.setItem(name, 'true');
  await exitUserfromApp(isDeletion);
  const left = await AsyncStorage.getAllKeys();
  // Filtering STORED keeps its order, whatever order getAllKeys returns.
  expect(STORED.filter((name) => left.includes(name))).toEqual(STORED.slice(count));
});
