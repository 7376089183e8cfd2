/*
 * Pins down which answers of the payments service count as a result and which as a failure.
 * Sandbox rules set the answers, and the callback must be told exactly once, with the same outcome
 * as the promise.
 */
import { requestsTo, signIn, steer, useSandbox } from '../../../../test/sandbox';
import { consultarAbonosSolicitud } from './request-payments';

useSandbox();
beforeEach(() => signIn('10100001'));

const SERVICE = 'pagosSolicitudDetallado';
const NOTHING = { 'Pagos Realizados': {} };

// The last column is the number of requests expected: a 401 that stays is tried three times, the
// other failures once. The 500 carries a readable empty record and must fail all the same.
it.each([
  ['a failure of the server', { do: 'body', status: 500, json: NOTHING, times: 0 }, 1],
  ['a page that is not there', { do: 'status', status: 404, times: 0 }, 1],
  ['no answer', { do: 'drop', times: 0 }, 1],
  ['a lasting refusal', { do: 'status', status: 401, times: 0 }, 3],
])('%s is never "nothing paid yet"', async (_, rule, requests) => {
  await steer({ rule: { match: SERVICE, ...rule } });
  const callback = jest.fn();
  await expect(consultarAbonosSolicitud('4568', callback)).rejects.toThrow('Status code invalid');
  expect(callback.mock.calls).toEqual([[new Error('Status code invalid'), true]]);
  expect(await requestsTo(SERVICE)).toHaveLength(requests);
});

it('tells what has been paid, and that nothing has', async () => {
  const callback = jest.fn();
  // Refuses one request only, so the repeated one succeeds and the callback hears nothing of the
  // 401.
  await steer({ rule: { match: SERVICE, do: 'status', status: 401, times: 1 } });
  const paid = await consultarAbonosSolicitud('4568', callback);
  expect(paid['Pagos Realizados'].Solicitudes).toHaveLength(2);
  expect(callback.mock.calls).toEqual([[paid, false]]);
  const nothing = { 'Pagos Realizados': { Solicitudes: [] } };
  await expect(consultarAbonosSolicitud(4567)).resolves.toEqual(nothing);
  // A 404 passes here because its body has the 'Pagos Realizados' key; the bare 404 above fails.
  await steer({ rule: { match: SERVICE, do: 'body', status: 404, json: NOTHING } });
  await expect(consultarAbonosSolicitud(4567)).resolves.toEqual(nothing);
});
