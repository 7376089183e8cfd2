import { useEffect, useState } from 'react';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { GlobalData } from '@/core/global-data';
import type { MetodoPagoOption, PagoInfo } from '@/services/payment-context';
import { ObserverContracts } from '@/session/observer-contracts';
import { storedPerson } from '@/session/signed-in-person';
import { ModalFactories } from '@/shell/modal-factories';
import { goTo } from '@/shell/navigation';
import { isCard } from '@/shell/payments/payment-options';
import { Refusal } from '@/shell/screen/access';
import { useDrawnEvent } from '@/shell/screen/use-drawn-event';
import { withParams } from '@/shell/screen/with-params';
import { PaymentDetail } from '../detail/payment-detail';
import { AutomaticOffer } from './automatic-offer';
import { checkDebit, useEnrolled } from './debit-check';

/** Where the member will hear of his automatic payments; without it they can't begin. */
async function ownContact(pagoInfo: PagoInfo) {
  const persona = await storedPerson();
  if (!persona) throw new Error('No hay una persona guardada');
  const { mail } = persona.datosBasicosGenericos;
  const { celular } = persona.personaNatural.datosBasicos;
  if (!mail || ['', '0'].includes(String(celular ?? ''))) {
    const onPressClose = () => goTo('EditarContacto', { back: 'DetallePago', pagoInfo });
    throw new Refusal(ModalFactories.forContinueUpdateData({ onPressClose }));
  }
  return { numeroCelularContrato: celular, mailContrato: mail };
}

/** How an invoice is paid. */
function PayBill({ pagoInfo }: { pagoInfo: PagoInfo }) {
  const [wantsDebit, setWantsDebit] = useState(false);
  useDrawnEvent(FIREBASE_EVENTS.PAYMENT_DETAIL);

  const { facturaSeleccionada: bill, mostrarCheckPagoAutomatico } = pagoInfo.datosAdicionales;
  const { codProducto, numContrato } = pagoInfo.requestBody.requestCabecera;
  const isEnrolled = useEnrolled();
  const isOffered =
    mostrarCheckPagoAutomatico &&
    isEnrolled === false &&
    GlobalData.StringConstants.IS_CHECK_AUTOMATIC_PAYMENT === 'true';

  // A phone that restores its last screen opens this one without the list.
  useEffect(() => {
    if (isEnrolled === undefined) checkDebit(ObserverContracts.contractSelected);
  }, []);

  async function enrolment(method: MetodoPagoOption) {
    if (!isOffered || !wantsDebit || !isCard(method)) return undefined;
    const datosCorrespondecia = await ownContact(pagoInfo);
    return { checkSelectedPagoAnticipado: true, datosCorrespondecia };
  }

  return (
    <PaymentDetail
      pagoInfo={pagoInfo}
      kind="bill"
      step={1}
      product={codProducto}
      rows={[
        ['Contrato', `No. ${numContrato}`],
        ['Periodo Facturado', `${bill?.fechaInicioPeriodo} - ${bill?.fechaFinPeriodo}`],
      ]}
      cardOffer={isOffered && <AutomaticOffer accepted={wantsDebit} onAnswer={setWantsDebit} />}
      beforeCheckout={enrolment}
    />
  );
}

export const DetallePago = withParams<'DetallePago'>('pagoInfo', 'PagarFactura', PayBill);
