import { AppState, type AppStateStatus } from 'react-native';
import { builtInConstants } from '@/core/constants/catalogue';
import { EnvironmentConfig } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { lookAtClock } from '@/platform/inactivity-detector';
import { useAuthStore } from '@/session/auth-store';
import { topInterruption, useBottomSheetStore } from '@/shell/bottom-sheet-store';
import { LayoutActions } from '@/shell/layout-actions';
import { navigationRef } from '@/shell/navigation';
import { FinalInactivityModal, InactivityModalSession } from './inactivity-sheets';
import {
  COUNT_DOWN_SECONDS,
  isCountingDown,
  lookAtCountDown,
  startCountDown,
  stopCountDown,
} from './inactivity-store';
import { exitUserfromApp } from './logout';

const BACKGROUND_MARK = 'timeWhenBackground';
export const COUNT_DOWN_MS = COUNT_DOWN_SECONDS * 1000;

/** From the last touch to the end of the session. Ignores a remote value too short for the count-down. */
export function inactivityLimit(): number {
  const limit = Number(GlobalData.StringConstants.TIME_INACTIVITY);
  return limit > COUNT_DOWN_MS ? limit : builtInConstants.TIME_INACTIVITY;
}

function awayFor(): number | undefined {
  const mark = GlobalData.getItem(BACKGROUND_MARK);
  return typeof mark === 'number' ? Date.now() - mark : undefined;
}

function endSession(): void {
  GlobalData.removeItem(BACKGROUND_MARK);
  stopCountDown();
  exitUserfromApp();
  useBottomSheetStore.getState().interrupt('sessionEnded', <FinalInactivityModal />);
}

/** Keeps the session, unless its time ran out while the phone slept. */
function stay(): void {
  lookAtCountDown();
  stopCountDown();
}

export function warnAndCountDown(): void {
  const leave = () => {
    exitUserfromApp();
    stopCountDown();
  };
  const warning = <InactivityModalSession onStay={stay} onLeave={leave} />;
  startCountDown(endSession);
  useBottomSheetStore.getState().interrupt('idle', warning);
}

/** Whoever touches the application where he can't see the warning is using it. */
export function onTouch(): void {
  if (isCountingDown() && topInterruption() !== 'idle') stay();
}

/** For a session in which nothing was touched for the whole idle time. */
function warnOrEnd(): void {
  const { activeInactivity } = GlobalData.specialFeatures;
  const away = awayFor();
  LayoutActions.notifySideBar('left', false);
  LayoutActions.notifySideBar('right', false);
  if (away !== undefined && (!activeInactivity || away > inactivityLimit())) endSession();
  else if (EnvironmentConfig.AMBIENTE === 'PROD' || activeInactivity) warnAndCountDown();
  GlobalData.removeItem(BACKGROUND_MARK);
}

/** False: the member has touched nothing for the whole idle time. */
export function onAction(active: boolean): void {
  if (isCountingDown()) {
    lookAtCountDown();
    return;
  }
  if (
    active ||
    !navigationRef.isReady() ||
    navigationRef.currentRoute()?.name === 'MicrofrontPublic'
  )
    return;
  warnOrEnd();
}

/** Forgets a short absence. After any absence, catches up on what the sleeping timers have missed. */
function comeBack(): void {
  const away = awayFor() ?? 0;
  if (away <= inactivityLimit() - COUNT_DOWN_MS) GlobalData.removeItem(BACKGROUND_MARK);
  if (isCountingDown()) {
    lookAtCountDown();
    return;
  }
  lookAtClock();
  // The detector of new screens knows nothing of the time before.
  if (awayFor() !== undefined) warnOrEnd();
}

export function watchAbsence(): () => void {
  let last: AppStateStatus = AppState.currentState;
  // Android may have ended all screens since he left: then nobody has heard of his return.
  if (last === 'active') comeBack();
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'inactive' || state === 'background') {
      // An absence before the login says nothing about the session.
      if (useAuthStore.getState().userLoggin) GlobalData.setItem(BACKGROUND_MARK, Date.now());
    } else if (last !== 'active') comeBack();
    last = state;
  });
  return () => subscription.remove();
}
