import { followSession } from '@/core/current-session';
import { GlobalData } from '@/core/global-data';
import { getValueFromAsyncStorage } from '@/core/stored-values';
import { Unanswered } from '@/services/call-service';
import { recaudoConcepto, recaudoPreventa } from '@/services/collection';
import type { PersonaRecord } from '@/session/records';
import { storedPerson } from '@/session/signed-in-person';
import type { AlertRequest } from '@/shell/alert-store';
import { ModalFactories } from '@/shell/modal-factories';
import {
  goTo,
  navigationRef,
  resetStackAndNavigate,
  saveStackNavigations,
} from '@/shell/navigation';
import { ObserverConnection } from '@/shell/observer-connection';
import {
  type CheckoutRouteParams,
  type DatosPagadorPse,
  kindOf,
  type PagoInfo,
} from '@/shell/payments/payment-context';
import { CORRESPONSAL } from '@/shell/payments/payment-options';
import { Refusal } from '@/shell/screen/access';
import { ordering } from '@/shell/screen/order';
import { Failure } from '@/shell/screen/press';
import { unconfirmedPayment } from '../advice';
import { paidBefore, transferUnderWay } from '../bank/earlier-transfer';
import { begunTransfer, forgetTransfer } from '../bank/transfer';
import { openResult, openTransferResult } from '../result/open-result';
import { chargeRequest, countPending, enrolCard, presaleRequest } from './collection';
import { keepIfBill, noLongerOwed } from './still-owed';

export const isCash = ({ requestBody }: PagoInfo) =>
  requestBody.requestRecaudoConcepto.idMetodoPago === CORRESPONSAL.id;

function refusedPayment(): AlertRequest {
  const { MSG_PAGO_RECHAZADO_TITULO, MSG_PAGO_RECHAZADO_SUBTITULO } = GlobalData.StringConstants;
  return {
    type: 'error',
    title: MSG_PAGO_RECHAZADO_TITULO ?? 'Pago rechazado',
    message:
      MSG_PAGO_RECHAZADO_SUBTITULO ??
      'Tu banco no aprobó el pago. Intenta con otro método de pago o comunícate con tu banco.',
  };
}

async function chargeCard(params: CheckoutRouteParams, persona: PersonaRecord): Promise<void> {
  const { pagoInfo, checkSelectedPagoAnticipado, datosCorrespondecia } = params;
  const { onBack, onClose } = pagoInfo.navigationActions;
  const goesOn = followSession();
  const request = await chargeRequest(pagoInfo, persona);
  // Nothing was sent, so don't warn of a possible charge.
  if (await ObserverConnection.isLost()) return;
  // The screens below still offer what may have been paid.
  const leave = () => resetStackAndNavigate(onClose);
  await ordering({ ...unconfirmedPayment(pagoInfo), open: leave }, async () => {
    const answer = await recaudoConcepto(request).catch(() => undefined);
    const collected = answer?.responseRecaudoConcepto;
    // First of all: the session or the application may have ended, or end before the result opens.
    if (collected) await keepIfBill(pagoInfo, collected.idTransRecaudo);
    if (!goesOn()) throw new Unanswered();
    if (collected === null) throw new Failure({ ...refusedPayment(), onClose: leave });
    if (!collected) throw new Unanswered();
    // The money has moved: what goes wrong from here on is no failure of the payment.
    const resultadoPagoAutomatico = checkSelectedPagoAnticipado
      ? await enrolCard(pagoInfo, persona, datosCorrespondecia?.mailContrato).then(
          (isEnrolled) => !isEnrolled,
          () => undefined,
        )
      : undefined;
    // The session has ended: the result would open for nobody, or for the next member.
    if (!goesOn()) throw new Unanswered();
    openResult(pagoInfo, {
      ticketID: collected.idTransRecaudo,
      transDocEquivalente: answer.valoresAdicionales?.[0]?.valor || collected.idTransRecaudo,
      previous: onBack,
      checkSelectedPagoAnticipado,
      resultadoPagoAutomatico,
    });
  });
}

/** Registers what the member will pay at a counter. */
async function orderInCash(pagoInfo: PagoInfo, persona: PersonaRecord): Promise<void> {
  const request = await presaleRequest(pagoInfo, persona);
  const { messageCode, convenio, numReferenciaPago } = await ordering(
    {
      text: 'Si llegó tu solicitud de pago en efectivo, recibirás en tu celular la referencia para pagar. Si en unos minutos no la tienes, vuelve a pedirla: no te hemos cobrado nada.',
      open: () => resetStackAndNavigate(pagoInfo.navigationActions.onClose),
    },
    () => recaudoPreventa(request),
  );
  if (messageCode !== '0') throw new Error('La preventa no quedó registrada');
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

function pendingRefusal({ navigationActions: { onClose } }: PagoInfo): Refusal {
  const onPressClose = () => resetStackAndNavigate(onClose);
  return new Refusal(ModalFactories.pendingTransactions({ onPressClose }));
}

async function payOnce(params: CheckoutRouteParams): Promise<void> {
  const { pagoInfo } = params;
  const { fromPSE, onBack } = pagoInfo.navigationActions;
  if (!isCash(pagoInfo)) {
    const begun = await begunTransfer(pagoInfo);
    if (begun?.isPaid) {
      // A bill is paid only once, so the member sees the result of the transfer that has paid it.
      if (kindOf(pagoInfo) === 'bill')
        return openTransferResult(pagoInfo, { ticketID: begun.id, previous: onBack });
      throw new Refusal(paidBefore(begun, () => forgetTransfer(pagoInfo)));
    }
    if (begun && !fromPSE) throw new Refusal(transferUnderWay(begun));
    const [pending, notice] = await Promise.all([countPending(pagoInfo), noLongerOwed(pagoInfo)]);
    // The transfer with which the member goes on is among the pending ones.
    if (pending > (begun ? 1 : 0)) throw pendingRefusal(pagoInfo);
    if (notice) throw new Refusal(notice);
  }
  if (fromPSE) return openBank(params);
  const persona = await storedPerson();
  if (!canBeReached(persona)) {
    const onPressClose = () => goTo('EditarContacto', { back: 'ConfirmacionPago' });
    throw new Refusal(ModalFactories.updateData({ onPressClose }));
  }
  return isCash(pagoInfo) ? orderInCash(pagoInfo, persona) : chargeCard(params, persona);
}

/** What is being paid now: the contract and the concept. */
const underWay = new Set<string>();

/**
 * Moves the money, or leads to where the member does it himself. Until this has ended, another payment
 * of the same is refused, whatever becomes of the button, the loader and the session.
 */
export async function pay(params: CheckoutRouteParams): Promise<void> {
  const matter = JSON.stringify(params.pagoInfo.requestBody.requestCabecera);
  if (underWay.has(matter)) throw pendingRefusal(params.pagoInfo);
  underWay.add(matter);
  try {
    await payOnce(params);
  } finally {
    underWay.delete(matter);
  }
}
