/*
 * Shows how a payment ended, as read by its ticket. Loading gives either a transaction, which
 * `ResultDetails` draws and the receipt is made from, or a `Refusal` with a warning about paying
 * again. `useUnconfirmedPayment` is told whether the result has been seen. The ways out handled
 * here go through `finish`, which forgets the payer and starts a new stack at the flow's
 * `onClose`.
 */
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { ModalFactories } from '@/shell/modal-factories';
import { resetStackAndNavigate } from '@/shell/navigation';
import type { PropsModal } from '@/shell/notice-types';
import { ObserverConnection } from '@/shell/observer-connection';
import { kindOf, type PagoInfo } from '@/shell/payments/payment-context';
import { forgetChoice } from '@/shell/payments/payment-entries';
import { PaymentTitle } from '@/shell/payments/payment-title';
import { Refusal } from '@/shell/screen/access';
import { DataScreen } from '@/shell/screen/data-screen';
import { press } from '@/shell/screen/press';
import { useDrawnEvent } from '@/shell/screen/use-drawn-event';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { withParams } from '@/shell/screen/with-params';
import { adviceBeforePayingAgain } from '../advice';
import { useIsSeen, useUnconfirmedPayment } from '../use-unconfirmed-payment';
import { downloadReceipt } from './receipt';
import { ResultDetails } from './result-details';
import { readTransaction, type Transaction } from './transaction';

export interface ResultParams {
  ticketID?: string | number;
  pagoInfo: PagoInfo;
  titleScreenOrigin: string;
  previous: string;
  transDocEquivalente?: string;
  checkSelectedPagoAnticipado?: boolean;
  /** True: the card should pay this contract from now on, but won't. Missing when nobody can say. */
  resultadoPagoAutomatico?: boolean;
}

/** How a payment by card or by bank transfer ended. */
function Result(params: ResultParams) {
  const { pagoInfo, titleScreenOrigin, transDocEquivalente } = params;
  // A missing ticket, 0 and '' all become '', which the load takes as no ticket; 123 becomes
  // '123'.
  const ticketID = String(params.ticketID || '');
  const unread = `No pudimos consultar el resultado de tu pago. ${adviceBeforePayingAgain(pagoInfo)}`;
  // The notice is spread after `cuerpo`, so a caller could replace the text as well as add
  // buttons.
  const warning = (notice: PropsModal) =>
    new Refusal(ModalFactories.dontNeedVouchers({ cuerpo: unread, ...notice }));
  useDrawnEvent(FIREBASE_EVENTS.TRANSACTION_DETAIL, {
    description: 'Ingresa a detalle transaccion',
  });

  // The callbacks use `transaction` before its declaration is complete. That works because they
  // run only on a press, after the hook has returned; calling `refetch` directly within `load`
  // would not be the same.
  const transaction = useScreenData<Transaction>({
    load: async () => {
      // Without a ticket there is nothing to ask for again, so no retry is offered and closing the
      // notice ends the flow.
      if (!ticketID) throw warning({ onPressClose: () => finish() });
      return readTransaction(pagoInfo, ticketID).catch(async (failure) => {
        // With the connection lost, the original failure goes on as it is; the warning about the
        // payment is for failures that happen while connected.
        if (await ObserverConnection.isLost()) throw failure;
        throw warning({
          actions: [
            { text: 'Reintentar', action: 'retry', closeModal: true },
            { text: 'Llamar', action: 'openCall', variant: 'outlined' },
            { text: 'Cerrar', action: 'leave', variant: 'outlined', closeModal: true },
          ],
          onPressAction: (_, key) => {
            // Runs the load again for the same ticket; it only reads the transaction and doesn't
            // pay again.
            if (key === 'retry') transaction.refetch();
            if (key === 'leave') finish();
          },
        });
      });
    },
  });

  // Stays true until `useIsSeen` reports the loaded transaction as seen. As a hook it has to run
  // at each drawing, whatever the load has brought.
  useUnconfirmedPayment(pagoInfo, !useIsSeen(transaction.data !== undefined));

  // Shared by the screen's button, the details and the notices, so the remembered payer is dropped
  // whichever of them is used.
  function finish() {
    forgetChoice('DatosPagadorPse');
    resetStackAndNavigate(pagoInfo.navigationActions.onClose);
  }

  // The origin 'vale' is a key and not a title, hence the text put in its place; other origins are
  // shown as they come. `ticketID` follows the spread params so that its text form replaces the
  // raw one.
  return (
    <DataScreen
      from={transaction}
      empty={unread}
      subHeader={
        <PaymentTitle
          of={kindOf(pagoInfo)}
          at="result"
          title={titleScreenOrigin === 'vale' ? 'Comprar vales' : titleScreenOrigin}
        />
      }
      isButtom
      onPress={finish}
    >
      {(found) => (
        <ResultDetails
          {...params}
          ticketID={ticketID}
          transaction={found}
          onDownload={press(() => downloadReceipt(pagoInfo, ticketID, found, transDocEquivalente))}
          onFinish={finish}
        />
      )}
    </DataScreen>
  );
}

export const DetallesTransaccion = withParams<'DetallesTransaccion'>(
  'pagoInfo',
  'InicioPago',
  Result,
);
