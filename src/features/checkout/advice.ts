import { factsOf, type PagoInfo } from '@/services/payment-context';

/** For a payment that may have been made: where the member can see whether it was. */
export function adviceBeforePayingAgain(pagoInfo: PagoInfo): string {
  const { fromPSE } = pagoInfo.navigationActions;
  const places = [
    factsOf(pagoInfo).showsIn,
    `los movimientos de tu ${fromPSE ? 'cuenta' : 'tarjeta'}`,
  ];
  return `Antes de pagar de nuevo, revisa ${places.filter(Boolean).join(' o ')}.`;
}
