import { useEffect } from 'react';
import { followSession } from '@/core/current-session';
import type { PagoInfo } from '@/services/payment-context';
import { type KeptNotice, keepNotice } from '@/session/unanswered-orders';
import { navigationRef } from '@/shell/navigation';
import { tellKept } from '@/shell/screen/order';
import { unconfirmedPayment } from './advice';

let last: Promise<KeptNotice> | undefined;

/** For the next start of the application. The notice takes the place of the one before, without a gap. */
export function keepUnconfirmed(pagoInfo: PagoInfo): Promise<KeptNotice> {
  const before = last;
  const keeping = keepNotice(unconfirmedPayment(pagoInfo));
  keeping.then(async () => (await before)?.forget());
  last = keeping;
  return keeping;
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
