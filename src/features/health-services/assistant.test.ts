import { GlobalData } from '@/core/global-data';
import { getValueFromAsyncStorage } from '@/core/stored-values';
import { requestsTo, signIn, steer, useSandbox } from '../../../test/sandbox';
import { mensajeWhatsapp, whatsappGeneracionToken } from './assistant';

useSandbox();
beforeEach(() => signIn('10100001'));

const outcome = (ask: (callback: (value: unknown, failed: boolean) => void) => unknown) =>
  new Promise<[unknown, boolean]>((resolve) => ask((...answer) => resolve(answer)));

test('the assistant writes to the member with a token of its own', async () => {
  const [token, failed] = await outcome(whatsappGeneracionToken);
  expect(failed).toBe(false);
  const message = {
    url: GlobalData.StringConstants.URL_CARIAI,
    token: String(token),
    type: 'sendHSM',
    numbers: '573101234567',
    parameters: 'Elena',
    hsm: 'saludo',
  };
  expect(await outcome((tell) => mensajeWhatsapp(message, tell))).toEqual([
    'Mensaje enviado',
    false,
  ]);
  const [{ payload }] = await requestsTo('sendhsm');
  expect(payload).toMatchObject({ numbers: ['573101234567'], parameters: ['Elena'] });
});

test("the vendor's refusal is reported at once and costs the member no credential", async () => {
  await outcome(whatsappGeneracionToken);
  const ticket = await getValueFromAsyncStorage('ticket_st');
  await steer({ rule: { match: 'createtoken', do: 'status', status: 401, times: 0 } });
  expect(await outcome(whatsappGeneracionToken)).toEqual([null, true]);
  expect(await requestsTo('createtoken')).toHaveLength(2);
  expect(await getValueFromAsyncStorage('ticket_st')).toBe(ticket);
});
