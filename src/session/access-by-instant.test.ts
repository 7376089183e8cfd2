import { setValueFromAsyncStorage } from '@/core/stored-values';
import {
  type StoredContractModule,
  storedContractModuleAccess,
  validateDueDate,
} from './access-by-instant';

const BEGUN = '2026-01-01T00:00:00';

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-03-31T09:59:00') }));
afterEach(() => jest.useRealTimers());

test.each([
  [BEGUN, '2026-03-30T10:00:00', true],
  [BEGUN, '2026-03-30T09:59:00', false],
  [BEGUN, undefined, true],
  [BEGUN, null, false],
  ['2026-03-31T10:00:00', '2027-01-01', false],
  // Midnight in London is the evening before in Bogotá.
  ['2026-03-31', '2027-01-01', true],
  [null, '2027-01-01', true],
  [undefined, '2027-01-01', false],
])('a period from %s to %s is current: %s', (start, end, isCurrent) => {
  expect(validateDueDate(start, end)).toBe(isCurrent);
});

const store = (different: object = {}) =>
  setValueFromAsyncStorage('contratoSeleccionado', {
    idPlan: '20',
    idRol: '1',
    codTipoContrato: '1',
    idStateContract: '1',
    fechaInicioVigencia: BEGUN,
    fechaFinVigencia: '2026-12-31T00:00:00',
    ...different,
  });

const IN_ARREARS = { suspendedForNonPayment: true };
const OVER = { fechaFinVigencia: '2026-03-01T00:00:00' };

test.each<[StoredContractModule, object, boolean | 'mora']>([
  ['PAGOS', {}, true],
  ['PAGOS', OVER, false],
  ['PAGOS', { idPlan: '1002' }, false],
  ['PAGO_DUPLICADO', { idPlan: '1002' }, true],
  ['VALES', { idPlan: 32 }, false],
  ['PAGOS', IN_ARREARS, true],
  ['AUTORIZACIONES', IN_ARREARS, 'mora'],
  ['AUTORIZACIONES', { ...IN_ARREARS, ...OVER }, 'mora'],
])('%s for a stored contract with %j: %s', async (module, different, answer) => {
  await store(different);
  expect(await storedContractModuleAccess(module)).toBe(answer);
});

it('fails without a stored contract, and for a feature that it has no rule for', async () => {
  await expect(storedContractModuleAccess('PAGOS')).rejects.toThrow();
  await store();
  await expect(storedContractModuleAccess('SEGUROS' as StoredContractModule)).rejects.toThrow();
});
