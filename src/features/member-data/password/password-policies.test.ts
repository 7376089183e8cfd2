import { requestsTo, signIn, steer, useSandbox } from '../../../../test/sandbox';
import { obtenerPoliticasPassword } from './password-policies';

useSandbox();

test('the password policies come straight, with any status', async () => {
  await signIn('10100001');
  expect((await obtenerPoliticasPassword())?.dataBody).toMatchObject({
    data: [{ regex: expect.any(String) }],
  });
  await steer({ rule: { match: 'password-policies', do: 'status', status: 500, times: 1 } });
  expect((await obtenerPoliticasPassword())?.status).toBe(500);
  expect((await requestsTo('password-policies')).map(({ direct }) => direct)).toEqual([true, true]);
});
