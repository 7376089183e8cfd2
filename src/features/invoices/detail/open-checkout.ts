import { removeValueFromAsyncStorage, setValueFromAsyncStorage } from '@/core/stored-values';
import type { CheckoutRouteParams, MetodoPagoOption, PagoInfo } from '@/services/payment-context';
import { signedInPayer } from '@/session/payment-request';
import { navigationRef } from '@/shell/navigation';
import { isCard } from '@/shell/payments/payment-options';

/** After a payment the stored card becomes the preferred one. */
const KEY = 'idMetodoPago';

/** The payment by a card, in so many instalments. */
function byCard({ requestBody, ...rest }: PagoInfo, id: string, instalments: number): PagoInfo {
  const { requestRecaudoConcepto, valoresAdicionales = [] } = requestBody;
  return {
    ...rest,
    requestBody: {
      ...requestBody,
      requestRecaudoConcepto: { ...requestRecaudoConcepto, idMetodoPago: id, tipoMetodoPago: '1' },
      valoresAdicionales: [{ nombre: 'numCuotasTC', valor: instalments }, ...valoresAdicionales],
    },
    navigationActions: { ...rest.navigationActions, fromPSE: false },
  };
}

/** A card goes straight to the confirmation; a bank transfer asks first whose account it is. */
export async function openCheckout(
  pagoInfo: PagoInfo,
  method: MetodoPagoOption,
  instalments: number,
  more?: Partial<CheckoutRouteParams>,
): Promise<void> {
  const { requestBody } = pagoInfo;
  const pagador = await signedInPayer();
  const requestRecaudoConcepto = { ...requestBody.requestRecaudoConcepto, pagador };
  const paid = { ...pagoInfo, requestBody: { ...requestBody, requestRecaudoConcepto } };
  if (isCard(method)) {
    await setValueFromAsyncStorage(KEY, method.id);
    const params = { ...more, pagoInfo: byCard(paid, method.id, instalments) };
    navigationRef.navigate('ConfirmacionPago', params);
  } else {
    await removeValueFromAsyncStorage(KEY);
    navigationRef.navigate('DatosPagador', { pagoInfo: paid });
  }
}
