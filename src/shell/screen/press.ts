import type { NativeSyntheticEvent } from 'react-native';
import { topInterruption, useBottomSheetStore } from '@/core/bottom-sheet-store';
import { keys } from '../container/screen-states';
import { LayoutActions } from '../layout-actions';
import { isWorking, withLoader } from '../loader';
import { ObserverConnection } from '../observer-connection';
import { showServiceError } from '../service-error';
import { Refusal } from './access';

type Work = () => unknown;

async function tellFailure(error: unknown, leave?: () => void): Promise<void> {
  if (!(error instanceof Refusal)) await showServiceError(leave);
  else if (typeof error.shows !== 'string') await LayoutActions.notifyModal(error.shows);
  else {
    const { title, body } = keys[error.shows]();
    const notice = { title, content: body, textoBtn: 'Cerrar', showCall: true };
    await LayoutActions.notifyModal(notice);
  }
}

/**
 * The loader covers the screens until the work has ended, however it ends. A refusal shows its
 * notice, any other failure the error alert, whose closing leads to `leave`.
 */
export async function run(work: Work, leave?: () => void): Promise<void> {
  if (!ObserverConnection.check()) return;
  await withLoader(async () => {
    try {
      await work();
    } catch (error) {
      await tellFailure(error, leave);
    }
  });
}

/** Where a press is being worked off: on the screens, or on one sheet. */
const busy = new Set<unknown>();
const SCREENS = 'screens';

/**
 * What a button gets, and a field for its keyboard's sending key. Further presses there do nothing
 * until the work of the last one has ended. Work that sets off other work calls it by its own name:
 * without an event this doesn't compile.
 */
export function press(work: Work, leave?: () => void) {
  return async (_event: NativeSyntheticEvent<unknown>): Promise<void> => {
    const place = topInterruption() ?? useBottomSheetStore.getState().content ?? SCREENS;
    if (busy.has(place) || (place === SCREENS && isWorking())) return;
    busy.add(place);
    try {
      await run(work, leave);
    } finally {
      busy.delete(place);
    }
  };
}
