import { GlobalData } from '@/core/global-data';
import { requestsTo, signIn, steer, useSandbox } from '../../test/sandbox';
import { accessManager } from './server-access';
import { initParameters } from './start-parameters';

useSandbox();

test('the parameters are asked for three times more in the life of the process', async () => {
  GlobalData.clear();
  await steer({ rule: { match: 'Parametros_initAPP', do: 'status', status: 500, times: 3 } });
  await initParameters();
  expect(GlobalData.getItem('SERVICES_EN')).toEqual(expect.any(String));

  await steer({ rule: { match: 'Parametros_initAPP', do: 'status', status: 500, times: 1 } });
  await expect(initParameters()).rejects.toThrow('Unexpected status code: 500');
  expect(await requestsTo('Parametros_initAPP')).toHaveLength(5);
});

test('the server says whether the contract may use an option; no answer is no "no"', async () => {
  await signIn('10100001');
  await steer({ set: { denyAccess: ['miCarne'] } });
  expect(await accessManager('miCarne')).toBe(false);
  expect(await accessManager('miPlan')).toBe(true);
  const [{ payload }] = await requestsTo('validate-access');
  expect(payload).toEqual({
    plan: '20',
    producto: '10',
    contrato: '200100',
    optionAccess: 'miCarne',
  });
  await steer({ rule: { match: 'validate-access', do: 'body', json: { data: [] } } });
  await expect(accessManager('miPlan')).rejects.toThrow();
});
