import { useBottomSheetStore } from '@/core/bottom-sheet-store';
import { readAt, readNumber } from '@/core/read';
import { Text } from '@/kit/text/text';
import { LayoutActions } from '@/shell/layout-actions';
import { ModalFactories } from '@/shell/modal-factories';
import { marks } from '@/shell/notices/marks';
import { notificarInconsistencia } from './provider-feedback';
import type { PrestadorEspecialidad, PrestadorRecord } from './providers';
import { ReportBody } from './report-body';

export const showPlace = ({ nombre }: PrestadorEspecialidad) =>
  LayoutActions.notifyModal(
    {
      title: nombre,
      content: (
        <Text align="center" style={{ marginBottom: 30 }}>
          Encuentra en el mapa la ubicación
        </Text>
      ),
      textoBtn: 'Cerrar',
    },
    false,
  );

async function sendReport(provider: PrestadorRecord, wrong: readonly string[], ciudad?: string) {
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

/** Asks what is wrong about a provider, and tells those who can mend it. */
export function askForReport(provider: PrestadorRecord, city?: string): Promise<void> {
  const send = (wrong: readonly string[]) => sendReport(provider, wrong, city);
  return useBottomSheetStore.getState().openBottomSheet(<ReportBody onSend={send} />, false);
}
