/*
 * Checks that readRequestTypes gets over a single 401 by asking again.
 */
import { requestsTo, signIn, steer, useSandbox } from '../../../../test/sandbox';
import { readRequestTypes } from './request-types';

useSandbox();

test('an expired credential costs a second request, not the answer', async () => {
  await signIn('10100001');
  await steer({
    rule: { match: 'get-list-type-request', do: 'status', status: 401, times: 1 },
  });
  const [type] = await readRequestTypes('10');
  expect(type.idPlan).toBeTruthy();
  // Both tries go to the same path, with product 10 and the fixed typePay 2.
  expect((await requestsTo('product/10/typePay/2')).map(({ status }) => status)).toEqual([
    401, 200,
  ]);
});
