import { signIn, steer, useSandbox } from '../../../test/sandbox';
import type { PaymentKind } from './payment-context';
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

async function waysToPay(kind: PaymentKind, metodoPago?: object[]) {
  await signIn('10100001');
  const json = { responseMetodoPago: { metodoPago } };
  await steer({ rule: { match: 'metodospago', do: 'body', json } });
  const { options, preferred } = await readWaysToPay(kind);
  return { ids: options.map(({ id }) => id), preferred: preferred?.id, options };
}

test.each([
  ['the preferred card first', [card(3, '1', '20'), card(2), card(1, '1')], ['1', '2']],
  ['else in their order', [card(2), card(1, '0', '10')], ['2', '1']],
  ['no card of the product', [card(3, '1', '20')], []],
  ['no list at all', undefined, []],
])('the ways to pay vouchers: %s', async (_, metodoPago, cards) => {
  const { ids, preferred, options } = await waysToPay('vouchers', metodoPago);
  expect(ids).toEqual([...cards, 'pse', 'corresponsal']);
  expect(preferred).toBe(ids[0]);
  expect(options.slice(-2).map(optionLabel)).toEqual([
    'Tarjeta de crédito no inscrita/PSE',
    'Efectivo en corresponsal bancario',
  ]);
});

test('a card whose digits nobody knows goes by its name', async () => {
  const { options } = await waysToPay('bill', [card(1), { ...card(2), numMetodo: null }]);
  expect(options.slice(0, 2).map(optionLabel)).toEqual(['Tarjeta VISA', 'Tarjeta VISA **** 4242']);
});

test.each([
  ['the last card first', [card(1), card(2, '1'), card(3)], ['3', '2', '1'], '2'],
  ['the later of two principal cards', [card(1, '1'), card(2, '1')], ['2', '1'], '2'],
  ['the member chooses without one', [card(1)], ['1'], undefined],
  ['no list at all', undefined, [], 'pse'],
])('the ways to pay a bill: %s', async (_, metodoPago, cards, expected) => {
  const { ids, preferred } = await waysToPay('bill', metodoPago);
  expect(ids).toEqual([...cards, 'pse']);
  expect(preferred).toBe(expected);
});
