/*
 * Asks for a patient's authorisations and turns each entry of the answer into one fixed shape,
 * which the change screens read through the helpers here. loadAuthorizations is the way in: it
 * builds the query, gets the converted list, keeps what can still be changed and returns it with
 * at least one entry. Having nothing to change is thrown as a Refusal that carries its own notice,
 * while a missing document or an answer without a list is thrown as a plain Error. Nothing is kept
 * between two calls.
 */
import dayjs from 'dayjs';
import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { readColombianDay, readDate } from '@/core/dates';
import { NumberOfTypeDocument } from '@/core/document-type-codes';
import { EnvironmentConfig } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { readList, readRecord, readText, readTexts } from '@/core/read';
import { readService, unexpectedStatus } from '@/services/call-service';
import { ModalFactories } from '@/shell/modal-factories';
import { Refusal } from '@/shell/screen/access';
import { openAuthorisations, type UserSel } from '../patient';

export type AuthorizationType = 'PRESTACIONES' | 'MEDICAMENTOS';

/**
 * An entry as it arrived: the type of a field is unknown until a reader has been applied to it.
 */
type Sent = Record<string, unknown>;

/**
 * The order of the entries has to be kept, because numberOf takes the one at position 0 and
 * namesOf the one at position 1.
 */
const identifiersOf = ({ identifier }: Sent) =>
  readList(identifier).map((entry) => readTexts(entry, 'value'));

/** Services and medicines have their name as the second of their identifiers. */
const itemsIn = (list: unknown) =>
  readList(list).map((item) => ({ identifier: identifiersOf(item) }));

/**
 * ChangeableAuthorization is derived from what this returns, so a field added or renamed here
 * changes the type for all its users.
 */
const toChangeable = (sent: Sent) => ({
  /** The first one is the authorisation's number. */
  identifier: identifiersOf(sent),
  /** From the request to the end of validity, as date-times. */
  occurrence: readTexts(sent.occurrence, 'start', 'end'),
  status: readTexts(sent.status, 'code'),
  /** Its value is an `AuthorizationType`. */
  intent: readTexts(sent.intent, 'value'),
  procedure: itemsIn(sent.procedure),
  medicationRequest: itemsIn(sent.medicationRequest),
  isSuitableRenewal: readText(sent.isSuitableRenewal) === 'true',
});

export type ChangeableAuthorization = ReturnType<typeof toChangeable>;

/**
 * Empty when the authorisation came without identifiers.
 */
export const numberOf = ({ identifier: [first] }: ChangeableAuthorization) => first?.value ?? '';

export const isForMedicines = ({ intent }: ChangeableAuthorization) =>
  intent.value === 'MEDICAMENTOS';

/** What has been authorised, by name. */
export function namesOf(authorization: ChangeableAuthorization): string[] {
  const { procedure, medicationRequest } = authorization;
  // The intent alone decides which list counts; entries in the other one are ignored.
  const items = isForMedicines(authorization) ? medicationRequest : procedure;
  // An item with fewer than two identifiers gives an empty name instead of being dropped, so there
  // are as many names as items.
  return items.map(({ identifier }) => identifier[1]?.value ?? '');
}

export const lastDayOf = ({ occurrence }: ChangeableAuthorization) =>
  readColombianDay(occurrence.end);

/** Valid until the end of its last day. */
export const isStillValid = (authorization: ChangeableAuthorization) =>
  lastDayOf(authorization)?.isBefore(readColombianDay(Date.now()), 'day') === false;

/** The patient as the services about changes take him. */
export const patientIdentifier = ({ documentType, documentNumber }: UserSel) =>
  [
    { type: 'TIPO_IDENTIFICACION', value: documentType },
    { type: 'NUMERO_IDENTIFICACION', value: String(documentNumber) },
  ] as const;

/** The answer's code for a patient without authorisations. */
const NONE = 'RAU02';

/** Nothing for a patient without authorisations. */
async function consultarCambiarAutorizaciones(query: {
  subject: { patient: { identifier: ReturnType<typeof patientIdentifier> } };
  validityRange: { start: string; end: string };
}): Promise<ChangeableAuthorization[] | undefined> {
  const answer = await readService(
    {
      url:
        EnvironmentConfig.PREPRODUCCION_URL_BRIMORA +
        GlobalData.StringConstants.URL_SERVICE_CONSULTAR_CAMBIO_AUTORIZACIONES,
      method: 'POST',
      headers: 'bearer',
      extraHeaders: {
        'Content-Type': GlobalData.StringConstants.HEADER_CONTENT_TYPE_APPLICATION_JSON,
        tipoConsulta: '2',
      },
      renews: ['access_token'],
      body: query,
      timeout: 50_000,
    },
    unexpectedStatus,
  );
  // The code is looked at before the list, so that an answer with NONE never ends in the error
  // below, whether or not it holds a list.
  const { code, authorization } = readRecord(answer);
  if (code === NONE) return undefined;
  // A missing list is a failure, but an empty one passes and becomes a refusal in
  // loadAuthorizations.
  if (authorization === undefined) throw new Error('The answer holds no authorisations');
  return readList(authorization).map(toChangeable);
}

/**
 * This status counts only together with an end that has not passed; an authorisation marked as
 * suitable for renewal is kept whatever its status and end.
 */
const CHANGEABLE = '8';

/**
 * A date that gives nothing becomes 0, the start of 1970: as an end it has long passed, and as a
 * start it sorts behind every later date.
 */
const time = (date: string) => readDate(date)?.valueOf() ?? 0;

/** Those that can still be changed, the last one asked for first. */
const ordenarDatos = (authorizations: readonly ChangeableAuthorization[]) =>
  authorizations
    .filter(
      ({ isSuitableRenewal, occurrence, status }) =>
        isSuitableRenewal || (status.code === CHANGEABLE && time(occurrence.end) >= Date.now()),
    )
    .sort((one, other) => time(other.occurrence.start) - time(one.occurrence.start));

/** Who has nothing to change is told so, and led back to the authorisations. */
export async function loadAuthorizations(patient: UserSel): Promise<ChangeableAuthorization[]> {
  // Without this check patientIdentifier would turn a missing number into the text "undefined" and
  // send it.
  if (!patient.documentType || !patient.documentNumber) {
    throw new Error('The patient has no document');
  }
  const texts = GlobalData.StringConstants;
  // The range reaches a number of months back and ahead of now. If the constants were 3 and 1, a
  // query on 15 May would run from 15 February to 15 June.
  const authorizations = await consultarCambiarAutorizaciones({
    subject: { patient: { identifier: patientIdentifier(patient) } },
    validityRange: {
      start: dayjs()
        .subtract(Number(texts.FECHA_MES_INICIO_CONSULTA_AUTORIZACIONES), 'month')
        .format(),
      end: dayjs().add(Number(texts.FECHA_MES_FIN_CONSULTA_AUTORIZACIONES), 'month').format(),
    },
  });
  // Shared by two cases: the service knows of no authorisations, or none of those it sent can be
  // changed.
  const hasNone = new Refusal(
    ModalFactories.userDoestHaveAuthorizations({ onPressBtn: openAuthorisations }),
  );
  if (!authorizations) throw hasNone;
  // Reported before the filter, so a patient whose authorisations can't be changed is counted, and
  // one without any is not.
  reportFirebaseEvent(FIREBASE_EVENTS.CONSULT_AUTHORIZATION, {
    descripcion: 'El usuario consultó autorizaciones',
    usuario: `${NumberOfTypeDocument(patient.documentType)}${patient.documentNumber}`,
    numAutorizacion: '',
  });
  const changeable = ordenarDatos(authorizations);
  if (changeable.length === 0) throw hasNone;
  return changeable;
}
