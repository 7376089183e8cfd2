import { useSyncExternalStore } from 'react';
import { alertLayer, useAlertStore } from './alert-store';
import { useBottomSheetStore } from './bottom-sheet-store';
import { isMenuOpen, useLayoutStatus } from './layout-status';
import { useVerifyContract } from './reminders/verify-contract';

const STORES = [useAlertStore, useBottomSheetStore, useLayoutStatus, useVerifyContract];

/** An alert, a sheet, what interrupts it, a menu or the reminder after a login lies over the screens. */
export const areScreensCovered = () =>
  useAlertStore.getState().show ||
  alertLayer(useBottomSheetStore.getState()) !== 'screens' ||
  isMenuOpen(useLayoutStatus.getState()) ||
  useVerifyContract.getState().visible;

/** Also calls when something else about them has changed. Returns what ends the calls. */
export function followCovering(look: () => void): () => void {
  const stops = STORES.map(({ subscribe }) => subscribe(look));
  return () => {
    for (const stop of stops) stop();
  };
}

export const useScreensCovered = () => useSyncExternalStore(followCovering, areScreensCovered);
