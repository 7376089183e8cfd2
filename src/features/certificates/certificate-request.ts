import { EnvironmentConfig } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { readService } from '@/services/call-service';
import { ObserverContracts } from '@/session/observer-contracts';
import type { PersonaRecord } from '@/session/records';

const { PREPRODUCCION_URL_BRIMORA, PREPRODUCCION_URL_CONECTOR_ULVEX } = EnvironmentConfig;

/** What the back office calls a certificate that it has to write by hand. */
const MOTIVE = '260';

export interface ContactForCertificate {
  telephoneNumber: string;
  email: string;
}

/** Files the request and tells its number. */
export async function requestCertificate(
  contact: ContactForCertificate,
  persona: PersonaRecord,
): Promise<string> {
  const { numContrato, tipoContrato } = ObserverContracts.contractSelected;
  const { data } = await readService({
    url: `${PREPRODUCCION_URL_BRIMORA}portalservicedxp/v1.0.0/novelty-rest/novelty/ulvex-connector-novelty/`,
    method: 'POST',
    headers: 'none',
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
        PREPRODUCCION_URL_CONECTOR_ULVEX +
        GlobalData.StringConstants.URL_MOTIVO_TRAMITE_HOMOLOGAR_TIPO_DOCUMENTO +
        MOTIVE,
      paymentType: '',
    },
  });
  const { noveltyId } = data[0];
  if (!noveltyId) throw new Error('La solicitud no tiene número');
  return String(noveltyId);
}
