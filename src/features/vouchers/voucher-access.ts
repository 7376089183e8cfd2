/*
 * Decides what a contract may do with vouchers and fetches what they cost. accessVales() answers
 * from the contract alone, while accessComprarVales() looks for a reason to refuse and only then
 * asks the service. voucherPrices() interprets the answer for both the screens and
 * validateRequiredVales(), so that "uses none" has one meaning. A refusal comes back as a text
 * code, an answer as an object, and callers tell them apart by that.
 */
import { readText } from '@/core/read';
import { getMultipleValuesInAsyncStorage } from '@/core/stored-values';
import { consultaConcepto } from '@/services/collection';
import type { ConceptAnswer } from '@/services/collection-records';
import {
  type AccessCode,
  isSuspendedByCause,
  verificarFechaFechaFinVigencia,
} from '@/session/access-by-day';
import { ObserverContracts } from '@/session/observer-contracts';
import type { ContractRecord, PersonaRecord } from '@/session/records';

/**
 * As a default parameter this is evaluated at each call, so a change of contract takes effect
 * without further ado.
 */
const selected = () => ObserverContracts.contractSelected;

/** Which entries of the vouchers' home the contract may open. */
export function accessVales(contract = selected()) {
  const { famUsr, nameStateContract, fechaFinVigencia } = contract;
  // An empty family number closes all three entries; the end date and the state bear on buying
  // only, so existing vouchers stay visible after the contract ends.
  const hasFamily = famUsr !== '';
  const isInForce = verificarFechaFechaFinVigencia(fechaFinVigencia) === 'ACTIVO';
  return {
    hasAccessComprarVales: hasFamily && isInForce && nameStateContract !== 'RETIRADO',
    hasAccessDisponibles: hasFamily,
    hasAccessConsumidos: hasFamily,
    errorServerInter: false,
  };
}

/** The back office writes the first nine document types with two digits, and only those as text. */
const documentCode = (code: number) => (code < 10 ? `0${code}` : code);

/**
 * Needs a signed-in person in storage: without one the destructuring throws before anything is
 * sent. Document code 1 goes out as '01', 12 as the number 12.
 */
async function queryVoucherConcept(contract: ContractRecord): Promise<ConceptAnswer> {
  const stored = await getMultipleValuesInAsyncStorage(['codTipoDocumento', 'persona']);
  const { datosBasicosGenericos } = stored.persona as PersonaRecord;
  return consultaConcepto({
    requestCabecera: {
      canalIngreso: '1',
      codPlan: contract.idPlan,
      codProducto: contract.idProduct,
      idConcepto: Number(contract.idProduct) === 10 ? '6' : '7',
      numContrato: contract.numContrato,
      numFamilia: contract.famUsr,
    },
    requestConsultaConcepto: {
      ciudad: contract.idCiudadContrato,
      numDoc: datosBasicosGenericos.numIdentificacion,
      numReferenciaPago: '',
      tipoDoc: documentCode(Number(stored.codTipoDocumento)),
    },
  });
}

/** What vouchers cost; nothing for a contract that uses none: all its prices are the number 0. */
export function voucherPrices({ responseCabecera, responseConsultaventa }: ConceptAnswer) {
  // Without a successful answer nothing is known about vouchers, so this throws instead of
  // returning undefined, which would mean that the contract uses none.
  if (readText(responseCabecera.messageCode) !== '0' || !responseConsultaventa) {
    throw new Error('La consulta del concepto no trae los valores de los vales');
  }
  const { valorTotal, valorBase, requierePin } = responseConsultaventa;
  // The strict comparison matters: 0, 0 and 0 mean no vouchers, but 0, 0 and 1 mean they are used,
  // and so do the text '0' and a missing field.
  const isUsing = [valorTotal, valorBase, requierePin].some((value) => value !== 0);
  return isUsing ? responseConsultaventa : undefined;
}

/** Whether the contract uses vouchers at all. */
export const validateRequiredVales = async (contract = selected()): Promise<boolean> =>
  Boolean(voucherPrices(await queryVoucherConcept(contract)));

/** Why no vouchers may be bought, else their prices. */
export async function accessComprarVales(
  contract = selected(),
): Promise<
  Extract<AccessCode, 'contratoSuspendido' | 'suspendedForNonPayment' | 'namePlan'> | ConceptAnswer
> {
  const isOver = verificarFechaFechaFinVigencia(contract.fechaFinVigencia) === 'INACTIVO';
  // The order sets which reason is given when several apply: a suspension past its end date wins
  // over arrears, and arrears over a missing plan. None of them costs a request.
  if (isSuspendedByCause(contract) && isOver) return 'contratoSuspendido';
  if (contract.suspendedForNonPayment) return 'suspendedForNonPayment';
  if (contract.idPlan === '') return 'namePlan';
  return queryVoucherConcept(contract);
}
