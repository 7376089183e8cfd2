import { MODULES_ACCESS, type ModuleKey } from './access-table';

const CASES: Array<[ModuleKey, role: string, type: string, allowed: boolean]> = [
  ['PAGO_CONTRATO_NUEVO', '3', '1', true],
  ['PAGO_CONTRATO_NUEVO', '3', '2', false],
  ['CERTIFICADOS', '4', '1', true],
  ['CERTIFICADOS', '4', '2', false],
  ['CERTIFICADOS', '4', '3', true],
  ['PAGOS', '4', '3', true],
  ['VALES', '4', '1', false],
  ['HISTORICO_PAGOS', '4', '2', true],
  ['PAGAR_FACTURA', '2', '3', false],
  ['Mi_PLAN', '2', '3', true],
  ['Mi_PLAN', '3', '1', false],
  ['METODOS_PAGO', '5', '1', false],
];

test.each(CASES)('%s for role %s with contract type %s: %s', (key, role, type, allowed) => {
  const answer = { '1': allowed, '2': allowed, '3': allowed, '4': allowed };
  expect(MODULES_ACCESS[key][role][type]).toEqual(answer);
});

test('a contract of role 5 opens nothing', () => {
  expect(JSON.stringify(Object.values(MODULES_ACCESS).map((roles) => roles['5']))).not.toMatch(
    'true',
  );
});
