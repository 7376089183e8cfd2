import type { CoverPerson } from './cover-person';

/** A cancelled contract that can live again when its balance is paid. */
export interface ReactivableContract {
  numContract: string;
  familyNumber: string;
  plan: { id: string; name: string };
  /** The product and who sells it. */
  company: { id: string; name: string };
  cityCode: string;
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
