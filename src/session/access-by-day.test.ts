import { setValueFromAsyncStorage } from '@/core/stored-values';
import {
  type AccessModule,
  colectivoContract,
  isUserBeneficiaryOfContract,
  moduleAccess,
  validacionAccesoContratoCancelado,
  validacionContratoMora,
  validacionContratTitutarCancelado,
  validationPlanId,
  verificacionCausales,
  verificarFechaFechaFinVigencia,
} from './access-by-day';
import type { ContractRecord } from './records';

const END = '2026-03-31T00:00:00';
const LAST_EVENING = '2026-03-31T23:30:00';
const NEXT_MIDNIGHT = '2026-04-01T00:00:00';

/** A holder's ordinary contract on its last day, with these differences. */
const contract = (different: object = {}) =>
  ({
    idPlan: '20',
    idRol: '1',
    codTipoContrato: '1',
    idStateContract: '1',
    nameRol: 'Titular',
    nameStateContract: 'HABILITADO',
    fechaFinVigencia: END,
    menu: { misDatos: '1', vales: '0' },
    ...different,
  }) as unknown as ContractRecord;

beforeEach(() => jest.useFakeTimers({ now: new Date(LAST_EVENING) }));
afterEach(() => jest.useRealTimers());

test.each([
  [END, LAST_EVENING, 'ACTIVO'],
  [END, NEXT_MIDNIGHT, 'INACTIVO'],
  ['2026-03-31', LAST_EVENING, 'ACTIVO'],
  ['2026-04-01T03:00:00Z', LAST_EVENING, 'ACTIVO'],
  ['2026-04-01T03:00:00Z', NEXT_MIDNIGHT, 'INACTIVO'],
  [undefined, LAST_EVENING, 'ACTIVO'],
  [null, LAST_EVENING, 'INACTIVO'],
  ['', LAST_EVENING, 'INACTIVO'],
])('a validity that ends %s is on %s %s', (end, now, code) => {
  jest.setSystemTime(new Date(now));
  expect(verificarFechaFechaFinVigencia(end)).toBe(code);
});

test.each<[AccessModule, object, boolean]>([
  ['EDITAR_BASICOS', {}, true],
  ['EDITAR_BASICOS', { specialAgreement: true }, true],
  ['PAGAR_FACTURA', { specialAgreement: true }, false],
  ['PAGAR_FACTURA', { idRol: '3' }, false],
  ['PAGOS_AUTOMATICOS', { specialAgreement: true }, false],
  ['HISTORICO_PAGOS', { idPlan: '55' }, false],
  ['HISTORICO_PAGOS', { idPlan: 55 }, false],
  ['SEGUROS', { idPlan: '32' }, false],
  ['EDITAR_BASICOS', { idStateContract: '5' }, false],
  ['AUTORIZACIONES' as AccessModule, { fechaFinVigencia: '2026-03-30' }, false],
])('%s for a contract with %j: %s', (module, different, opens) => {
  expect(moduleAccess(module, contract(different))).toBe(opens);
});

it('closes a feature at midnight', () => {
  expect(moduleAccess('EDITAR_BASICOS', contract())).toBe(true);
  jest.setSystemTime(new Date(NEXT_MIDNIGHT));
  expect(moduleAccess('EDITAR_BASICOS', contract())).toBe(false);
});

test.each<[string, AccessModule, object]>([
  ['a feature without exclusions of its own', 'AUTORIZACIONES' as AccessModule, {}],
  ['a role that the table lacks', 'PAGOS', { idRol: '9' }],
  ['a contract type that the table lacks', 'PAGOS', { codTipoContrato: '9' }],
  ['a contract without a plan', 'PAGOS', { idPlan: undefined }],
])('fails for %s', (_, module, different) => {
  expect(() => moduleAccess(module, contract(different))).toThrow();
});

const CANCELLED = { nameRol: 'CANCELADO TITULAR', menu: { misDatos: '0' } };

test.each<[menuKey: string, different: object, opens: boolean, codes: string[]]>([
  ['misDatos', {}, true, ['sin restriccion']],
  ['misDatos', { menu: { misDatos: 1 } }, true, ['sin restriccion']],
  ['vales', {}, false, ['retringido']],
  ['pagos', { nameRol: 'Beneficiario' }, false, ['sinPermisos']],
  ['pagos', { nameRol: 'beneficiario' }, false, ['retringido']],
  ['misDatos', CANCELLED, true, ['sin restriccion']],
  ['misDatos', { ...CANCELLED, fechaFinVigencia: '2026-03-30T00:00:00' }, false, ['inactivo']],
  ['misDatos', { menu: undefined }, false, []],
])('menu entry "%s" for a contract with %j: %s, %j', (menuKey, different, opens, codes) => {
  const told: string[] = [];
  const answer = validacionContratTitutarCancelado(
    menuKey,
    (code) => told.push(code),
    contract(different),
  );
  expect([answer, told]).toEqual([opens, codes]);
});

test.each([
  [{ nameStateContract: 'CANCELADO' }, true],
  [{ nameStateContract: 'SUSPENDIDO', fechaFinVigencia: '2026-03-30' }, false],
  [{ nameStateContract: 'RETIRADO', fechaFinVigencia: '2026-03-30' }, true],
])('a contract with %j is not stopped: %s', (different, answer) => {
  expect(validacionAccesoContratoCancelado(contract(different))).toBe(answer);
});

test.each([
  [{ suspendedForNonPayment: true }, false],
  [{ suspendedForNonPayment: 'true' }, true],
  [{}, true],
])('a contract with %j owes nothing: %s', (different, answer) => {
  const onArrears = jest.fn();
  expect(validacionContratoMora(onArrears, contract(different))).toBe(answer);
  expect(onArrears).toHaveBeenCalledTimes(answer ? 0 : 1);
});

it('tells at once of a contract that is not suspended for a cause', async () => {
  const onNotSuspended = jest.fn();
  const travelling = contract({ exclusionCause: 'SUSPENSION POR VIAJE' });
  expect(await verificacionCausales(onNotSuspended, travelling)).toBe(true);
  expect(onNotSuspended).not.toHaveBeenCalled();
  const answer = verificacionCausales(onNotSuspended, contract({ exclusionCause: 'RETIRO' }));
  expect(onNotSuspended).toHaveBeenCalledTimes(1);
  expect(await answer).toBe(false);
});

it('compares denied plans as they are', async () => {
  const told: string[] = [];
  const ask = (idPlan: unknown) =>
    validationPlanId(['55'], (code) => told.push(code), contract({ idPlan }));
  expect([await ask('55'), await ask(55)]).toEqual(['denegado', 'permitido']);
  expect(told).toEqual(['denegado', 'permitido']);
});

const listed = (...people: [number: unknown, kind: string][]) => ({
  informacionBeneficiarios: people.map(([numidentificacionbeneficiario, tipoUsuario]) => ({
    numidentificacionbeneficiario,
    tipoUsuario,
  })),
});

test.each([
  [listed(['123 ', 'BENEFICIARIO']), false],
  [listed([123, 'BENEFICIARIO']), false],
  [listed(['123', 'TITULAR'], ['123', 'BENEFICIARIO']), true],
  [listed(['456', 'BENEFICIARIO']), true],
  [{}, true],
  [{ nameRol: 'Beneficiario' }, false],
  [{ nameRol: 'Beneficiario', ...listed(['123', '']) }, false],
])('in a contract with %j the member is no beneficiary: %s', async (different, answer) => {
  await setValueFromAsyncStorage('identificacion', '123');
  expect(await isUserBeneficiaryOfContract(contract(different))).toBe(answer);
});

it('answers for everybody before a contract is selected', async () => {
  expect(colectivoContract()).toBe(false);
  expect(validacionContratoMora()).toBe(true);
  expect(validacionAccesoContratoCancelado()).toBe(true);
  expect(validacionContratTitutarCancelado('misDatos')).toBe(false);
  expect(await validationPlanId(['55'])).toBe('permitido');
  expect(() => moduleAccess('PAGOS')).toThrow();
});
