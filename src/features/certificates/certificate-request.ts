import { EnvironmentConfig } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { readAt, readText } from '@/core/read';
import { settings } from '@/core/settings';
import { readService, Unanswered } from '@/services/call-service';
import { ObserverContracts } from '@/session/observer-contracts';
import type { PersonaRecord } from '@/session/records';
import type { CertificateContractRow } from './tax-certificates';

const { PREPRODUCCION_URL_BRIMORA } = EnvironmentConfig;

/** What the back office calls a certificate that it has to write by hand. */
const MOTIVE = '260';

/** Whose certificate it is: any of the member's contracts, selected or not. */
export interface CertificateContract {
  numContrato: string;
  tipoContrato?: string;
}

export function contractOf({ numContrato }: CertificateContractRow): CertificateContract {
  // All families of a contract share its type.
  const known = ObserverContracts.contracts.find((one) => one.numContrato === numContrato);
  return { numContrato, tipoContrato: known?.tipoContrato };
}

export interface ContactForCertificate {
  telephoneNumber: string;
  email: string;
}

/** Files the request and tells its number. */
export async function requestCertificate(
  { numContrato, tipoContrato }: CertificateContract,
  contact: ContactForCertificate,
  persona: PersonaRecord,
): Promise<string> {
  const answer = await readService({
    url: `${PREPRODUCCION_URL_BRIMORA}portalservicedxp/v1.0.0/novelty-rest/novelty/ulvex-connector-novelty/`,
    method: 'POST',
    headers: 'none',
    isOrder: true,
    body: {
      ...contact,
      observations: 'Certificado Tributario',
      attachedFiles: '',
      name: persona.datosBasicosGenericos.nombreCompleto,
      documentType: persona.datosBasicosGenericos.tipoIdentificacion,
      documentNumber: persona.datosBasicosGenericos.numIdentificacion,
      newPeriodicity: '',
      contractNum: numContrato,
      contractType: tipoContrato,
      ANDDays: '4 Días',
      motive:
        `${settings.helpDeskUrl}/` +
        GlobalData.StringConstants.URL_MOTIVO_TRAMITE_HOMOLOGAR_TIPO_DOCUMENTO +
        MOTIVE,
      paymentType: '',
    },
  });
  const number = readText(readAt(answer, 'data', 0, 'noveltyId'));
  // The request may have been accepted, even if its number is missing.
  if (!number) throw new Unanswered('La solicitud no tiene número');
  return number;
}
