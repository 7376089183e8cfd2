import { useSyncExternalStore } from 'react';
import { useOpenWindows } from '@/platform/window-turn';
import { alertLayer, useAlertStore } from './alert-store';
import { useBottomSheetStore } from './bottom-sheet-store';
import { isMenuOpen, useLayoutStatus } from './layout-status';
import { useVerifyContract } from './reminders/verify-contract';

const STORES = [
  useAlertStore,
  useBottomSheetStore,
  useLayoutStatus,
  useVerifyContract,
  useOpenWindows,
];

/**
 * An alert, a sheet, what interrupts it, a menu, the reminder after a login or another window lies over the
 * screens.
 */
export const areScreensCovered = () =>
  useAlertStore.getState().show ||
  alertLayer(useBottomSheetStore.getState()) !== 'screens' ||
  isMenuOpen(useLayoutStatus.getState()) ||
  useVerifyContract.getState().visible ||
  useOpenWindows.getState().all > 0;

/** Also calls when something else about them has changed. Returns what ends the calls. */
function followCovering(look: () => void): () => void {
  const stops = STORES.map(({ subscribe }) => subscribe(look));
  return () => {
    for (const stop of stops) stop();
  };
}

export const useScreensCovered = () => useSyncExternalStore(followCovering, areScreensCovered);

/** Does the work whenever nothing has covered the screens for that time. Returns what ends this. */
export function whenUncovered(forMs: number, work: () => void): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const look = () => {
    clearTimeout(timer);
    if (!areScreensCovered()) timer = setTimeout(work, forMs);
  };
  const stop = followCovering(look);
  look();
  return () => {
    clearTimeout(timer);
    stop();
  };
}

/** A menu may lead elsewhere a moment after it has closed. */
const LEAVING_MS = 300;

/** Ends once the member is back at the screens, and stays there. */
export const untilUncovered = () =>
  new Promise<void>((resolve) => {
    const stop = whenUncovered(LEAVING_MS, () => {
      stop();
      resolve();
    });
  });
