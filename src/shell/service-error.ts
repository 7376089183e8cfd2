import { LayoutActions } from './layout-actions';
import { ModalFactories } from './modal-factories';

/** Tells that a service failed. `leave` leads away from a screen that is nothing without it. */
export function showServiceError(leave?: () => void): void {
  LayoutActions.notifyModal(
    ModalFactories.errorService({ onPressClose: leave, leavesScreen: true }),
  );
}
