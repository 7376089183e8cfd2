import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Live } from '@/kit/live/live';
import { Text } from '@/kit/text/text';
import { WebView } from '@/platform/web-view';
import { useAlertStore } from '@/shell/alert-store';
import { PAGE_COVER } from '@/shell/loading';
import { goToHome, saveStackNavigations } from '@/shell/navigation';
import { ObserverConnection } from '@/shell/observer-connection';
import { type CheckoutRouteParams, kindOf } from '@/shell/payments/payment-context';
import { PaymentTitle } from '@/shell/payments/payment-title';
import { useCoupledScroll } from '@/shell/screen/coupled-scroll';
import { DataScreen } from '@/shell/screen/data-screen';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { withParams } from '@/shell/screen/with-params';
import { openTransferResult } from '../result/open-result';
import { useUnconfirmedPayment } from '../use-unconfirmed-payment';
import {
  beginTransfer,
  begunTransfer,
  isReturnAddress,
  payerName,
  returnedTransaction,
  type Transfer,
} from './transfer';

export type BankTransferParams = CheckoutRouteParams & { previous?: string };

/** Tells a member who has entered another payer meanwhile that the transfer keeps the first one. */
function OtherPayer({ name }: { name: string }) {
  const text = `Ya habías empezado esta transferencia; sigue a nombre de ${name}.`;
  return (
    <Live says={text} style={styles.notice}>
      <Text>{text}</Text>
    </Live>
  );
}

/** The bank's own page, where the member makes the transfer. */
function BankTransfer(params: BankTransferParams) {
  const { pagoInfo, previous = '' } = params;
  const scroll = useCoupledScroll();
  const hasEnded = useRef(false);
  const hasFailed = useRef(false);
  /** The transfer whose page has opened: from then on it may be paid. */
  const [opened, setOpened] = useState<Transfer>();
  useUnconfirmedPayment(pagoInfo, opened !== undefined);

  /** The page may tell the same end several times. */
  async function showResult(ticketID = opened?.id) {
    if (hasEnded.current) return;
    hasEnded.current = true;
    await openTransferResult(pagoInfo, { ticketID, previous });
  }

  /** The confirmation still has what the member entered, and goes on with the transfer that he has begun. */
  const backToConfirmation = () =>
    saveStackNavigations([
      { name: 'DatosPagador', params },
      { name: 'ConfirmacionPago', params },
    ]);

  function giveUpPage() {
    backToConfirmation();
    useAlertStore.getState().showAlert({
      title: 'No pudimos abrir la página de tu banco',
      message: 'Toca Pagar para abrirla de nuevo. No se hará un segundo cobro.',
      type: 'error',
    });
  }

  const transfer = useScreenData({
    load: async (_, isSeen) => {
      const isGivenUp = hasFailed.current;
      hasFailed.current = false;
      if (isGivenUp && (await ObserverConnection.isLost())) throw new Error('No hay conexión');
      // Once the page has opened, the member may have paid there: a second transfer might charge him twice.
      const begun = opened ? await begunTransfer(pagoInfo) : await beginTransfer(pagoInfo);
      const goesOn = begun && !begun.isPaid;
      if (goesOn && !isGivenUp) setOpened(begun);
      else if (isSeen()) await (goesOn ? giveUpPage() : showResult(begun?.id));
      return begun;
    },
    leave: backToConfirmation,
  });

  function pageFailed(url: string) {
    // The return address only hands the member back: it may fail to load.
    if (isReturnAddress(url)) return showResult(returnedTransaction(url));
    if (hasFailed.current) return;
    // Without a connection the page isn't given up: it opens again as soon as there is one.
    hasFailed.current = ObserverConnection.check();
    transfer.refetch();
  }

  return (
    <DataScreen
      from={transfer}
      subHeader={<PaymentTitle of={kindOf(pagoInfo)} at="bank" />}
      isButtom
      onPress={goToHome}
      {...scroll.ofScreen}
    >
      {({ bankPage, payer }) => (
        <>
          {payer !== payerName(pagoInfo) && <OtherPayer name={payer} />}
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
        </>
      )}
    </DataScreen>
  );
}

export const PagoPse = withParams<'pagoPse'>('pagoInfo', 'InicioPago', BankTransfer);

const styles = StyleSheet.create({
  notice: { marginHorizontal: 20, marginTop: 20 },
  page: { marginTop: 20 },
});
