import { afterErrorAlert } from './alert-store';
import { LayoutActions } from './layout-actions';
import { ModalFactories } from './modal-factories';
import { ObserverConnection } from './observer-connection';

/**
 * Tells that a service failed. `leave` leads away from a screen that is nothing without it. When the
 * line was cut the member reads that alone, and stays.
 */
export async function showServiceError(leave?: () => void): Promise<void> {
  if (await ObserverConnection.isLost()) return;
  LayoutActions.notifyModal(
    ModalFactories.errorService({ onPressClose: leave, leavesScreen: true }),
  );
}

/**
 * For what nobody can do without: it is tried again once the member has closed the alert or, when the
 * line was cut, once it is back.
 */
export async function tryAgain(work: () => void): Promise<void> {
  if (!(await ObserverConnection.goOnWithLine(work))) afterErrorAlert(work);
}
