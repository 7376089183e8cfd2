import { useBottomSheetStore } from '@/core/bottom-sheet-store';
import { notificarInconsistencia } from '@/services/providers';
import { LayoutActions } from '@/shell/layout-actions';
import { ModalFactories } from '@/shell/modal-factories';
import { marks } from '@/shell/notices/marks';
import { ObserverConnection } from '@/shell/observer-connection';
import { runTask } from '@/shell/screen/run-task';
import type { PrestadorEspecialidad, PrestadorRecord } from './providers';
import { ReportBody } from './report-body';

export function showPlace({ nombre }: PrestadorEspecialidad): void {
  if (!ObserverConnection.check()) return;
  const content = 'Encuentra en el mapa la ubicación';
  LayoutActions.notifyModal({ title: nombre, content, textoBtn: 'Cerrar' }, false);
}

const sendReport = (provider: PrestadorRecord, wrong: readonly string[], ciudad?: string) =>
  runTask(async () => {
    const { dataBody } = await notificarInconsistencia({
      idPrestador: provider.nombrePrestador,
      inconsistencia: wrong.join('|'),
      ciudad,
      especialidad: provider.nombreEspecialidad,
    });
    if (String(dataBody.codigoRespuesta) !== '0') throw new Error('The report was not accepted');
    const notice = ModalFactories.reportSentSuccessfully();
    LayoutActions.notifyModal({ ...notice, icon: marks.success, textoBtn: 'Aceptar' }, false);
  });

/** Asks what is wrong about a provider, and tells those who can mend it. */
export function askForReport(provider: PrestadorRecord, city?: string): void {
  if (!ObserverConnection.check()) return;
  const send = (wrong: readonly string[]) => sendReport(provider, wrong, city);
  useBottomSheetStore.getState().openBottomSheet(<ReportBody onSend={send} />, false);
}
