import { requestsTo, signIn, useSandbox } from '../../test/sandbox';
import { ObserverContracts } from './observer-contracts';
import { accessManager } from './server-access';

useSandbox();
it('works', async () => {
  await signIn('10100001');
  expect(ObserverContracts.contractSelected.numContrato).toBe('200100');
  expect(await accessManager('miCarne')).toBe(true);
  console.log((await requestsTo('')).map((r) => `${r.method} ${r.path} ${r.status}`));
});
