/*
 * Draws the step in which the payer is confirmed or written anew. On load, `open` gives the form
 * either the payer that came in the route params or the one `findPayer` proposes, with a notice if
 * an adult has to pay. Going on remembers the entered data, puts it into a copy of the payment and
 * hands that copy to ConfirmacionPago. Going back drops the remembered data first.
 */
import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { GlobalData } from '@/core/global-data';
import { LayoutActions } from '@/shell/layout-actions';
import { navigationRef, resetStackAndNavigate } from '@/shell/navigation';
import {
  type CheckoutRouteParams,
  type DatosPagadorPse,
  kindOf,
  type PagoInfo,
} from '@/shell/payments/payment-context';
import { forgetChoice, rememberChoice } from '@/shell/payments/payment-entries';
import { PaymentTitle } from '@/shell/payments/payment-title';
import { DataScreen } from '@/shell/screen/data-screen';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { withParams } from '@/shell/screen/with-params';
import { minorNotice } from './minor-notice';
import { findPayer } from './payer-data';
import { PayerForm } from './payer-form';

async function open(
  { pagoInfo, datosPagadorPse }: CheckoutRouteParams,
  isSeen: () => boolean,
): Promise<DatosPagadorPse> {
  // A payer in the params wins: then neither the search nor the notice for minors runs.
  if (datosPagadorPse) return datosPagadorPse;
  const { data, needsAdult } = await findPayer(pagoInfo);
  if (needsAdult) {
    const { MSG_COMPRA_DUPLICADO_CARNET, MSG_COMPRA_VALES } = GlobalData.StringConstants;
    // Anything but cards gets the vouchers' text, so another kind of purchase that asks for an
    // adult needs a case here.
    const isCards = kindOf(pagoInfo) === 'cards';
    // Not awaited, so the form gets its data while the notice is up.
    LayoutActions.notifyModal(
      minorNotice(isCards ? MSG_COMPRA_DUPLICADO_CARNET : MSG_COMPRA_VALES),
      true,
      { isWanted: isSeen },
    );
  }
  return data;
}

/** The payment with the person of the form as its payer. */
function paidBy(pagoInfo: PagoInfo, payer: DatosPagadorPse): PagoInfo {
  const { requestBody } = pagoInfo;
  const pagador = {
    tipoDoc: payer.tipoDocumento,
    numDoc: payer.identificacion,
    nombres: payer.nombres,
    apellidos: payer.apellidos,
    email: payer.email,
    telefono: payer.telefono,
  };
  // Each level down to `pagador` is copied, so the payment in the route params stays as it was and
  // the other fields of the request go along unchanged.
  return {
    ...pagoInfo,
    requestBody: {
      ...requestBody,
      requestRecaudoConcepto: { ...requestBody.requestRecaudoConcepto, pagador },
    },
  };
}

/** Who pays: the member, or whoever has the bank account. */
function Payer(params: CheckoutRouteParams) {
  const { pagoInfo, flux } = params;
  const payer = useScreenData({ load: (_, isSeen) => open(params, isSeen) });

  function back() {
    forgetChoice('DatosPagadorPse');
    // The screen below holds what was chosen there.
    if (navigationRef.routes().length > 1) navigationRef.goBack();
    else resetStackAndNavigate(pagoInfo.navigationActions.onClose);
  }

  async function proceed(entered: DatosPagadorPse) {
    // The next screen opens only once this promise has resolved; a rejection would keep the member
    // on the form.
    await rememberChoice('DatosPagadorPse', entered);
    reportFirebaseEvent(FIREBASE_EVENTS.CONFIRM_DATA_BUYER_BUY_VALE, {
      description: 'Usuario hizo clic en el botón Continuar',
    });
    navigationRef.navigate('ConfirmacionPago', { pagoInfo: paidBy(pagoInfo, entered), flux });
  }

  return (
    <DataScreen
      from={payer}
      subHeader={<PaymentTitle of={kindOf(pagoInfo)} at="payer" />}
      isButtom
      onPress={back}
    >
      {(found) => <PayerForm pagoInfo={pagoInfo} payer={found} onContinue={proceed} />}
    </DataScreen>
  );
}

export const DatosPagador = withParams<'DatosPagador'>('pagoInfo', 'InicioPago', Payer);
