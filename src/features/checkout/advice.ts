import type { OrderNotice } from '@/session/unanswered-orders';
import { factsOf, type PagoInfo } from '@/shell/payments/payment-context';

/** For a payment that may have been made: where the member can see whether it was. */
export function adviceBeforePayingAgain(pagoInfo: PagoInfo): string {
  const { fromPSE } = pagoInfo.navigationActions;
  const places = [
    factsOf(pagoInfo).showsIn,
    `los movimientos de tu ${fromPSE ? 'cuenta' : 'tarjeta'}`,
  ];
  return `Antes de pagar de nuevo, revisa ${places.filter(Boolean).join(' o ')}.`;
}

/** For a payment whose result is unknown. */
export const unconfirmedPayment = (pagoInfo: PagoInfo): OrderNotice => ({
  title: 'No pudimos confirmar tu pago',
  text: `Es posible que se haya realizado. ${adviceBeforePayingAgain(pagoInfo)}`,
});
