import { requestsTo, signIn, steer, useSandbox } from '../../../test/sandbox';
import { getCustomerUrlBukeala, getTokenBukeala } from './appointments';

useSandbox();
beforeEach(() => signIn('10100001'));

const LOOK_UP = 'getCustomerCode';

it('finds the member by the type and number of his document', async () => {
  const callback = jest.fn();
  const customer = await getTokenBukeala('1/10100001', callback);
  expect(customer.customerCode).toBeTruthy();
  expect(callback.mock.calls).toEqual([[customer, false]]);
  const member = {
    tipoIdentificacion: 'CC',
    numeroIdentificacion: '10100001',
    codigoConvenio: '10',
  };
  expect(await getCustomerUrlBukeala(member)).toMatch(/10100001/);
});

it('tells a refusal once, repeats included', async () => {
  const callback = jest.fn();
  await steer({ rule: { match: LOOK_UP, do: 'status', status: 401, times: 1 } });
  await steer({ rule: { match: LOOK_UP, do: 'status', status: 500 } });
  const outcome = getTokenBukeala('1/10100001', callback);
  await expect(outcome).rejects.toThrow('Invalid status code: 500');
  expect(await requestsTo(LOOK_UP)).toHaveLength(2);
  expect(callback.mock.calls).toEqual([[null, true]]);
});

test.each(['10100001', '1/10100001/x', '../10100001', '1/101?x'])(
  'asks nothing about "%s"',
  async (hash) => {
    await expect(getTokenBukeala(hash)).rejects.toThrow();
    expect(await requestsTo(LOOK_UP)).toEqual([]);
  },
);
