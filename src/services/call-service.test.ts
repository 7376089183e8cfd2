/*
 * Checks how service calls behave when the way to the server goes wrong: refused credentials,
 * failures, web pages, cut lines, silence and a change of member in mid-request. Most tests steer
 * the sandbox into one such state, make a call, and then compare its outcome with the requests
 * that the sandbox recorded, because the number of repeats matters as much as the result. Changes
 * of session are played by rewriting the stored credentials while an answer is held back.
 */
import { waitFor } from '@testing-library/react-native';
import { settings } from '@/core/settings';
import {
  getMultipleValuesInAsyncStorage,
  removeValueFromAsyncStorage,
  setMultiValuesFromAsyncStorage,
} from '@/core/stored-values';
import { accessManager } from '@/session/server-access';
import { phone } from '../../test/device';
import { holdBack, requestsTo, signIn, steer, useSandbox } from '../../test/sandbox';
import { callService, invalidStatus, readService, tellingOnce, Unanswered } from './call-service';
import { service_method } from './request';
import { forgetCredential } from './tickets';

useSandbox();

const PORTAL = `${settings.gatewayUrl}/ulvex/api/portalservicedxp/v1.0.0/data-portal-rest/`;
const POLICIES = 'security/get-password-policies';
const ACCESS = 'validate-access';
const NOWHERE = `${settings.gatewayUrl}/nowhere`;
/**
 * The given rule is spread last, so it can replace `do` as well: `{ do: 'html' }` sends a page,
 * while `{ status: 500 }` keeps the 'status' kind.
 */
const fail = (rule: object) => steer({ rule: { match: ACCESS, do: 'status', ...rule } });

test('refused credentials are renewed once, and the answer comes after all', async () => {
  await signIn('10100001');
  await accessManager('miCarne');
  // Read after a call that worked, so the comparison below starts from credentials that the
  // service had accepted.
  const before = await getMultipleValuesInAsyncStorage(['access_token', 'ticket_st', 'ticket_tgt']);

  await steer({ set: { expireTokens: true } });
  expect(await accessManager('miCarne')).toBe(true);

  const after = await getMultipleValuesInAsyncStorage(['access_token', 'ticket_st', 'ticket_tgt']);
  // Only the access token and the service ticket are replaced; the member's `ticket_tgt` has to
  // outlast the renewal.
  expect(after.ticket_tgt).toBe(before.ticket_tgt);
  expect(after.access_token).not.toBe(before.access_token);
  expect(after.ticket_st).not.toBe(before.ticket_st);
  // The first 200 is the call before the expiry, the 401 is the refusal, and the last 200 is its
  // single repeat.
  expect((await requestsTo(ACCESS)).map(({ status }) => status)).toEqual([200, 401, 200]);
});

test('a service that always refuses is called three times and fails once', async () => {
  await signIn('10100001');
  // With `times: 0` the rule doesn't run out, so each of the three requests meets the 401.
  await fail({ status: 401, times: 0 });
  const callback = jest.fn();
  await expect(tellingOnce(callback, () => accessManager('miCarne'))).rejects.toThrow(
    'Unexpected status code: 401',
  );
  expect(await requestsTo(ACCESS)).toHaveLength(3);
  // `tellingOnce` wraps the whole work, repeats included, so three refusals still make one report.
  expect(callback.mock.calls).toEqual([[expect.any(Error), true]]);
});

test.each([
  ["a refused request of the last member is not repeated in the next one's name", true],
  ['an answer for the last member is not given to the next one', false],
])('%s', async (_, expireTokens) => {
  await signIn('10100001');
  const answer = await holdBack(ACCESS);
  // The `catch` is attached at once because the promise may reject while the test is still busy
  // with the next sign-in.
  const request = accessManager('miCarne').catch((error: Error) => error.message);
  // The request must have reached the sandbox before the session changes; otherwise it could leave
  // with the next member's credentials.
  await waitFor(async () => expect(await requestsTo(ACCESS)).toHaveLength(1));
  await steer({ set: { expireTokens } });
  await removeValueFromAsyncStorage('ticket_tgt');
  await signIn('10100002');
  await answer();
  // The answer is dropped, whether it was a refusal or a success, and the call ends as if none had
  // come: its status is undefined.
  expect(await request).toBe('Unexpected status code: undefined');
  expect(await requestsTo(ACCESS)).toHaveLength(1);
});

test.each([
  ['counts also in his next session', 'CC', 200],
  ['is not for somebody else whose number is the same', 'TI', undefined],
])('an answer that the phone has to know %s', async (_, type, status) => {
  await signIn('10100001');
  const answer = await holdBack(POLICIES);
  const result = callService({ url: PORTAL + POLICIES, outlivesSession: true });
  await waitFor(async () => expect(await requestsTo(POLICIES)).toHaveLength(1));
  // Both rows get a new `ticket_tgt` and leave the document number alone, so the type decides:
  // with "CC" the answer still counts, with "TI" it is somebody else's.
  await setMultiValuesFromAsyncStorage({ ticket_tgt: 'TGT-next', tipoIdentificacion: type });
  await answer();
  expect((await result).status).toBe(status);
});

test('a late refusal leaves the credentials of a newer session alone', async () => {
  await setMultiValuesFromAsyncStorage({ ticket_st: 'ST-new' });
  // The refused value is handed over along with the name; as "ST-new" is stored and not "ST-old",
  // nothing is removed.
  await forgetCredential('ticket_st', 'ST-old');
  expect(await getMultipleValuesInAsyncStorage(['ticket_st'])).toEqual({ ticket_st: 'ST-new' });
});

// A web page arrives under a good status but counts as no answer, hence undefined in the last row.
test.each([
  ['a failure of the server', { status: 500 }, 'Invalid status code: 500'],
  ['no answer', { do: 'drop' }, 'Invalid status code: undefined'],
  ['a web page', { do: 'html' }, 'Invalid status code: undefined'],
])('%s is reported with its status', async (_, rule, message) => {
  await signIn('10100001');
  await fail({ times: 0, ...rule });
  // The address ends in `ACCESS`, which is what the rule set by `fail` matches.
  const call = { url: `${PORTAL}dynamic-list/${ACCESS}` };
  await expect(readService(call, invalidStatus)).rejects.toThrow(message);
});

describe('an order', () => {
  // The short time-out lets the silent case end after 300 ms.
  const order = (direct = false) =>
    callService({ url: NOWHERE, method: 'POST', isOrder: true, direct, timeout: 300 });
  const meets = (rule: object) =>
    steer({ rule: { match: '/nowhere', do: 'status', times: 0, ...rule } });
  beforeEach(() => signIn('10100001'));

  // In these cases the request has left and its status is undefined, 502 or 504, which
  // `callService` turns into `Unanswered` for orders.
  test.each([
    ['the line is cut', { do: 'drop' }],
    ['somebody on the way has lost it', { status: 502 }],
    ['somebody on the way has waited too long', { status: 504 }],
    ['a web page comes', { do: 'html' }],
    ['nothing comes', { do: 'silence' }],
  ])('may have been carried out when %s', async (_, rule) => {
    await meets(rule);
    await expect(order()).rejects.toThrow(Unanswered);
    await expect(order(true)).rejects.toThrow(Unanswered);
  });

  test('that was refused or never left has done nothing', async () => {
    await meets({ status: 500 });
    // A 500 is taken as the service's own answer, so the order returns it as a result and doesn't
    // throw.
    expect(await order()).toMatchObject({ status: 500 });
    // Offline, the status is undefined too, but the request never left, so it isn't `Unanswered`.
    // The count below stays at the one request that met the 500.
    phone.isOnline = false;
    expect(await order()).toEqual({ status: undefined, dataBody: {} });
    expect(await requestsTo('/nowhere')).toHaveLength(1);
  });
});

test.each([['OK'], ['']])('the text "%s" is a success that says nothing', async (json) => {
  await steer({ rule: { match: '/nowhere', do: 'body', json } });
  const result = await service_method({ url: NOWHERE });
  expect(result).toEqual({ status: 200, dataBody: {} });
});

test('an address is escaped as a whole for GET only, and a form travels as its fields', async () => {
  await signIn('10100001');
  await steer({ rule: { match: '/nowhere', do: 'body', json: {} } });
  const url = `${NOWHERE}/`;
  await service_method({ url, tail: 'á b?x=1%20' });
  await service_method({
    url,
    method: 'POST',
    headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
    body: 'a=1&b=%26',
  });
  const [get, post] = await requestsTo('/nowhere');
  // The question mark and "%20" arrive as plain characters of the path, and the payload is empty
  // because no query was split off.
  expect(get.path).toBe('/nowhere/á b?x=1%20');
  expect(get.payload).toEqual({});
  // "%26" is decoded once into "&"; a body escaped again would have arrived as "%26".
  expect(post.payload).toEqual({ a: '1', b: '&' });
});

test('a silent server costs no more than the time-out', async () => {
  await steer({ rule: { match: '/nowhere', do: 'silence' } });
  const started = Date.now();
  const result = await service_method({ url: NOWHERE, timeout: 200 });
  expect(result).toEqual({ status: undefined, dataBody: {} });
  expect(Date.now() - started).toBeLessThan(1500);
});

test('documents may take long, but a server that never answers holds nobody for ever', async () => {
  // Set before the call, so that the limit it starts runs on the fake clock.
  jest.useFakeTimers();
  const silence = jest.spyOn(global, 'fetch').mockReturnValue(new Promise(() => {}));
  const ended = jest.fn();
  // Not awaited, since it can't end until the clock is moved on; `ended` records when it does.
  service_method({ url: NOWHERE, direct: true, timeout: null }).then(ended);
  await jest.advanceTimersByTimeAsync(120_000);
  // `timeout: null` allows two minutes of waiting, yet by three the call has ended with the same
  // empty result as a dropped line.
  expect(ended).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(ended).toHaveBeenCalledWith({ status: undefined, dataBody: {} });
  silence.mockRestore();
  jest.useRealTimers();
});
