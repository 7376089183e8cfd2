/*
 * Posts the caller's body to the medical results service and passes on only the `Ordenes` part of
 * the answer, unchecked, hence the unknown type.
 */
import { EnvironmentConfig } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { readAt } from '@/core/read';
import { readService } from './call-service';

/** The member's laboratory orders; nothing when he has none. */
export async function obtenerExamenes(body: object): Promise<unknown> {
  const url =
    EnvironmentConfig.PREPRODUCCION_URL_BRIMORA + GlobalData.StringConstants.GET_RESULTADOS_MEDICOS;
  const answer = await readService(
    { url, method: 'POST', body },
    ({ status }) => `invalid status code: ${status}`,
  );
  return readAt(answer, 'Ordenes');
}
