import { useEffect } from 'react';
import { followSession } from '@/core/current-session';
import type { PagoInfo } from '@/services/payment-context';
import { useAlertStore } from '@/shell/alert-store';
import { unconfirmedPayment } from './advice';

/** Tells the member, if his session ends while he doesn't know what has become of his payment. */
export function useUnconfirmedPayment(pagoInfo: PagoInfo, isUnknown: boolean): void {
  useEffect(() => {
    if (!isUnknown) return;
    const goesOn = followSession();
    return () => {
      if (!goesOn()) useAlertStore.getState().showAlert(unconfirmedPayment(pagoInfo));
    };
  }, [isUnknown]);
}
