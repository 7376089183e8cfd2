import { useState } from 'react';
import type { MetodoPagoOption } from '@/services/payment-context';
import { goToPaymentez } from '../card-gate';
import { goTo } from '../navigation';
import { useScreenData } from '../screen/use-screen-data';
import { consultarOpcionesPago, PSE } from './payment-options';

/**
 * The member's ways to pay, and the one that he has chosen. It is also the data of a screen that is
 * nothing without them: `leave` is where closing the error alert leads.
 */
export function useConsultarListadoTarjetas(leave?: () => void) {
  const methods = useScreenData({ load: consultarOpcionesPago, leave });
  const [chosen, changePaymentMethod] = useState<MetodoPagoOption>();
  const metodosPagoList = methods.data ?? [];
  return {
    ...methods,
    metodosPagoList,
    paymentMethodSelected: chosen ?? metodosPagoList[0] ?? PSE,
    changePaymentMethod,
  };
}

/** The page where a new card is saved; the screen below is built anew afterwards. */
export const navigateToAgregarMetodoPago = (params?: object) =>
  goToPaymentez(() => goTo('AgregarMetodoPago', params));
