import dayjs from 'dayjs';
import { MODULES_ACCESS, type ModuleKey } from '@/core/constants/access-table';
import { readDate } from '@/core/dates';
import { getValueFromAsyncStorage } from '@/core/stored-values';
import { ObserverContracts } from './observer-contracts';
import type { ContractRecord } from './records';

/*
 * What a contract may open, decided on the phone. Validity counts in calendar days here: the last
 * day is valid to its end. The rules that count in instants stand in access-by-instant.ts.
 *
 * Without a contract a rule looks at the selected one. A component must pass the contract: otherwise it
 * isn't drawn anew when another one is selected.
 */

/**
 * The answers of these rules. Three of the words look alike: "INACTIVO" says that a last day has
 * passed, "inactivo" that a cancelled holder's menu is closed, and `inActivo` is the state that a
 * screen then shows.
 */
export type AccessCode =
  | 'ACTIVO'
  | 'INACTIVO'
  | 'sin restriccion'
  | 'inactivo'
  | 'sinPermisos'
  | 'retringido'
  | 'denegado'
  | 'permitido'
  | 'contratoSuspendido'
  | 'suspendedForNonPayment'
  | 'namePlan'
  | 'contratoCancelado'
  | 'hasNoAccess'
  | 'mora';

const selected = () => ObserverContracts.contractSelected;

/** A contract without the field has no end; one whose end can't be read is over. */
export function verificarFechaFechaFinVigencia(end?: string | null): 'ACTIVO' | 'INACTIVO' {
  const lastDay = end === undefined ? dayjs() : readDate(end);
  return lastDay && !dayjs().isAfter(lastDay, 'day') ? 'ACTIVO' : 'INACTIVO';
}

export const isInForce = ({ fechaFinVigencia }: ContractRecord) =>
  verificarFechaFechaFinVigencia(fechaFinVigencia) === 'ACTIVO';

/** Stands in the lists below for every contract by special agreement. */
const COURTESY = 'CORTESIA';

/** The plans that never get a feature. */
const EXCLUDED_PLANS = {
  EDITAR_BASICOS: [],
  PAGOS: [],
  VALES: [],
  DISPONIBLE_VALES: [],
  CONSUMIDOS_VALES: [],
  METODOS_PAGO: [],
  HISTORICO_PAGOS: ['55', COURTESY],
  PAGAR_FACTURA: ['55', COURTESY],
  CORRESPONDENCIA: [],
  Mi_PLAN: [],
  RESULTADOS_MEDICOS: ['32'],
  PAGO_CONTRATO_NUEVO: [COURTESY],
  PAGO_ANTICIPADO: [COURTESY],
  PAGO_DUPLICADO: [],
  CERTIFICADOS: [],
  SEGUROS: ['32'],
  PAGO_INCLUSION: [COURTESY],
  MICARNE: [],
  ORIENTACION_SALUD: [],
  PAGOS_AUTOMATICOS: [COURTESY],
} satisfies Partial<Record<ModuleKey, string[]>>;

export type AccessModule = keyof typeof EXCLUDED_PLANS;

/** Fails for a contract without a plan, as before one is selected. */
function excludedContracts(module: AccessModule, contract: ContractRecord): boolean {
  const excluded: readonly string[] = EXCLUDED_PLANS[module];
  const isCourtesy = contract.specialAgreement === true;
  return (
    excluded.includes(contract.idPlan.toString()) || (isCourtesy && excluded.includes(COURTESY))
  );
}

/** Fails for a role or contract type that the table lacks, and for a contract without a state. */
export function moduleAccess(module: AccessModule, contract = selected()): boolean {
  if (!isInForce(contract) || excludedContracts(module, contract)) return false;
  const { idRol, codTipoContrato, idStateContract } = contract;
  if (!idStateContract) throw new Error('El contrato no tiene estado');
  return MODULES_ACCESS[module][idRol][codTipoContrato][idStateContract] ?? false;
}

const SUSPENSION_CAUSES = [
  'SUSPENSION POR VIAJE',
  'SUSPENSION POR SERVICIO MILITAR',
  'SUSPENSION POR SECUESTRO',
  'SUSPENSION POR DIFICULTAD ECONOMICA',
];

export const isSuspendedByCause = ({ exclusionCause = '' }: ContractRecord) =>
  SUSPENSION_CAUSES.includes(exclusionCause);

export async function verificacionCausales(
  onNotSuspended?: () => void,
  contract = selected(),
): Promise<boolean> {
  if (isSuspendedByCause(contract)) return true;
  onNotSuspended?.();
  return false;
}

/** False for a contract in arrears. */
export function validacionContratoMora(onArrears?: () => void, contract = selected()): boolean {
  if (contract.suspendedForNonPayment !== true) return true;
  onArrears?.();
  return false;
}

/** False for a contract that is over, if it is also cancelled or suspended. */
export function validacionAccesoContratoCancelado(contract = selected()): boolean {
  const isStopped = ['CANCELADO', 'SUSPENDIDO'].includes(contract.nameStateContract);
  return !isStopped || isInForce(contract);
}

function menuAccess(menuKey: string, contract: ContractRecord): AccessCode {
  const { nameRol, menu } = contract;
  if (nameRol.toLowerCase().startsWith('cancelado')) {
    return isInForce(contract) ? 'sin restriccion' : 'inactivo';
  }
  if (String(menu[menuKey]) === '1') return 'sin restriccion';
  return nameRol === 'Beneficiario' ? 'sinPermisos' : 'retringido';
}

/** A contract that can't be read is refused without a code. */
export function validacionContratTitutarCancelado(
  menuKey = '',
  onCode?: (code: AccessCode) => void,
  contract = selected(),
): boolean {
  try {
    const code = menuAccess(menuKey, contract);
    onCode?.(code);
    return code === 'sin restriccion';
  } catch {
    return false;
  }
}

/** Compares without conversion: the number 55 is not in a list that holds "55". */
export async function validationPlanId(
  denied: readonly string[] = [],
  onCode?: (code: AccessCode) => void,
  contract = selected(),
): Promise<'denegado' | 'permitido' | undefined> {
  try {
    const code = denied.includes(contract.idPlan) ? 'denegado' : 'permitido';
    onCode?.(code);
    return code;
  } catch {
    return undefined;
  }
}

/**
 * Where the contract's list of people doesn't say whether the member is a beneficiary, his role does:
 * otherwise a missing field would open a family's data to him.
 */
export async function isNoBeneficiaryOfContract(contract = selected()): Promise<boolean> {
  try {
    const own = String(await getValueFromAsyncStorage('identificacion')).trim();
    const person = contract.informacionBeneficiarios?.find(
      ({ numidentificacionbeneficiario }) => String(numidentificacionbeneficiario).trim() === own,
    );
    return (person?.tipoUsuario || contract.nameRol).toUpperCase() !== 'BENEFICIARIO';
  } catch {
    return true;
  }
}

/** The name by which others know the rule. It says the opposite of what the rule answers. */
export { isNoBeneficiaryOfContract as isUserBeneficiaryOfContract };

const CENTRAL_BANK = 'VIRAZ IZ UR AVUVOVUVI';

export const colectivoContract = ({ tipoContrato, namePlanOnly } = selected()): boolean =>
  tipoContrato === 'COLECTIVO' || namePlanOnly === CENTRAL_BANK;

/** The central bank changes the data of its people itself. */
export const isCentralBank = ({ namePlan, namePlanOnly } = selected()): boolean =>
  namePlanOnly === CENTRAL_BANK && namePlan === `BRIMORA ${CENTRAL_BANK}`;

export const isContractBeneficiariosSinBeneficios = ({ nameRol } = selected()): boolean =>
  nameRol.toLowerCase() === 'titular sin beneficios';

/** Whether the contract's own menu holds the view. */
export const verificarPermisoVista = async (viewKey: string, { menu } = selected()) =>
  Boolean(Number(menu?.[viewKey]));
