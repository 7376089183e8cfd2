import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from '@/platform/web-view';
import type { CheckoutRouteParams } from '@/services/payment-context';
import { useAlertStore } from '@/shell/alert-store';
import { PAGE_COVER } from '@/shell/loading';
import { goToHome, reloadHoldingStack, saveStackNavigations } from '@/shell/navigation';
import { useCoupledScroll } from '@/shell/screen/coupled-scroll';
import { DataScreen } from '@/shell/screen/data-screen';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { withParams } from '@/shell/screen/with-params';
import { CheckoutTitle } from '../checkout-title';
import { originOf } from '../flow';
import { beginTransfer, forgetTransfer, isReturnAddress, returnedTransaction } from './transfer';

const STEPS = ['Resumen', 'Datos', 'Pago', 'Confirmacion'].map((label) => ({ label }));

/** Banks also call their own applications; the system opens those. */
const isWebAddress = (url: string) => /^(https?|about|data|blob):/i.test(url);

export type BankTransferParams = CheckoutRouteParams & { previous?: string };

/** The bank's own page, where the member makes the transfer. */
function BankTransfer(params: BankTransferParams) {
  const { pagoInfo, previous = '' } = params;
  const scroll = useCoupledScroll();
  const hasEnded = useRef(false);

  /** What the member has entered stands there again. */
  const backToConfirmation = () =>
    saveStackNavigations([
      { name: 'DatosPagador', params },
      { name: 'ConfirmacionPago', params },
    ]);

  const transfer = useScreenData({
    load: () => beginTransfer(pagoInfo),
    leave: backToConfirmation,
  });

  async function showResult(ticketID = transfer.data?.id, from = previous) {
    if (hasEnded.current) return;
    hasEnded.current = true;
    await forgetTransfer();
    // The result takes this screen's place: built anew, it would begin another transfer.
    reloadHoldingStack('DetallesTransaccion', {
      ticketID,
      pagoInfo,
      previous: from,
      titleScreenOrigin: pagoInfo.datosAdicionales.facturaSeleccionada
        ? 'factura'
        : originOf(pagoInfo),
    });
  }

  async function pageFailed() {
    await showResult(undefined, '');
    useAlertStore.getState().showAlert({
      title: 'No pudimos abrir la página de tu banco',
      message: 'Revisa el estado de tu pago antes de intentarlo de nuevo.',
      type: 'error',
    });
  }

  return (
    <DataScreen
      from={transfer}
      subHeader={<CheckoutTitle title={pagoInfo.datosAdicionales.title} steps={STEPS} step={3} />}
      isButtom
      onPress={goToHome}
      {...scroll.ofScreen}
    >
      {({ bankPage }) => (
        <WebView
          label="Página de tu banco"
          source={{ uri: bankPage }}
          style={[scroll.pageSize, styles.page]}
          loading={PAGE_COVER}
          keepsTo={isWebAddress}
          onAddressChange={(url) => {
            if (isReturnAddress(url)) showResult(returnedTransaction(url) || undefined);
          }}
          // A bank's page may work and still answer with an odd status.
          onFail={({ status }) => status === undefined && pageFailed()}
          phone={{ bounces: false, keyboardDisplayRequiresUserAction: false, ...scroll.ofPage }}
        />
      )}
    </DataScreen>
  );
}

export const PagoPse = withParams<'pagoPse'>('pagoInfo', 'InicioPago', BankTransfer);

const styles = StyleSheet.create({ page: { marginTop: 20 } });
