import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { GlobalData } from '@/core/global-data';
import { removeValueFromAsyncStorage, setValueFromAsyncStorage } from '@/core/stored-values';
import type { CheckoutRouteParams, DatosPagadorPse, PagoInfo } from '@/services/payment-context';
import { LayoutActions } from '@/shell/layout-actions';
import { navigationRef, openRoute, resetStackAndNavigate } from '@/shell/navigation';
import { DataScreen } from '@/shell/screen/data-screen';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { withParams } from '@/shell/screen/with-params';
import { CheckoutTitle } from '../checkout-title';
import { flowOf, stepsOf } from '../flow';
import { minorNotice } from './minor-notice';
import { findPayer } from './payer-data';
import { PayerForm } from './payer-form';

const KEY = 'DatosPagadorPse';

/** Their detail screens come up as they were; the others are told what was chosen. */
const POPPED = ['ComprarReactivacion', 'DetalleDuplicadoCarne'];

async function open({ pagoInfo, datosPagadorPse }: CheckoutRouteParams): Promise<DatosPagadorPse> {
  if (datosPagadorPse) return datosPagadorPse;
  const { data, needsAdult } = await findPayer(pagoInfo);
  if (needsAdult) {
    const { MSG_COMPRA_DUPLICADO_CARNET, MSG_COMPRA_VALES } = GlobalData.StringConstants;
    const isCards = flowOf(pagoInfo) === 'infoDuplicado';
    LayoutActions.notifyModal(
      minorNotice(isCards ? MSG_COMPRA_DUPLICADO_CARNET : MSG_COMPRA_VALES),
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
    nombres: payer.nombres.trim(),
    apellidos: payer.apellidos.trim(),
    email: payer.email,
    telefono: payer.telefono,
  };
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
  const { pagoInfo, flux, tieneCategoria, tipoVale } = params;
  const payer = useScreenData({ load: () => open(params) });

  function back() {
    removeValueFromAsyncStorage(KEY).catch(() => {});
    const { onBack, onClose } = pagoInfo.navigationActions;
    if (navigationRef.routes().length === 1) resetStackAndNavigate(onClose);
    else if (flux === 'vales') openRoute('ComprarValesConfirmacion', { tipoVale });
    else if (POPPED.includes(onBack)) navigationRef.goBack();
    else openRoute(onBack, { pagoInfo });
  }

  async function proceed(entered: DatosPagadorPse) {
    await setValueFromAsyncStorage(KEY, entered);
    reportFirebaseEvent(FIREBASE_EVENTS.CONFIRM_DATA_BUYER_BUY_VALE, {
      description: 'Usuario hizo clic en el botón Continuar',
    });
    navigationRef.navigate('ConfirmacionPago', {
      pagoInfo: paidBy(pagoInfo, entered),
      tieneCategoria,
      flux,
      pse: true,
    });
  }

  return (
    <DataScreen
      from={payer}
      subHeader={
        <CheckoutTitle
          title={pagoInfo.datosAdicionales.title}
          steps={stepsOf(pagoInfo).payer}
          step={2}
        />
      }
      isButtom
      onPress={back}
    >
      {(found) => <PayerForm pagoInfo={pagoInfo} payer={found} onContinue={proceed} />}
    </DataScreen>
  );
}

export const DatosPagador = withParams<'DatosPagador'>('pagoInfo', 'InicioPago', Payer);
