/*
 * Decides whether the member may open his tax certificates, and finds the contracts that have one
 * for a given year. The access list joins a server permission, a beneficiary check and a table
 * lookup on the selected contract. The search takes the document of the signed-in person, asks the
 * service with it and turns an empty result into a refusal, so a caller gets either rows or an
 * exception.
 */
import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { MODULES_ACCESS } from '@/core/constants/access-table';
import { ObserverContracts } from '@/session/observer-contracts';
import { signedInDocument } from '@/session/signed-in-person';
import { ModalFactories } from '@/shell/modal-factories';
import { type AccessCheck, Refusal } from '@/shell/screen/access';
import { isNoBeneficiary, serverAllows } from '@/shell/screen/contract-checks';
import { type CertificateContractRow, consultarContratosCertificados } from './tax-certificates';

/** Who paid has a certificate, also for a contract that is over by now. */
function mayHaveCertificates(): boolean {
  const { idRol, codTipoContrato, idStateContract } = ObserverContracts.contractSelected;
  // Role, contract type and contract state index the table in that order, so a new role or type
  // needs its own branch there before this line can read it.
  return MODULES_ACCESS.CERTIFICADOS[idRol][codTipoContrato][idStateContract];
}

export const certificatesAccess = (): AccessCheck[] => [
  serverAllows('MODULE_CERTIFICACION_RETENCION'),
  isNoBeneficiary,
  [mayHaveCertificates, 'notAccess'],
];

/** The member's contracts that have a certificate for the year. */
export async function searchCertificates(year: string): Promise<CertificateContractRow[]> {
  const member = await signedInDocument();
  reportFirebaseEvent(FIREBASE_EVENTS.SEARCH_RETENTION_CERTIFICATES, {
    descripcion: 'Búsqueda de certificados iniciada',
    document_type: member.tipoIdentificacion,
    document_number: member.numIdentificacion,
    anio: year,
  });
  const rows = await consultarContratosCertificados(member, year);
  // The rows arrive already cut down to the products '10' and '20', so a member whose certificates
  // are all for other products ends here too.
  if (rows.length === 0) throw new Refusal(ModalFactories.certificadoTributario());
  return rows;
}
