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
