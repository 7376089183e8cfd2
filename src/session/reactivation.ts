import { consultaConcepto } from '@/services/collection';
import type { ConceptAnswer } from '@/services/collection-records';
import { type CoverContract, identityOf } from './cover';
import type { CoverPerson } from './cover-person';

/** A cancelled contract that can live again when its balance is paid. */
export interface ReactivableContract {
  numContract: string;
  familyNumber: string;
  plan: { id: string; name: string };
  /** The product and who sells it. */
  company: { id: string; name: string };
  cityCode: string;
  /** Where the company writes about it. */
  mail: string;
  /** What is to be paid, and the tax in it. */
  reactivadoSaldoAFecha: number;
  reactivadoIvaValor: number;
}

/** What the payments home hands to the reactivation. */
export interface ReactivacionParams {
  userData: {
    tipoIdentificacion: string;
    numIdentificacion: string;
    mail?: string;
    newPersona: CoverPerson;
  };
  contractsToReactivation: ReactivableContract[];
}

const REACTIVATION_CONCEPT = '13';

/** Whether a contract can live again, and what it owes. Nobody can tell for one without its numbers. */
export async function consultarReactivacion(cover: CoverContract): Promise<ConceptAnswer> {
  const { plan, product, number, family } = identityOf(cover);
  if (![plan, product, number, family].every(Boolean))
    return { responseCabecera: { messageCode: '' } };
  return consultaConcepto({
    requestCabecera: {
      canalIngreso: '1',
      codPlan: plan,
      codProducto: product,
      idConcepto: REACTIVATION_CONCEPT,
      numContrato: number,
      numFamilia: family,
    },
  });
}

export const isReactivable = ({ responseCabecera }: ConceptAnswer) =>
  String(responseCabecera?.messageCode) === '0';
