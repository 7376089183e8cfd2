import type { NativeSyntheticEvent } from 'react-native';
import { followMember, followSession, untilSessionEnds } from '@/core/current-session';
import { Unanswered } from '@/services/call-service';
import { type AlertRequest, useAlertStore } from '../alert-store';
import { topInterruption, useBottomSheetStore } from '../bottom-sheet-store';
import { keys } from '../container/screen-states';
import { LayoutActions } from '../layout-actions';
import { isWorking, withLoader } from '../loader';
import type { PropsModal } from '../notice-types';
import { ObserverConnection } from '../observer-connection';
import { showServiceError } from '../service-error';
import { Refusal } from './access';
import { LostOrder, tellLostOrder, tellUntraced } from './order';
import { untilSheetShows } from './use-screen-sheets';

type Work = () => unknown;

/** A failure with an alert of its own, in place of the general one. */
export class Failure extends Error {
  constructor(readonly alert: AlertRequest) {
    super(alert.title);
  }
}

function refusalNotice({ shows }: Refusal): PropsModal {
  if (typeof shows !== 'string') return shows;
  const { title, body } = keys[shows]();
  return { title, content: body, textoBtn: 'Cerrar', showCall: true };
}

async function tellFailure(error: unknown, leave?: () => void): Promise<void> {
  if (error instanceof Failure) useAlertStore.getState().showAlert(error.alert);
  else if (error instanceof Refusal) await LayoutActions.notifyModal(refusalNotice(error));
  else if (error instanceof LostOrder) await tellLostOrder(error);
  else if (error instanceof Unanswered) await tellUntraced(leave);
  else await showServiceError(leave);
}

/** The order may have been carried out, so the member is told even after his session. */
const isAboutOrder = (error: unknown) => error instanceof Failure || error instanceof Unanswered;

/**
 * The loader covers the screens until the work has ended, however it ends. A refusal shows its
 * notice, any other failure the error alert, whose closing leads to `leave`. The next member neither
 * waits for work of the last one nor hears of it.
 */
export async function run(work: Work, leave?: () => void): Promise<void> {
  if (!ObserverConnection.check()) return;
  const isSameMember = followMember();
  const goesOn = followSession();
  const leaveScreen = leave && (() => goesOn() && leave());
  const end = async () => {
    try {
      await work();
      // Before that, a further press would ask for the sheet anew, and the member wait for longer.
      await untilSheetShows();
    } catch (error) {
      const isOwed = goesOn() || isAboutOrder(error);
      if (isOwed && (await isSameMember())) await tellFailure(error, leaveScreen);
    }
  };
  await withLoader(() => untilSessionEnds(end()));
}

/** Where a press is being worked off: on the screens, or on one sheet. */
const busy = new Set<unknown>();
const SCREENS = 'screens';

/**
 * What a button gets, and a field for its keyboard's sending key. Further presses there do nothing
 * until the work of the last one has ended. Work that starts other work calls it directly: a
 * handler from here would ignore the call, and doesn't compile without an event.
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
