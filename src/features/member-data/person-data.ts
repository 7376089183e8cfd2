import { EnvironmentConfig } from '@/core/environment';
import { addressConstant, GlobalData } from '@/core/global-data';
import { getValueFromAsyncStorage } from '@/core/stored-values';
import { type AddressPart, getFullParams, pathValue } from '@/services/address';
import { checkedService, invalidStatus, readService } from '@/services/call-service';
import type { CoverPerson } from '@/session/cover-person';
import {
  type ContactUpdateValues,
  type DataChanges,
  novedadRequest,
  personUpdateRequest,
} from './person-changes';

type PathValues = Record<string, AddressPart>;

const { PREPRODUCCION_URL_BRIMORA, PREPRODUCCION_URL_LIFERAY, PRODUCCION_URL_BRIMORA } =
  EnvironmentConfig;
const constants = () => GlobalData.StringConstants;

/** Why members delete their accounts: `dataBody` › `ListaMotivosEliminacionCuentaAPP`. */
export const serviceListaMotivos = async () =>
  checkedService({
    url: PREPRODUCCION_URL_LIFERAY + constants().URL_LISTA_MOTIVOS,
    headers: 'portal',
  });

export const deleteUser = async (account: {
  channel: 1;
  documentNumber: string;
  documentType: string;
}) =>
  readService(
    {
      url: PREPRODUCCION_URL_LIFERAY + constants().URL_DELETE_USER,
      method: 'POST',
      headers: 'bearer',
      body: account,
      isOrder: true,
      outlivesSession: true,
    },
    invalidStatus,
  );

/** A person's change requests: `listaNovedades`. */
export const historicoUsuario = async (values: PathValues) =>
  readService({
    url: PREPRODUCCION_URL_BRIMORA + constants().URL_SERVICE_CONSULTAR_NOVEDADES,
    tail: getFullParams(constants().PARAMETROS_NOVEDADES, values),
  });

/** What one change request changes: `ListaCambios`. */
export const historicoDetallesUsuario = async (values: { codnovedad: string | number }) =>
  readService(
    {
      url: PREPRODUCCION_URL_BRIMORA + constants().URL_SERVICE_CONSULTAR_NOVEDADES,
      tail: getFullParams(constants().PARAMETROS_DETALLE_NOVEDADES, values),
    },
    'Invalid response status code',
  );

export async function getHistoricoUsuario() {
  const code = await getValueFromAsyncStorage<string>('user_codigo');
  const [path, rest] = constants().URL_HISTORICO_USUARIO.split('{codigoUser}');
  return readService({
    url: PRODUCCION_URL_BRIMORA + path,
    tail: pathValue(code) + rest,
    headers: 'personChange',
  });
}

/** Asks for a change of the basic data; the request's number comes as `codigoNovedad`. */
export const CrearNovedad = async (person: CoverPerson, changes: DataChanges) =>
  readService({
    url: PRODUCCION_URL_BRIMORA + addressConstant('URL_CREAR_NOVEDAD'),
    method: 'POST',
    headers: 'personChange',
    extraHeaders: { Accept: 'application/json' },
    body: novedadRequest(person, changes),
    isOrder: true,
  });

/** A refusal comes as a success, too: see `errorDetalle` and `datosSalida`. */
export const ActualizarDatosPersonales = async (person: CoverPerson, values: ContactUpdateValues) =>
  readService({
    url: PRODUCCION_URL_BRIMORA + addressConstant('URL_ACTUALIZAR_DATOS_PERSONALES'),
    method: 'PUT',
    headers: 'personChange',
    body: personUpdateRequest(person, values),
  });
