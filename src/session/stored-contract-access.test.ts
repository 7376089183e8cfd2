import { setValueFromAsyncStorage } from '@/core/stored-values';
import { type StoredContractModule, storedContractModuleAccess } from './stored-contract-access';

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-03-31T09:59:00') }));
afterEach(() => jest.useRealTimers());

const store = (different: object = {}) =>
  setValueFromAsyncStorage('contratoSeleccionado', {
    idPlan: '20',
    idRol: '1',
    codTipoContrato: '1',
    idStateContract: '1',
    fechaInicioVigencia: '2026-01-01T00:00:00',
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
