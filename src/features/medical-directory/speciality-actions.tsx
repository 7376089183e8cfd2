import { readAt, readNumber } from '@/core/read';
import { Text } from '@/kit/text/text';
import { LayoutActions } from '@/shell/layout-actions';
import { ModalFactories } from '@/shell/modal-factories';
import type { PropsModal } from '@/shell/notice-types';
import { marks } from '@/shell/notices/marks';
import { notificarInconsistencia } from './provider-feedback';
import type { PrestadorEspecialidad, PrestadorRecord } from './providers';

export const placeNotice = ({ nombre }: PrestadorEspecialidad): PropsModal => ({
  title: nombre,
  content: (
    <Text align="center" style={{ marginBottom: 30 }}>
      Encuentra en el mapa la ubicación
    </Text>
  ),
  textoBtn: 'Cerrar',
});

/** Tells those who can mend it what is wrong about a provider. */
export async function sendReport(
  provider: PrestadorRecord,
  wrong: readonly string[],
  ciudad?: string,
): Promise<void> {
  const { dataBody } = await notificarInconsistencia({
    idPrestador: provider.nombrePrestador,
    inconsistencia: wrong.join('|'),
    ciudad,
    especialidad: provider.nombreEspecialidad,
  });
  if (readNumber(readAt(dataBody, 'codigoRespuesta')) !== 0)
    throw new Error('The report was not accepted');
  const notice = ModalFactories.reportSentSuccessfully();
  await LayoutActions.notifyModal({ ...notice, icon: marks.success, textoBtn: 'Aceptar' }, false);
}
