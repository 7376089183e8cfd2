import { MODULES_ACCESS, type ModuleKey } from '@/core/constants/access-table';
import { getValueFromAsyncStorage } from '@/core/stored-values';
import { validateDueDate } from './access-by-instant';
import type { ContractRecord } from './records';

/*
 * Nobody asks this second set of access rules today: it is for the stored copy of the selected contract,
 * with plans of its own. What a member may open, the rules in access-by-day.ts say.
 */

const EXCLUDED_PLANS = {
  PAGOS: ['55', '1002'],
  VALES: ['55', '32', '1002'],
  METODOS_PAGO: ['55', '32', '1002'],
  HISTORICO_PAGOS: ['55', '1002'],
  PAGAR_FACTURA: ['55', '1002'],
  AUTORIZACIONES: [],
  PAGO_CONTRATO_NUEVO: [],
  PAGO_DUPLICADO: [],
  PAGO_ANTICIPADO: [],
} satisfies Partial<Record<ModuleKey, string[]>>;

export type StoredContractModule = keyof typeof EXCLUDED_PLANS;

function opens(module: StoredContractModule, contract: ContractRecord): boolean {
  const { fechaInicioVigencia, fechaFinVigencia, idPlan, idRol, codTipoContrato } = contract;
  if (!validateDueDate(fechaInicioVigencia, fechaFinVigencia)) return false;
  const excluded: readonly string[] = EXCLUDED_PLANS[module];
  if (excluded.includes(String(idPlan))) return false;
  return MODULES_ACCESS[module][idRol][codTipoContrato][contract.idStateContract] ?? false;
}

/** "mora" means that authorisations are refused because of arrears. */
export async function storedContractModuleAccess(
  module: StoredContractModule,
): Promise<boolean | 'mora'> {
  const contract = await getValueFromAsyncStorage<ContractRecord>('contratoSeleccionado');
  if (!contract) throw new Error('No hay un contrato seleccionado');
  const access = opens(module, contract);
  return module === 'AUTORIZACIONES' && contract.suspendedForNonPayment ? 'mora' : access;
}
