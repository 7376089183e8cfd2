import { keys } from '../container/screen-states';
import { LayoutActions } from '../layout-actions';
import { useLayoutStatus } from '../layout-status';
import { ObserverConnection } from '../observer-connection';
import { showServiceError } from '../service-error';
import { Refusal } from './access';

/**
 * What a press sets off: the loader covers the screen until it has ended, however it ends. A
 * refusal shows its notice, any other failure the error alert, whose closing leads to `leave`.
 */
export async function runTask(task: () => Promise<unknown>, leave?: () => void): Promise<void> {
  // A second press may come before the loader has covered the button.
  if (useLayoutStatus.getState().loader || !ObserverConnection.check()) return;
  LayoutActions.notifyLoader(true);
  try {
    await task();
  } catch (error) {
    if (!(error instanceof Refusal)) showServiceError(leave);
    else if (typeof error.shows !== 'string') LayoutActions.notifyModal(error.shows);
    else {
      const { title, body } = keys[error.shows]();
      LayoutActions.notifyModal({ title, content: body, textoBtn: 'Cerrar', showCall: true });
    }
  } finally {
    LayoutActions.notifyLoader(false);
  }
}
