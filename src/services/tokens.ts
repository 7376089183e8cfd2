import { Base64 } from '@/core/base64';
import { EnvironmentConfig } from '@/core/environment';
import { addressConstant, GlobalData } from '@/core/global-data';
import { getJsonParseOrValue } from '@/core/objects';
import { readAt, readTexts } from '@/core/read';
import {
  getValueFromAsyncStorage,
  removeValueFromAsyncStorage,
  setValueFromAsyncStorage,
} from '@/core/stored-values';
import { obtenerIpEnSesion } from './ip-address';
import { service_method } from './request';
import { obtenerFecha } from './request-date';
import { responseCode } from './response-code';
import { endSession, getTokenST, sharedInSession, storedTicket } from './tickets';

export type BearerTokenType = 'token_public' | 'general' | 'directorio';

const TOKEN_TIMEOUT_MS = 30_000;

const newToken = sharedInSession((session: string | null) =>
  obtenerTokenAPIManagerServicio('general', session),
);

/** The stored token, else a new one, which belongs to no session if the request is public. */
export async function getToken({ isPublic = false } = {}): Promise<string> {
  const stored = await getValueFromAsyncStorage<string>('access_token');
  return stored || newToken(isPublic ? null : await storedTicket());
}

function storageKey(kind: BearerTokenType) {
  const { KEY_ACCESS_TOKEN, KEY_ACCESS_TOKEN_PUBLIC, KEY_ACCESS_TOKEN_DIRECTORIO } =
    GlobalData.StringConstants;
  if (kind === 'token_public') return KEY_ACCESS_TOKEN_PUBLIC;
  return kind === 'general' ? KEY_ACCESS_TOKEN : KEY_ACCESS_TOKEN_DIRECTORIO;
}

function getAuthorizationToken(kind: BearerTokenType): string {
  if (kind === 'directorio')
    return Base64.atob(String(GlobalData.getItem('tokenDirectorioAutoriza')));
  const { OBSIDIAN, UMBRA, OBSIDIAN2, UMBRA2 } = GlobalData.StringConstants;
  const inPreproduction = EnvironmentConfig.AMBIENTE === EnvironmentConfig.AMBIENTES.PREPRODUCCION;
  return Base64.atob(inPreproduction ? UMBRA + OBSIDIAN : OBSIDIAN2 + UMBRA2);
}

function getBodyToken(kind: BearerTokenType): string {
  return kind === 'directorio'
    ? addressConstant('BODY_TOKEN_DIRECTORIO')
    : GlobalData.StringConstants.BODY_TOKEN_GENERAL;
}

async function tokenManagerHeaders() {
  return {
    'Content-Type': 'application/json',
    Accept: 'application/json',
    Authorization: await obtenerTokenAPIManagerServicio('token_public'),
    IdPeticion: 'one',
    CodAplication: 'TMX427318964',
    IdTerminal: await obtenerIpEnSesion(),
    Usuario: 'usuarioApp',
    fechaPeticion: obtenerFecha(),
  };
}

function readToken(answer: unknown): string {
  const { token_type, access_token } = readTexts(answer, 'token_type', 'access_token');
  if (!token_type || !access_token) throw new Error('Error obteniendo token');
  return `${token_type} ${access_token}`;
}

async function requestGeneralToken(kind: BearerTokenType, timeout: number): Promise<string> {
  const { status, dataBody } = await service_method({
    url: `${EnvironmentConfig.PRODUCCION_URL_BRIMORA}/token`,
    method: 'POST',
    headers: {
      'Content-Type': GlobalData.StringConstants.CONTENT_TYPE_URLENCODE,
      Authorization: getAuthorizationToken(kind),
      Accept: 'application/json',
    },
    body: getBodyToken(kind),
    timeout,
    isPublic: true,
    secretAnswer: true,
  });
  return readToken(status === 200 && dataBody);
}

async function requestPrivateToken(ticket: string, timeout: number): Promise<string> {
  // Starts to fetch the service ticket, which the request below needs beside the public token.
  getTokenST();
  const { status, dataBody } = await service_method({
    url: EnvironmentConfig.PREPRODUCCION_URL_LIFERAY + GlobalData.StringConstants.URL_PRIVATE_TOKEN,
    method: 'POST',
    headers: {
      ...(await tokenManagerHeaders()),
      'Cache-Control': 'no-cache, no-store, must-revalidate',
      Pragma: 'no-cache',
      Expires: '0',
    },
    body: { hash: ticket, company: 'DODEV' },
    timeout,
    secretAnswer: true,
  });
  if (status === 401) throw new Error('401 generando token privado');
  if (status !== 200 || responseCode(dataBody) !== 200) {
    throw new Error(
      'El servicio de generacion de token bearer privado no esta funcionando o el tgt expiro',
    );
  }
  return readToken(
    getJsonParseOrValue(readAt(dataBody, 'data', 0, 'TokenApiManager', 'body_response')),
  );
}

/**
 * Obtains a new token and stores it. Without a ticket argument the stored ticket-granting ticket is
 * used, an empty one means none. The answer is kept only if the session is still the one that the
 * request began with.
 */
export async function obtenerTokenAPIManagerServicio(
  kind: BearerTokenType = 'general',
  ticket?: string | false | null,
  timeout = TOKEN_TIMEOUT_MS,
): Promise<string> {
  const session = await storedTicket();
  const used = ticket === undefined && kind !== 'token_public' ? session : ticket;
  try {
    const token = used
      ? await requestPrivateToken(used, timeout)
      : await requestGeneralToken(kind, timeout);
    const isCurrent = (await storedTicket()) === session;
    // A phone that is full can't keep the token, which is good for its request all the same.
    if (isCurrent) await setValueFromAsyncStorage(storageKey(kind), token).catch(() => {});
    return token;
  } catch (error) {
    if (used) await endSession({ ticket: used, reason: 'private-token' });
    throw error;
  }
}

/** Ends a session at the server. False means that it did not confirm. */
export async function deleteTgtAndPrivateToken(
  ticket?: string | null,
): Promise<boolean | undefined> {
  try {
    const hash = ticket ?? (await storedTicket());
    if (!hash) return undefined;
    const { status, dataBody } = await service_method({
      url:
        EnvironmentConfig.PREPRODUCCION_URL_LIFERAY +
        GlobalData.StringConstants.URL_PRIVATE_DELETE_TOKEN,
      method: 'POST',
      headers: await tokenManagerHeaders(),
      body: JSON.stringify({ hash }),
      // It needs no ticket of the session that it ends.
      isPublic: true,
    });
    if (status !== 200 || responseCode(dataBody) !== 200) return false;
    // After a logout the credentials have gone already: those stored by now may be the next session's.
    if ((await storedTicket()) !== hash) return true;
    for (const key of ['ticket_tgt', 'ticket_st', 'access_token'] as const) {
      await removeValueFromAsyncStorage(key);
    }
    return true;
  } catch {
    return false;
  }
}
