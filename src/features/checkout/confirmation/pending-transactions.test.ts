import { signIn, useSandbox } from '../../../../test/sandbox';
import { respuestaTransaccionesPendientes } from './pending-transactions';

useSandbox();

test('nothing pending is an answer, too', async () => {
  await signIn('10100001');
  const query = { producto: '10', plan: '10', numeroReferencia: '1', conceptoRecaudo: '6' };
  const { transacciones } = await respuestaTransaccionesPendientes(query);
  expect(transacciones).toEqual([]);
});
