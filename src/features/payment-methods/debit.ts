/*
 * Turns the contract selected in the app into the keys of the debit service, ends a debit by its
 * id, and reports analytics events about debits. The contract comes from `ObserverContracts` at
 * the moment of each call, so a change of selection in between changes the answer. Ending a debit
 * hands back a code instead of throwing when the service fails, which lets `stopDebit` look up
 * whether the debit is still there.
 */
import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { type DebitedContract, pagoAutomaticoService } from '@/services/automatic-debit';
import { ObserverContracts } from '@/session/observer-contracts';
import { signedInPayer } from '@/session/payer-and-header';

export function selectedContract(): DebitedContract {
  const { idProduct, idPlan, numContrato, famUsr } = ObserverContracts.contractSelected;
  return { producto: idProduct, codigoPlan: idPlan, numContrato, numFamilia: famUsr };
}

/** Answers the service's code: "0" when it is done, nothing without an answer. */
export async function desactivarDomiciliacion(idDomicMetPago?: string | number): Promise<string> {
  const { tipoDoc, numDoc } = await signedInPayer();
  const requestDeshabilitaDomiciliacion = {
    tipoDoc,
    numDoc,
    codMotivo: '1',
    envioNotificacion: '1',
    idDomicMetPago,
    motivo: false,
  } as const;
  // Only a failed call to this service becomes an empty code. An error from `signedInPayer` above
  // still reaches the caller, as it is awaited outside this `then`.
  return pagoAutomaticoService('deshabilita', { requestDeshabilitaDomiciliacion }).then(
    ({ responseCabecera }) => responseCabecera.messageCode,
    () => '',
  );
}

export const reportDebitChange = (more?: { document_type: string }) =>
  reportFirebaseEvent(FIREBASE_EVENTS.PAYMENT_AUTO_SETUP_SUCCESS, {
    description: 'Configuración de pago automático exitosa',
    contract_number: ObserverContracts.contractSelected.numContrato,
    ...more,
  });

/** From the saved cards, the same event also tells the kind of the member's document. */
export async function reportDebitOfCard(): Promise<void> {
  const { tipoDoc } = await signedInPayer();
  await reportDebitChange({ document_type: tipoDoc });
}
