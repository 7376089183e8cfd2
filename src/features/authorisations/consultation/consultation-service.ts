import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { NumberOfTypeDocument } from '@/core/document-type-codes';
import { EnvironmentConfig } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { sortByKey } from '@/core/lists';
import { type AddressPart, pathValue } from '@/services/address';
import { readService, unexpectedStatus } from '@/services/call-service';
import { ModalFactories } from '@/shell/modal-factories';
import { Refusal } from '@/shell/screen/access';
import type { UserSel } from '../patient';

export interface AuthorizationServiceItem {
  descripcionServicio?: string;
  /** Empty for a request that has only been filed. */
  estado?: string;
  /** "DD/MM/YYYY" */
  fechaAprobacion?: string;
  fechaVigencia?: string;
  bilateralidad?: string;
  prestador?: {
    nombrePrestadorOrdena?: string;
    direccionPrestadorOrdena?: string;
    telefonoPrestadorOrdena?: string;
    nombrePrestadorPractica?: string;
    direccionPrestadorPractica?: string;
    telefonoPrestadorPractica?: string;
  };
  observacion?: { observacion?: string };
}

export interface AuthorizationRequestEntry {
  numeroAutorizacion: string;
  compania: string;
  plan: string;
  tipoAutorizacion: string;
  tipoPago: string;
  valorPago: number | string;
  detalleSolicitud: AuthorizationServiceItem[];
}

export const consultarAutorizaciones = (patient: {
  /** The document type's number. */
  tDoc: AddressPart;
  numDoc: AddressPart;
}): Promise<{ autorizacion: { solicitudes: AuthorizationRequestEntry[] } }> =>
  readService(
    {
      url:
        EnvironmentConfig.PREPRODUCCION_URL_BRIMORA +
        GlobalData.StringConstants.URL_SERVICE_CONSULTAR_AUTORIZACIONES,
      tail: `tipoId/${pathValue(patient.tDoc)}/numeroId/${pathValue(patient.numDoc)}`,
      headers: 'portalWithSystem',
      extraHeaders: { Accept: 'application/json', tipoConsulta: '1' },
    },
    unexpectedStatus,
  );

/** The patient's requests, the newest first. Who has none is told so, and `leave` leads him away. */
export async function loadAuthorizations(
  { documentType, documentNumber }: UserSel,
  leave: () => void,
): Promise<AuthorizationRequestEntry[]> {
  const tDoc = NumberOfTypeDocument(documentType);
  if (!tDoc || !documentNumber) throw new Error('The patient has no document');
  const { autorizacion } = await consultarAutorizaciones({ tDoc, numDoc: documentNumber });
  const { solicitudes } = autorizacion;
  const usuario = `${documentType}${documentNumber}`;
  reportFirebaseEvent(FIREBASE_EVENTS.CONSULT_AUTHORIZATION, {
    descripcion: 'El usuario consultó autorizaciones',
    usuario,
    numAutorizacion: '',
  });
  if (solicitudes.length === 0) {
    reportFirebaseEvent(FIREBASE_EVENTS.CONSULT_AUTORIZATION_WITHOUT_RESULTS, { usuario });
    throw new Refusal(ModalFactories.noServicesPendingForAuth({ onPressBtn: leave }));
  }
  reportFirebaseEvent(FIREBASE_EVENTS.CONSULT_AUTORIZATION_SUCCESS, {
    cantidad_autorizaciones: solicitudes.length,
    usuario,
  });
  return solicitudes
    .filter(({ detalleSolicitud }) => detalleSolicitud.length > 0)
    .sort(sortByKey('numeroAutorizacion', 'Lt'));
}
