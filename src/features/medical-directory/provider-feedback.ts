import { EnvironmentConfig } from '@/core/environment';
import { GlobalData, type TextConstant } from '@/core/global-data';
import { readRecord } from '@/core/read';
import { checkedService } from '@/services/call-service';

/* What a member can say about a doctor or an institution of the medical directory. */

const send = (base: TextConstant, path: TextConstant, body: object, failure: string) => {
  const { StringConstants: constants } = GlobalData;
  const url = EnvironmentConfig.PREPRODUCCION_URL_BRIMORA + constants[base] + constants[path];
  return checkedService({ url, method: 'POST', body }, failure);
};

const DIRECTORY = 'URL_BASE_SERVICE_DIRECTORIO';

interface Member {
  /** Document type and number. */
  tipoIdUsuario: string;
  numIdUsuario: string | number;
}

export async function calificarPrestador(
  body: Member & { idPrestador: string; calificacion: number },
) {
  const path = 'URL_SERVICE_CALIFICAR_PRESTADOR';
  const { dataBody } = await send(DIRECTORY, path, body, 'Status code incorrect');
  return { ...readRecord(dataBody), prestadorId: body.idPrestador };
}

export async function agregarPrestadorFavorito(
  body: Member & { tipoIdPrestador: string; numIdPrestador: string; favorito: 0 | 1 },
) {
  const path = 'URL_SERVICE_AGREGAR_PRESTOADOR_FAVORITO';
  const { dataBody } = await send(DIRECTORY, path, body, 'Status code incorrect');
  return { ...readRecord(dataBody), prestadorId: body.numIdPrestador };
}

export const notificarInconsistencia = (body: {
  /** Beware of the name: the service wants the provider's name here. */
  idPrestador: string;
  /** What is wrong, with "|" between: "Telefono", "Direccion", "Servicio". */
  inconsistencia: string;
  ciudad?: string;
  especialidad?: string;
}) => send(DIRECTORY, 'URL_SERVICE_NOTIFICAR_INCONSISTENCIA', body, 'Invalid response status');

export async function notificacionElectronica(body: object) {
  const base = 'URL_BASE_SERVICE_TRANSVERSALES';
  const path = 'URL_SERVICE_NOTIFICACION_ELECTRONICA';
  return (await send(base, path, body, 'Invalid status code')).dataBody;
}
