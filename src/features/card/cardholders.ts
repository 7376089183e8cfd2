import { totalToPay } from '@/core/money';
import { readNumber } from '@/core/read';
import { consultaConcepto } from '@/services/collection';
import { validateDueDate } from '@/session/access-by-instant';
import { ObserverContracts } from '@/session/observer-contracts';
import { collectionHeader } from '@/session/payer-and-header';
import type { ContractBeneficiary } from '@/session/records';
import { signedInDocument } from '@/session/signed-in-person';
import { Refusal } from '@/shell/screen/access';

/** The price of one card: net, its tax, and both together. */
export interface CarnetValues {
  valorBase: number;
  valorIVA: number;
  valorTotal: number;
}

const DUPLICATE_CARDS = '11';
const MAY_HAVE_CARDS = ['ACTIVO', 'CANCELADO', 'RETIRADO'];

/** For whom the member may order cards: a holder for his family, himself first, others for themselves. */
export async function readCardholders(): Promise<ContractBeneficiary[]> {
  const { informacionBeneficiarios = [], isHolder } = ObserverContracts.contractSelected;
  const own = String((await signedInDocument()).numIdentificacion);
  const current = informacionBeneficiarios.filter(
    (person) =>
      validateDueDate(person.fechaInicioVigencia, person.fechaFinVigencia) &&
      (isHolder
        ? MAY_HAVE_CARDS.includes(person.estadoBeneficiarioContrato)
        : person.numidentificacionbeneficiario === own),
  );
  if (current.length === 0) throw new Refusal('notAccess');
  const isTitular = ({ tipoUsuario }: ContractBeneficiary) => tipoUsuario === 'TITULAR';
  return current.sort((one, other) => Number(isTitular(other)) - Number(isTitular(one)));
}

/** Names the contract and the concept, for the price and for the payment. */
export const contractHeader = () => collectionHeader(DUPLICATE_CARDS);

export async function readCarnetValues(): Promise<CarnetValues> {
  const { responseConsultaventa } = await consultaConcepto({
    requestCabecera: contractHeader(),
    requestConsultaConcepto: { ciudad: ObserverContracts.contractSelected.idCiudadTitularFamilia },
  });
  const valorBase = readNumber(responseConsultaventa?.valorBase) ?? 0;
  const valorIVA = readNumber(responseConsultaventa?.valorIVA) ?? 0;
  return { valorBase, valorIVA, valorTotal: totalToPay(responseConsultaventa?.valorTotal) };
}
