/*
 * Asks the automatic debit service whether a contract is enrolled, and builds the notice for a
 * member whose contract is. The question joins the contract's own numbers with the identity
 * document of whoever is signed in.
 */
import { GlobalData } from '@/core/global-data';
import { pagoAutomaticoService } from '@/services/automatic-debit';
import type { ContractRecord } from '@/session/records';
import { signedInDocument } from '@/session/signed-in-person';
import type { PropsModal } from '@/shell/notice-types';
import { goToPayments } from '../go-to-payments';

/** Whether a card pays the contract by itself. */
export async function isEnrolled(contract: ContractRecord): Promise<boolean> {
  const { idPlan, idProduct, numContrato, famUsr } = contract;
  const { tipoIdentificacion, numIdentificacion } = await signedInDocument();
  const { responseCabecera } = await pagoAutomaticoService('consultar', {
    requestCabecera: {
      codPlan: idPlan,
      codProducto: idProduct,
      numContrato,
      numSolicitudContrato: famUsr,
    },
    requestConsultaDomiciliacion: {
      numDocCliente: numIdentificacion,
      tipoDocCliente: tipoIdentificacion,
    },
  });
  // The code may come as 0 or '0', so it is compared as text. An answer without a header becomes
  // 'undefined' and counts as not enrolled.
  return String(responseCabecera?.messageCode) === '0';
}

export const enrolledNotice = (): PropsModal => ({
  titulo: 'Aviso',
  cuerpo:
    GlobalData.StringConstants.MSG_PAGOS_YA_INSCRITO_PAGO_AUTOMATICO ??
    'Este contrato ya está inscrito en pago automático. ¿Deseas continuar?',
  actions: [
    { text: 'CANCELAR', action: 'cancel', variant: 'outlined', closeModal: true },
    { text: 'CONTINUAR', action: 'continue', closeModal: true },
  ],
  // Only cancelling leads away; continuing just closes the notice and leaves the member where he
  // was.
  onPressAction: (_, key) => {
    if (key === 'cancel') goToPayments();
  },
});
