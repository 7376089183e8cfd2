import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { NumberOfTypeDocument } from '@/core/document-type-codes';
import { EnvironmentConfig } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { sortByKey } from '@/core/lists';
import { readAt, readList, readTexts } from '@/core/read';
import { type AddressPart, pathValue } from '@/services/address';
import { readService, unexpectedStatus } from '@/services/call-service';
import { ModalFactories } from '@/shell/modal-factories';
import { Refusal } from '@/shell/screen/access';
import type { UserSel } from '../patient';

type Sent = Record<string, unknown>;

/** What a request says of all its services, and a service may say of itself. */
const readFacts = (sent: Sent) =>
  readTexts(
    sent,
    'numeroAutorizacion',
    'compania',
    'plan',
    'tipoAutorizacion',
    'tipoPago',
    'valorPago',
  );

type Facts = ReturnType<typeof readFacts>;

/** Without the empty ones: the request's stand in for them. */
const readOwnFacts = (sent: Sent): Partial<Facts> =>
  Object.fromEntries(Object.entries(readFacts(sent)).filter(([, value]) => value));

/**
 * One service of a request. The state is empty for a request that has only been filed; days come as
 * "DD/MM/YYYY".
 */
const toServiceItem = (sent: Sent) => ({
  ...readOwnFacts(sent),
  ...readTexts(
    sent,
    'descripcionServicio',
    'estado',
    'fechaAprobacion',
    'fechaVigencia',
    'bilateralidad',
  ),
  // The provider's fields are empty until one has been found for the service.
  prestador: readTexts(
    sent.prestador,
    'nombrePrestadorOrdena',
    'direccionPrestadorOrdena',
    'telefonoPrestadorOrdena',
    'nombrePrestadorPractica',
    'direccionPrestadorPractica',
    'telefonoPrestadorPractica',
  ),
  observacion: readTexts(sent.observacion, 'observacion'),
});

export type AuthorizationServiceItem = ReturnType<typeof toServiceItem>;

const toRequestEntry = (sent: Sent) => ({
  ...readFacts(sent),
  detalleSolicitud: readList(sent.detalleSolicitud).map(toServiceItem),
});

export type AuthorizationRequestEntry = ReturnType<typeof toRequestEntry>;

async function consultarAutorizaciones(patient: {
  /** The document type's number. */
  tDoc: AddressPart;
  numDoc: AddressPart;
}): Promise<AuthorizationRequestEntry[]> {
  const answer = await readService(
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
  const requests = readAt(answer, 'autorizacion', 'solicitudes');
  if (requests === undefined) throw new Error('The answer holds no requests');
  return readList(requests).map(toRequestEntry);
}

/** All that was ever asked for the patient. */
export async function readRequests({
  documentType,
  documentNumber,
}: UserSel): Promise<AuthorizationRequestEntry[]> {
  const tDoc = NumberOfTypeDocument(documentType);
  if (!tDoc || !documentNumber) throw new Error('The patient has no document');
  return consultarAutorizaciones({ tDoc, numDoc: documentNumber });
}

/** The patient's requests, the newest first. Who has none is told so, and `leave` leads him away. */
export async function loadAuthorizations(
  requests: Promise<AuthorizationRequestEntry[]>,
  { documentType, documentNumber }: UserSel,
  leave: () => void,
): Promise<AuthorizationRequestEntry[]> {
  const solicitudes = await requests;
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
