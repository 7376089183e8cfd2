import { GlobalData } from '@/core/global-data';
import { LayoutActions } from './layout-actions';

/** Tells that a service failed. `leave` leads away from a screen that is nothing without it. */
export function showServiceError(leave?: () => void): void {
  const { MSG_SERVICE_ERROR_TITLE, MSG_SERVICE_ERROR_BODY } = GlobalData.StringConstants;
  LayoutActions.notifyModal({
    titulo: MSG_SERVICE_ERROR_TITLE,
    cuerpo: MSG_SERVICE_ERROR_BODY,
    textoBtn: 'cerrar',
    onPressClose: leave,
    leavesScreen: true,
  });
}
