import { verificarPermisoVista } from './access-by-day';
import { getTelefonoPagador } from './contact-data';
import type { ContractRecord, PersonaRecord } from './records';

const home = (...numbers: string[]) => ({
  codTipoDireccion: '1',
  telefono: numbers.map((numero) => ({ numero })),
});
const office = { codTipoDireccion: '2', telefono: [{ numero: '6015550000' }] };

test.each([
  ['the last phone of his home', [office, home('6011111111', '6012222222')], '6012222222'],
  ['his mobile number when his home has no phone', [office, home()], '3101234567'],
  ['his mobile number when no home is known', [office], '3101234567'],
])('a payer is called at %s', (_, datosContacto, phone) => {
  const personaNatural = { datosBasicos: { celular: '3101234567' }, datosContacto };
  expect(getTelefonoPagador({ personaNatural } as unknown as PersonaRecord)).toBe(phone);
});

test.each([
  [{ vales: '1' }, true],
  [{ vales: '0' }, false],
  [{ vales: 'sí' }, false],
  [{}, false],
  [undefined, false],
])("the contract's menu %j opens the vouchers: %s", async (menu, isOpen) => {
  expect(await verificarPermisoVista('vales', { menu } as ContractRecord)).toBe(isOpen);
});
