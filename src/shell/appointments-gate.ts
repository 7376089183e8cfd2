import { GlobalData } from '@/core/global-data';
import { LayoutActions } from './layout-actions';
import { ModalFactories } from './modal-factories';

/** On the way to the appointments: the remote flags name the screen, or close the way for a time. */
export function goToAppointments(open: (route: 'Citas' | 'CitasOld') => void): void {
  const { MOSTRAR_OPCION_CITAS, MOSTRAR_OPCION_CITAS_NUEVO } = GlobalData.StringConstants;
  if (MOSTRAR_OPCION_CITAS === 'true') {
    open(MOSTRAR_OPCION_CITAS_NUEVO === 'true' ? 'Citas' : 'CitasOld');
  } else LayoutActions.notifyModal(ModalFactories.disabledByContingencyCitas);
}
