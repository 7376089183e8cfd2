import { signIn, useSandbox } from '../../../test/sandbox';
import { getListOffices, getTypesOfServices } from './office-services';

useSandbox();

it('finds the offices of a town, all or those with one service', async () => {
  await signIn('10100001');
  const services = await getTypesOfServices('11001');
  expect(services?.map(({ codigoServicio }) => codigoServicio)).toEqual(['1', '2']);
  expect(await getListOffices({ municipality: '11001' })).toHaveLength(5);
  expect(await getListOffices({ municipality: '11001', codeService: '2' })).toHaveLength(2);
});
