import { GlobalData } from '@/core/global-data';
import { getValueFromAsyncStorage } from '@/core/stored-values';
import { recaudoConcepto, recaudoPreventa } from '@/services/collection';
import type { CheckoutRouteParams, DatosPagadorPse, PagoInfo } from '@/services/payment-context';
import type { PersonaRecord } from '@/session/records';
import { storedPerson } from '@/session/signed-in-person';
import { type AlertRequest, useAlertStore } from '@/shell/alert-store';
import { ModalFactories } from '@/shell/modal-factories';
import {
  goTo,
  navigationRef,
  resetStackAndNavigate,
  saveStackNavigations,
} from '@/shell/navigation';
import { CORRESPONSAL } from '@/shell/payments/payment-options';
import { Refusal } from '@/shell/screen/access';
import { showServiceError } from '@/shell/service-error';
import { begunTransfer } from '../bank/transfer';
import { openResult, openTransferResult } from '../result/open-result';
import { chargeRequest, countPending, enrolCard, presaleRequest } from './collection';

export const isCash = ({ requestBody }: PagoInfo) =>
  requestBody.requestRecaudoConcepto.idMetodoPago === CORRESPONSAL.id;

const refusedAlert = (): AlertRequest => {
  const { MSG_PAGO_RECHAZADO_TITULO, MSG_PAGO_RECHAZADO_SUBTITULO } = GlobalData.StringConstants;
  return {
    title: MSG_PAGO_RECHAZADO_TITULO ?? 'Pago rechazado',
    message: MSG_PAGO_RECHAZADO_SUBTITULO ?? 'Tu banco no aprobó el pago.',
  };
};

/** A charge that nobody has answered may have been made all the same. */
const UNCONFIRMED: AlertRequest = {
  title: 'No pudimos confirmar tu pago',
  message:
    'Es posible que se haya realizado. Antes de pagar de nuevo, revisa tu historial de pagos o los movimientos de tu tarjeta.',
};

async function chargeCard(params: CheckoutRouteParams, persona: PersonaRecord): Promise<void> {
  const { pagoInfo, checkSelectedPagoAnticipado, datosCorrespondecia } = params;
  const { onBack, onClose } = pagoInfo.navigationActions;
  const request = await chargeRequest(pagoInfo, persona);
  const answer = await recaudoConcepto(request).catch(() => undefined);
  const collected = answer?.responseRecaudoConcepto;
  if (!collected) {
    const alert = collected === null ? refusedAlert() : UNCONFIRMED;
    const leave = () => navigationRef.navigate(onClose);
    useAlertStore.getState().showAlert({ ...alert, type: 'error', onClose: leave });
    return;
  }
  // The money has moved: what goes wrong from here on is no failure of the payment.
  const isEnrolled =
    Boolean(checkSelectedPagoAnticipado) &&
    (await enrolCard(pagoInfo, persona, datosCorrespondecia?.mailContrato).catch(() => false));
  openResult(pagoInfo, {
    ticketID: collected.idTransRecaudo,
    transDocEquivalente: answer.valoresAdicionales?.[0]?.valor || collected.idTransRecaudo,
    previous: onBack,
    checkSelectedPagoAnticipado,
    resultadoPagoAutomatico: !isEnrolled,
  });
}

/** Registers what the member will pay at a counter. */
async function orderInCash(pagoInfo: PagoInfo, persona: PersonaRecord): Promise<void> {
  const request = await presaleRequest(pagoInfo, persona);
  const answer = await recaudoPreventa(request).catch(() => undefined);
  if (String(answer?.messageCode) !== '0') {
    showServiceError(() => navigationRef.navigate(pagoInfo.navigationActions.onClose));
    return;
  }
  const { convenio, numReferenciaPago } = answer as NonNullable<typeof answer>;
  navigationRef.navigate('DetallesCorresponsal', { convenio, numReferenciaPago });
}

async function openBank({ pagoInfo, flux }: CheckoutRouteParams): Promise<void> {
  const payer = await getValueFromAsyncStorage<DatosPagadorPse>('DatosPagadorPse');
  const previous = pagoInfo.navigationActions.onBack;
  const params = { pagoInfo, previous, datosPagadorPse: payer ?? undefined, flux };
  saveStackNavigations([{ name: 'pagoPse', params }]);
}

const canBeReached = (persona: PersonaRecord | null): persona is PersonaRecord =>
  Boolean(persona?.datosBasicosGenericos.mail || persona?.personaNatural.datosBasicos.celular);

/**
 * Refuses what is being paid already. The member's own bank transfer doesn't count when he goes on
 * with it; another way to pay would pay twice.
 */
async function refuseSecondPayment(pagoInfo: PagoInfo, hasTransfer: boolean): Promise<void> {
  const { fromPSE, onClose } = pagoInfo.navigationActions;
  const pending = await countPending(pagoInfo);
  const isPending = hasTransfer && fromPSE ? pending > 1 : hasTransfer || pending > 0;
  if (!isPending) return;
  const onPressClose = () => resetStackAndNavigate(onClose);
  throw new Refusal(ModalFactories.pendingTransactions({ onPressClose }));
}

async function payOnce(params: CheckoutRouteParams): Promise<void> {
  const { pagoInfo } = params;
  const { fromPSE, onBack } = pagoInfo.navigationActions;
  if (!isCash(pagoInfo)) {
    const begun = await begunTransfer(pagoInfo);
    if (begun?.isPaid)
      return openTransferResult(pagoInfo, { ticketID: begun.id, previous: onBack });
    if (begun && !fromPSE && begun.isPaid === undefined) throw new Error('Quizá ya está pagado');
    await refuseSecondPayment(pagoInfo, begun !== undefined);
  }
  if (fromPSE) return openBank(params);
  const persona = await storedPerson();
  if (!canBeReached(persona)) {
    const onPressClose = () => goTo('EditarContacto', { back: 'ConfirmacionPago' });
    throw new Refusal(ModalFactories.updateData({ onPressClose }));
  }
  return isCash(pagoInfo) ? orderInCash(pagoInfo, persona) : chargeCard(params, persona);
}

let isPaying = false;

/**
 * Moves the money, or leads to where the member does it himself. Nothing but its own end opens the
 * way to another payment, whatever becomes of the button and the loader.
 */
export async function pay(params: CheckoutRouteParams): Promise<void> {
  if (isPaying) return;
  isPaying = true;
  try {
    await payOnce(params);
  } finally {
    isPaying = false;
  }
}
