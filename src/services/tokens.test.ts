import { waitFor } from '@testing-library/react-native';
import type { StoredName } from '@/core/stored-names';
import {
  getValueFromAsyncStorage,
  removeValueFromAsyncStorage,
  setMultiValuesFromAsyncStorage,
} from '@/core/stored-values';
import { holdBack, requestsTo, signIn, steer, useSandbox } from '../../test/sandbox';
import { onSessionEnd, type SessionEnd } from './session-end';
import { getTokenST } from './tickets';
import { deleteTgtAndPrivateToken, getToken, obtenerTokenAPIManagerServicio } from './tokens';

useSandbox();

const ended: SessionEnd[] = [];
let finish: () => void;

beforeEach(() => {
  ended.length = 0;
  onSessionEnd((end) => {
    ended.push(end);
    return new Promise((resolve) => {
      finish = resolve;
    });
  });
});
afterEach(() => finish?.());

test('before a login the general token serves, after it a private one takes its place', async () => {
  const general = await getToken();
  expect(general).toMatch(/^\S+ \S+$/);
  expect(await getToken()).toBe(general);

  await signIn('10100001');
  await obtenerTokenAPIManagerServicio(
    'general',
    await getValueFromAsyncStorage<string>('ticket_tgt'),
  );
  expect(await getToken()).not.toBe(general);
  expect(await requestsTo('ticketcas/token')).toHaveLength(1);
});

test('a service ticket is fetched beside the public token, one for all who ask', async () => {
  await signIn('10100001');
  await removeValueFromAsyncStorage('access_token');
  const answer = await holdBack('/token');
  const token = getToken();
  await waitFor(async () => expect(await requestsTo('cas/v1/tickets')).toHaveLength(1));
  expect(await requestsTo('ticketcas/token')).toEqual([]);
  await answer();
  await token;
  expect(await requestsTo('cas/v1/tickets')).toHaveLength(1);

  await removeValueFromAsyncStorage('ticket_st');
  const [first, second] = await Promise.all([getTokenST(), getTokenST()]);
  expect(first).toMatch(/^ST-/);
  expect(second).toBe(first);
});

test('a session that the ticket server no longer knows ends once, however many ask', async () => {
  await signIn('10100001');
  await removeValueFromAsyncStorage('ticket_st');
  await steer({ set: { forgetTickets: true } });
  expect(await Promise.all([getTokenST(), getTokenST(), getTokenST()])).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
  expect(await getTokenST()).toBeUndefined();
  expect(ended.map(({ reason }) => reason)).toEqual(['unknown-ticket']);
});

test.each([
  ['a maintenance page', { do: 'html' }],
  ['a record', { do: 'body', json: {} }],
])('%s is no ticket', async (_, notice) => {
  await signIn('10100001');
  await steer({ rule: { match: 'cas/v1/tickets', times: 1, ...notice } });
  expect(await getTokenST()).toBeUndefined();
  expect(await getTokenST()).toMatch(/^ST-/);
  expect(ended).toEqual([]);
});

test('a private token that cannot be had ends the session; a general one does not', async () => {
  await signIn('10100001');
  await removeValueFromAsyncStorage('access_token');
  await steer({ rule: { match: 'ticketcas/token', do: 'status', status: 500, times: 1 } });
  await expect(getToken()).rejects.toThrow('token bearer privado');
  expect(ended).toHaveLength(1);

  await removeValueFromAsyncStorage('ticket_tgt');
  await steer({ rule: { match: '/token', do: 'status', status: 500, times: 1 } });
  await expect(getToken()).rejects.toThrow('Error obteniendo token');
  expect(ended).toHaveLength(1);
});

test.each<[StoredName, string, () => Promise<unknown>]>([
  ['ticket_st', 'cas/v1/tickets', getTokenST],
  ['access_token', 'ticketcas/token', getToken],
])(
  "%s that comes after the session's end is not kept for the next one",
  async (entry, match, ask) => {
    await signIn('10100001');
    await removeValueFromAsyncStorage(entry);
    const answer = await holdBack(match);
    const late = ask();
    await waitFor(async () => expect(await requestsTo(match)).toHaveLength(1));
    await setMultiValuesFromAsyncStorage({ ticket_tgt: 'TGT-next' });
    await answer();
    await late;
    expect(await getValueFromAsyncStorage(entry)).toBeNull();
  },
);

test.each<[string, StoredName, string, () => Promise<unknown>]>([
  ['a refused ticket', 'ticket_st', 'cas/v1/tickets', getTokenST],
  ['a token that cannot be had', 'access_token', 'ticketcas/token', getToken],
])('%s of a session that is over does not end the next one', async (_, entry, match, ask) => {
  await signIn('10100001');
  await removeValueFromAsyncStorage(entry);
  const answer = await holdBack(match);
  const late = Promise.allSettled([ask()]);
  await waitFor(async () => expect(await requestsTo(match)).toHaveLength(1));
  await removeValueFromAsyncStorage('ticket_tgt');
  await steer({ set: { forgetTickets: true } });
  await signIn('10100002');
  await answer();
  await late;
  expect(ended).toEqual([]);
});

test('the tickets go from the phone once the server has deleted them', async () => {
  expect(await deleteTgtAndPrivateToken()).toBeUndefined();
  await signIn('10100001');
  await getToken();
  expect(await deleteTgtAndPrivateToken()).toBe(true);
  expect(await getValueFromAsyncStorage('ticket_tgt')).toBeNull();
  expect(await getValueFromAsyncStorage('access_token')).toBeNull();
});
