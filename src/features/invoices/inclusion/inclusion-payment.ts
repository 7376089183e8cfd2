/*
 * Turns the data of an inclusion into the order for the checkout, under the concept for
 * inclusions.
 */
import { collectionHeader } from '@/session/payer-and-header';
import type { Order } from '@/shell/payments/checkout-entry';
import type { PaymentData } from '@/shell/payments/payment-context';

const INCLUSION_CONCEPT = 5;

export function inclusionOrder(datosAdicionales: PaymentData['inclusion']): Order<'inclusion'> {
  // valor goes on unconverted as ivaTotal, and the request's number as numSolicitud.
  const { solicitud, valor } = datosAdicionales.infoInclusion;
  return {
    requestCabecera: collectionHeader(INCLUSION_CONCEPT),
    request: { ivaTotal: valor, cantidad: 1, ivaValor: 0 },
    valoresAdicionales: [{ nombre: 'numSolicitud', valor: solicitud }],
    datosAdicionales,
  };
}
