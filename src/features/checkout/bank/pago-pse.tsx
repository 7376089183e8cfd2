import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from '@/platform/web-view';
import { type CheckoutRouteParams, kindOf } from '@/services/payment-context';
import { useAlertStore } from '@/shell/alert-store';
import { PAGE_COVER } from '@/shell/loading';
import { goToHome, saveStackNavigations } from '@/shell/navigation';
import { ObserverConnection } from '@/shell/observer-connection';
import { PaymentTitle } from '@/shell/payments/payment-title';
import { useCoupledScroll } from '@/shell/screen/coupled-scroll';
import { DataScreen } from '@/shell/screen/data-screen';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { withParams } from '@/shell/screen/with-params';
import { openTransferResult } from '../result/open-result';
import { beginTransfer, isReturnAddress, returnedTransaction } from './transfer';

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

  async function showResult(ticketID = transfer.data?.id, from = previous) {
    if (hasEnded.current) return;
    hasEnded.current = true;
    await openTransferResult(pagoInfo, { ticketID, previous: from });
  }

  const transfer = useScreenData({
    load: async () => {
      const begun = await beginTransfer(pagoInfo);
      if (begun.isPaid) await showResult(begun.id);
      return begun;
    },
    leave: backToConfirmation,
  });

  async function pageFailed(url: string) {
    // The page that hands the member back has nothing to show him.
    if (hasEnded.current || isReturnAddress(url)) return showResult(returnedTransaction(url));
    // It opens again with the connection.
    if (await ObserverConnection.isLost()) return transfer.refetch();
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
      subHeader={<PaymentTitle of={kindOf(pagoInfo)} at="bank" />}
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
          opensApplications
          onAddressChange={(url) => {
            if (isReturnAddress(url)) showResult(returnedTransaction(url));
          }}
          // A bank's page may work and still answer with an odd status.
          onFail={({ url, status }) => status === undefined && pageFailed(url)}
          phone={{ bounces: false, keyboardDisplayRequiresUserAction: false, ...scroll.ofPage }}
        />
      )}
    </DataScreen>
  );
}

export const PagoPse = withParams<'pagoPse'>('pagoInfo', 'InicioPago', BankTransfer);

const styles = StyleSheet.create({ page: { marginTop: 20 } });
