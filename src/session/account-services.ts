import { EnvironmentConfig } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { readAt, readList, readTexts } from '@/core/read';
import { queryValue } from '@/services/address';
import {
  invalidStatus,
  RefusedCall,
  readService,
  type ServiceCallback,
  tellingOnce,
  unexpectedStatus,
} from '@/services/call-service';
import { responseCode } from '@/services/response-code';
import { forgetPortraits } from './portraits';

/*
 * Only the HTTP status decides whether these succeed: what the answer's own `responseCode` means is
 * for the caller to judge.
 */

const LONG_TIMEOUT_MS = 80_000;
const REGISTRATION_TIMEOUT_MS = 30_000;

const constants = () => GlobalData.StringConstants;
const portal = (path: string) => EnvironmentConfig.PREPRODUCCION_URL_LIFERAY + path;
const updates = (path: string) => EnvironmentConfig.PREPRODUCCION_URL_LIFERAY_PUT + path;

export interface AccountDocument {
  documentType: string;
  documentNumber: string;
}

const readAnswer = (answer: unknown) => ({
  response: { responseCode: responseCode(answer) },
  data: readList(readAt(answer, 'data')),
});

const ask = async (...call: Parameters<typeof readService>) =>
  readAnswer(await readService(...call));

/** `responseCode`: 200 changed; 402 and 403 the same password as before; 405 a wrong current one. */
export const updatePassword = (
  body: AccountDocument & {
    /** Type and number, joined. */
    userId: string;
    /** The current password and the new one, both enciphered. */
    cPassword: string;
    password: string;
  },
) =>
  ask(
    {
      url: updates(constants().URL_SERVICE_LIFERAY_UPDATE_PASSWORD),
      method: 'PUT',
      body,
      isOrder: true,
      outlivesSession: true,
    },
    invalidStatus,
  );

/** `responseCode`: 200 for the member's own password, with how long it is valid; 402 for another one. */
export const validate_pass_policies = (body: AccountDocument & { pass: string }) =>
  ask(
    {
      url: portal(constants().URL_SERVICE_LIFERAY_SECURITY_IS_VALID_PERSON),
      method: 'POST',
      headers: 'none',
      body,
      timeout: LONG_TIMEOUT_MS,
    },
    'Invalid status code',
  );

/** The stored portrait comes as `urlImg`. A refusal gives the callback what the service answered. */
export function cambiarFoto(
  photo: {
    /** Base64 */
    portrait: string;
    userId: string;
  },
  callback?: ServiceCallback,
) {
  const call = {
    url: updates('security/update-portrait'),
    method: 'PUT',
    headers: 'portal',
    body: JSON.stringify(photo),
  } as const;
  return tellingOnce(
    callback,
    () => ask(call, 'Invalid status code').finally(forgetPortraits),
    (error) =>
      error instanceof RefusedCall && error.result.status ? error.result.dataBody : error,
  );
}

export interface OtpRequest extends AccountDocument {
  methodContactMail: boolean;
  /** Always the opposite of `methodContactMail`. */
  methodContactMovil: boolean;
  messageKey: string;
}

/** Has a one-time code sent to the member's phone or mail. */
export const sendVerificationCode = (body: OtpRequest) =>
  ask(
    {
      url: updates(constants().RUTA_GET_VERIFICATION_CODE),
      method: 'POST',
      headers: 'dated',
      body,
      timeout: LONG_TIMEOUT_MS,
    },
    'Invalid status code',
  );

/** A trusted device, under the names that the back end gives its data. */
const toDevice = (sent: unknown) =>
  readTexts(
    sent,
    // "APP" is a phone with this application, anything else a computer.
    'Plataforma',
    'nombre',
    'Sistema Operativo',
    'Departamento',
    'Pais',
    'Fecha de registro',
    'Fecha de actualizacion',
    'IP',
    // What the registration sent as `macDevice`.
    'MAC',
  );

export type SecuredDevice = ReturnType<typeof toDevice>;

/** The devices in the answer of whichever service tells about a person. */
export const readDevices = (answer: unknown) =>
  readList(readAt(answer, 'data', 0, 'securedDevices')).map(toDevice);

export async function getSecureDevices({ documentType, documentNumber }: AccountDocument) {
  const answer = await readService(
    {
      url: portal(constants().URL_GET_SECURE_DEVICES),
      tail: `?documentType=${queryValue(documentType)}&documentNumber=${queryValue(documentNumber)}`,
      headers: 'portalWithSystem',
    },
    unexpectedStatus,
  );
  return { ...readAnswer(answer), devices: readDevices(answer) };
}

export const deleteSecureDevice = ({ macId, ...document }: AccountDocument & { macId: string }) =>
  ask(
    {
      url: portal(constants().URL_DELETE_SECURE_DEVICE),
      method: 'POST',
      headers: 'portalWithSystem',
      body: { ...document, macDevice: macId },
      isOrder: true,
      outlivesSession: true,
    },
    unexpectedStatus,
  );

/** `responseCode`: 200 registered, 301 a wrong code. */
export const RegisterSecureDevice = (
  body: AccountDocument & {
    device: string;
    /** "android-14" */
    operativeSystem: string;
    department?: string;
    country?: string;
    city?: string;
    plataform: 'APP';
    ipDevice: string;
    macDevice: string;
    verificationCode: string;
  },
) =>
  ask(
    {
      url: portal(constants().URL_REGISTER_SECURE_DEVICE),
      method: 'POST',
      headers: 'member',
      body,
      timeout: REGISTRATION_TIMEOUT_MS,
    },
    'Unexpected status code',
  );
