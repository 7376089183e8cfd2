import { GlobalData, type TextConstant } from '@/core/global-data';
import { obtenerIpEnSesion } from './ip-address';
import { obtenerFecha } from './request-date';
import type { Headers } from './request-types';
import { getToken } from './tokens';

/** "ip" and "date" are found out for each request, a constant is read for each. The rest is sent as it is. */
type HeaderValue = 'ip' | 'date' | TextConstant | '1' | '01' | 'usuarioApp' | 'rezado';
type HeaderValues = Record<string, HeaderValue>;

const STANDARD: HeaderValues = {
  tipoConsulta: 'HEADER_TIPO_CONSULTA',
  idUsuario: 'HEADER_ID_USUARIO',
  ipAddress: 'ip',
  fechaPeticion: 'date',
  codigoSistema: 'HEADER_CODIGO_SISTEMA',
};

/** Each group of services reads the same few values under header names of its own, misspellings included. */
const HEADER_SETS = {
  standard: STANDARD,
  /** Without a Content-Type. */
  untyped: STANDARD,
  personChange: {
    tipoConsulta: '1',
    idUsuario: 'usuarioApp',
    ipPeticion: 'ip',
    fechaPeticion: 'date',
    codigoSistema: '01',
  },
  letters: {
    tipoConsulta: 'HEADER_TIPO_CONSULTA',
    idUsuario: 'HEADER_ID_USUARIO',
    ipPeticion: 'ip',
    fechaPeticion: 'date',
    codigoSistema: 'HEADER_CODIGO_SISTEMA',
  },
  portal: { tipoUsuario: 'usuarioApp', ipAddress: 'ip', fechaPeticion: 'date' },
  portalWithSystem: {
    tipoUsuario: 'usuarioApp',
    ipAddress: 'ip',
    fechaPeticion: 'date',
    codigoSistema: 'HEADER_CODIGO_SISTEMA',
  },
  member: {
    tipoConsulta: '1',
    idUsuario: 'rezado',
    ipPeticion: 'ip',
    fechaPeticion: 'date',
    codigoSistema: '01',
  },
  addressed: { ipAddress: 'ip' },
  dated: { ipAddress: 'ip', fechaPeticion: 'date' },
  none: {},
} satisfies Record<string, HeaderValues>;

/**
 * "bare" sends nothing of ours: for outside parties with credentials of their own. "bearer" sends
 * the token alone.
 */
export type HeaderSet = keyof typeof HEADER_SETS | 'bare' | 'bearer';

/** Whether the member's token goes along. Only then does a refusal say anything about it. */
export const hasMemberToken = (set: HeaderSet, extra: Headers = {}) =>
  set !== 'bare' && extra.Authorization === undefined;

/** The headers of one request, with fresh values: a repeat after a 401 needs them anew. */
export async function serviceHeaders(set: HeaderSet, extra: Headers = {}): Promise<Headers> {
  if (set === 'bare') return extra;
  // A call with credentials of its own must work even when no token can be had.
  const Authorization = extra.Authorization ?? (await getToken());
  if (set === 'bearer') return { Authorization, ...extra };
  const ip = await obtenerIpEnSesion();
  const found: Record<string, unknown> = {
    ...GlobalData.StringConstants,
    ip,
    date: obtenerFecha(),
  };
  const entries = Object.entries(HEADER_SETS[set]).map(([name, value]) => [
    name,
    String(found[value] ?? value),
  ]);
  const { HEADER_CONTENT_TYPE_APPLICATION_JSON: json } = GlobalData.StringConstants;
  return {
    Authorization,
    ...(set !== 'untyped' && { 'Content-Type': json }),
    ...Object.fromEntries(entries),
    ...extra,
  };
}
