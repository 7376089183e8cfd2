import { signIn, steer, useSandbox } from '../../../test/sandbox';
import { optionLabel, readWaysToPay } from './payment-options';

useSandbox();

const card = (idMetodoPago: number, flagPrincipal = '0', producto: string | number = 10) => ({
  idMetodoPago,
  flagPrincipal,
  producto,
  codFranquicia: '1',
  nombreFranquicia: 'VISA',
  numMetodo: '4242',
});

test.each([
  ['the preferred card first', [card(3, '1', '20'), card(2), card(1, '1')], ['1', '2']],
  ['else in their order', [card(2), card(1, '0', '10')], ['2', '1']],
  ['no card of the product', [card(3, '1', '20')], []],
  ['no list at all', undefined, []],
])('the ways to pay: %s', async (_, metodoPago, ids) => {
  await signIn('10100001');
  const json = { responseMetodoPago: { metodoPago } };
  await steer({ rule: { match: 'metodospago', do: 'body', json } });
  const { options } = await readWaysToPay('vouchers');
  expect(options.map(({ id }) => id)).toEqual([...ids, 'pse', 'corresponsal']);
  expect(options.slice(-2).map(optionLabel)).toEqual([
    'Tarjeta de crédito no inscrita/PSE',
    'Efectivo en corresponsal bancario',
  ]);
});
