import { reloadStringConstantsService } from '@/services/remote-lists';
import { requestsTo, steer, useSandbox } from '../../test/sandbox';
import { initParameters } from './start-parameters';

useSandbox();

test.each([
  ['the parameters', 'Parametros_initAPP', initParameters],
  ['the remote lists', 'Parametros_APP', reloadStringConstantsService],
])('who has waited for %s in vain is not kept waiting for another try', async (_, path, load) => {
  await steer({ rule: { match: path, do: 'status', status: 504 } });
  const started = Date.now();
  const now = jest.spyOn(Date, 'now').mockReturnValue(started + 40_000);
  now.mockReturnValueOnce(started);
  await expect(load()).rejects.toThrow();
  now.mockRestore();
  expect(await requestsTo(path)).toHaveLength(1);
});
