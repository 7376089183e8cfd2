import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { Live } from '@/kit/live/live';
import { Text } from '@/kit/text/text';
import { WebView } from '@/platform/web-view';
import { type CheckoutRouteParams, kindOf } from '@/services/payment-context';
import { PAGE_COVER } from '@/shell/loading';
import { goToHome, saveStackNavigations } from '@/shell/navigation';
import { ObserverConnection } from '@/shell/observer-connection';
import { PaymentTitle } from '@/shell/payments/payment-title';
import { useCoupledScroll } from '@/shell/screen/coupled-scroll';
import { DataScreen } from '@/shell/screen/data-screen';
import { Failure, run } from '@/shell/screen/press';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { withParams } from '@/shell/screen/with-params';
import { openTransferResult } from '../result/open-result';
import {
  beginTransfer,
  begunTransfer,
  isReturnAddress,
  payerName,
  returnedTransaction,
} from './transfer';

export type BankTransferParams = CheckoutRouteParams & { previous?: string };

/** The member has written somebody else since he began the transfer, which goes on as it was. */
function OtherPayer({ name }: { name: string }) {
  const text = `Esta transferencia ya estaba empezada y sigue a nombre de ${name}.`;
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

  /** The page may tell the same end several times. */
  async function end(work: () => unknown) {
    if (hasEnded.current) return;
    hasEnded.current = true;
    await work();
  }

  const openResult = (ticketID = transfer.data?.id) =>
    openTransferResult(pagoInfo, { ticketID, previous });
  const showResult = (ticketID?: string) => end(() => openResult(ticketID));

  /** What the member has entered stands there again, and so does the transfer that he has begun. */
  const backToConfirmation = () =>
    saveStackNavigations([
      { name: 'DatosPagador', params },
      { name: 'ConfirmacionPago', params },
    ]);

  const transfer = useScreenData({
    load: async () => {
      const begun = await beginTransfer(pagoInfo);
      if (begun.isPaid) await showResult(begun.id);
      return begun;
    },
    leave: backToConfirmation,
  });

  /** The page that has failed may be the bank's first one or its last. */
  async function askForResult() {
    const begun = await begunTransfer(pagoInfo);
    if (!begun || begun.isPaid) return openResult();
    backToConfirmation();
    throw new Failure({
      title: 'No pudimos abrir la página de tu banco',
      message: 'Toca Pagar para abrirla de nuevo. No se hará un segundo cobro.',
      type: 'error',
    });
  }

  async function pageFailed(url: string) {
    // The page that hands the member back has nothing to show him.
    if (isReturnAddress(url)) return showResult(returnedTransaction(url));
    // It opens again with the connection.
    if (await ObserverConnection.isLost()) return transfer.refetch();
    await end(() => run(askForResult));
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
