/*
 * Shows what a chosen invoice costs and settles what must be known before its checkout opens. The
 * bill arrives in the route's pagoInfo and feeds both the summary and the order. Whether a card
 * already pays the contract is asked on opening if still unknown, and again in lastCheck, whose
 * result holds the payment back or adds to it. The member's answer to the offer of automatic
 * payment lives in route state and counts only when he pays by card.
 */
import { useEffect } from 'react';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { GlobalData } from '@/core/global-data';
import { storedPerson } from '@/session/signed-in-person';
import { ModalFactories } from '@/shell/modal-factories';
import { goTo } from '@/shell/navigation';
import type { MetodoPagoOption, PaymentStartParams } from '@/shell/payments/payment-context';
import { PaymentDetail } from '@/shell/payments/payment-detail';
import { isCard } from '@/shell/payments/payment-options';
import { PaymentSummary } from '@/shell/payments/payment-summary';
import { Refusal } from '@/shell/screen/access';
import { useDrawnEvent } from '@/shell/screen/use-drawn-event';
import { useIsHere } from '@/shell/screen/use-screen-sheets';
import { useRouteState, withParams } from '@/shell/screen/with-params';
import { useCurrentContract } from '@/shell/use-current-contract';
import { AutomaticOffer } from './automatic-offer';
import { billOrder } from './bill-payment';
import { checkDebit, checkDebitAgain, useEnrolled, wantsToPay } from './debit-check';

export interface BillDetailParams extends PaymentStartParams<'bill'> {
  /** "DetallePago" when a page leads back here: the member wants this card to pay from now on. */
  pantallaProcedencia?: string;
  paymentMethodSelected?: MetodoPagoOption;
}

/** Where the member will hear of his automatic payments; without it they can't begin. */
async function ownContact(pagoInfo: BillDetailParams['pagoInfo']) {
  const persona = await storedPerson();
  if (!persona) throw new Error('No hay una persona guardada');
  const { mail } = persona.datosBasicosGenericos;
  const { celular } = persona.personaNatural.datosBasicos;
  // A mobile of null, '', 0 or '0' counts as none: null turns into '' and the number 0 into '0'
  // before the comparison.
  if (!mail || ['', '0'].includes(String(celular ?? ''))) {
    // The invoice travels along, so the detail can be opened again with it once the contact data
    // is complete.
    const onPressClose = () => goTo('EditarContacto', { back: 'DetallePago', pagoInfo });
    throw new Refusal(ModalFactories.forContinueUpdateData({ onPressClose }));
  }
  return { numeroCelularContrato: celular, mailContrato: mail };
}

/** How an invoice is paid. */
function PayBill({ pagoInfo, pantallaProcedencia, paymentMethodSelected }: BillDetailParams) {
  const isBack = pantallaProcedencia === 'DetallePago';
  // A member who is led back here has already said yes, so his answer starts as true.
  const [wantsDebit, setWantsDebit] = useRouteState('wantsDebit', isBack);
  useDrawnEvent(FIREBASE_EVENTS.PAYMENT_DETAIL);

  const { facturaSeleccionada: bill, mostrarCheckPagoAutomatico } = pagoInfo.datosAdicionales;
  const contract = useCurrentContract();
  // The constant holds text, hence the comparison with 'true': the text 'false' would pass a plain
  // truth test.
  const mayOffer =
    mostrarCheckPagoAutomatico && GlobalData.StringConstants.IS_CHECK_AUTOMATIC_PAYMENT === 'true';
  const isEnrolled = useEnrolled();
  const isHere = useIsHere();

  // A phone that restores its last screen opens this one without the list.
  useEffect(() => {
    // Undefined means that no answer is known yet, which differs from false, the answer that no
    // card pays.
    if (isEnrolled === undefined) checkDebit(contract);
  }, []);

  async function lastCheck(method: MetodoPagoOption) {
    // Enrolment is looked at before the offer, so an earlier yes is dropped when a card already
    // pays: going on gives {} and pays just this invoice, declining gives 'stays'.
    if (await checkDebitAgain(contract)) return (await wantsToPay(isHere)) ? {} : 'stays';
    if (!wantsDebit || !isCard(method)) return {};
    const datosCorrespondecia = await ownContact(pagoInfo);
    return { checkSelectedPagoAnticipado: true, datosCorrespondecia };
  }

  return (
    <PaymentDetail
      kind="bill"
      summary={
        <PaymentSummary
          rows={[
            ['Contrato', `No. ${contract.numContrato}`],
            ['Periodo Facturado', `${bill.fechaInicioPeriodo} - ${bill.fechaFinPeriodo}`],
          ]}
          total={Number(bill.valorPeriodo)}
        />
      }
      order={() => billOrder(pagoInfo.datosAdicionales)}
      cardOffer={
        mayOffer &&
        isEnrolled === false && <AutomaticOffer accepted={wantsDebit} onAnswer={setWantsDebit} />
      }
      beforeCheckout={lastCheck}
      resumesWith={isBack ? paymentMethodSelected : undefined}
    />
  );
}

export const DetallePago = withParams<'DetallePago'>('pagoInfo', 'PagarFactura', PayBill);
