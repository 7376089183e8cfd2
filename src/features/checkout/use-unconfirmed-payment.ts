import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { followSession } from '@/core/current-session';
import { type KeptNotice, keepNotice } from '@/session/unanswered-orders';
import { topInterruption, useBottomSheetStore } from '@/shell/bottom-sheet-store';
import { navigationRef } from '@/shell/navigation';
import type { PagoInfo } from '@/shell/payments/payment-context';
import { tellKept } from '@/shell/screen/order';
import { unconfirmedPayment } from './advice';

const SEEING_MS = 1000;

let last: Promise<KeptNotice> | undefined;

/** For the next start of the application. The notice takes the place of the one before, without a gap. */
export function keepUnconfirmed(pagoInfo: PagoInfo): Promise<KeptNotice> {
  const before = last;
  const keeping = keepNotice(unconfirmedPayment(pagoInfo));
  keeping.then(async () => (await before)?.forget());
  last = keeping;
  return keeping;
}

const isInFront = () =>
  AppState.currentState !== 'background' && AppState.currentState !== 'inactive';

/**
 * True once the member has had the result before him for a second, with the application in front and no
 * notice over it. A shorter look doesn't count: when he unlocks his phone, his session may be about to end.
 */
export function useIsSeen(isShown: boolean): boolean {
  const [isSeen, setIsSeen] = useState(false);
  useEffect(() => {
    if (!isShown || isSeen) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const look = () => {
      clearTimeout(timer);
      if (isInFront() && !topInterruption()) timer = setTimeout(() => setIsSeen(true), SEEING_MS);
    };
    const subscription = AppState.addEventListener('change', look);
    const stop = useBottomSheetStore.subscribe(look);
    look();
    return () => {
      clearTimeout(timer);
      subscription.remove();
      stop();
    };
  }, [isShown, isSeen]);
  return isSeen;
}

/**
 * Tells the member, if his session or the application ends while he doesn't know what has become of
 * his payment.
 */
export function useUnconfirmedPayment(pagoInfo: PagoInfo, isUnknown: boolean): void {
  useEffect(() => {
    if (!isUnknown) return;
    const goesOn = followSession();
    const keeping = keepUnconfirmed(pagoInfo);
    return () => {
      if (!goesOn()) keeping.then(tellKept);
      // When the application is closed, Android may end all its screens first: then the notice stays.
      else if (navigationRef.isReady()) keeping.then(({ forget }) => forget());
    };
  }, [isUnknown]);
}
