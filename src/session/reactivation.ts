import { consultaConcepto } from '@/services/collection';
import type { ConceptAnswer } from '@/services/collection-records';
import type { CoverContract } from './cover';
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

/** Whether a contract can live again, and what it owes. */
export function consultarReactivacion(cover: CoverContract): Promise<ConceptAnswer> {
  const [plan, number, family] = cover.contract.identifier;
  return consultaConcepto({
    requestCabecera: {
      canalIngreso: '1',
      codPlan: plan.value,
      codProducto: cover.insurancePlan.identifier[0].value,
      idConcepto: REACTIVATION_CONCEPT,
      numContrato: number.value,
      numFamilia: family.value,
    },
  });
}

export const isReactivable = ({ responseCabecera }: ConceptAnswer) =>
  String(responseCabecera?.messageCode) === '0';
