import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { create } from 'zustand';
import { GlobalData } from '@/core/global-data';
import { pagoAutomaticoService } from '@/services/automatic-debit';
import { type ContractRecord, isSameContract } from '@/session/records';
import { signedInDocument } from '@/session/signed-in-person';
import { LayoutActions } from '@/shell/layout-actions';
import type { PropsModal } from '@/shell/notice-types';
import { useCurrentContract } from '@/shell/use-current-contract';
import { goToPayments } from '../go-to-payments';

interface DebitCheck {
  /** The one that was asked about last. */
  contract?: ContractRecord;
  answer?: Promise<boolean>;
  /** A card pays it by itself; unknown until the answer has come. */
  isEnrolled?: boolean;
  /** The member knows. */
  isTold?: boolean;
}

const useDebitCheck = create<DebitCheck>()(() => ({}));

async function isEnrolled({ idPlan, idProduct, numContrato, famUsr }: ContractRecord) {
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
  return responseCabecera.messageCode === '0';
}

const isAbout = (contract: ContractRecord, { contract: asked }: DebitCheck) =>
  asked !== undefined && isSameContract(asked, contract);

/** Asks whether a card pays the contract by itself. When that fails, nothing speaks against an offer. */
export function checkDebit(contract: ContractRecord): Promise<boolean> {
  const last = useDebitCheck.getState();
  if (last.answer && last.isEnrolled === undefined && isAbout(contract, last)) return last.answer;
  const answer = isEnrolled(contract).catch(() => false);
  const check: DebitCheck = { contract, answer };
  useDebitCheck.setState(check, true);
  answer.then((found) => {
    if (useDebitCheck.getState().answer === answer) useDebitCheck.setState({ isEnrolled: found });
  });
  return answer;
}

const enrolledNotice = (): PropsModal => ({
  titulo: 'Aviso',
  cuerpo:
    GlobalData.StringConstants.MSG_PAGOS_YA_INSCRITO_PAGO_AUTOMATICO ??
    'Este contrato ya está inscrito en pago automático. ¿Deseas continuar?',
  actions: [
    { text: 'CANCELAR', action: 'cancel', variant: 'outlined', closeModal: true },
    { text: 'CONTINUAR', action: 'continue', closeModal: true },
  ],
  onPressAction: (_, key) => {
    if (key === 'cancel') goToPayments();
  },
});

/**
 * Whether a card pays the current contract by itself. The member is told so on the screen where he
 * is when the answer comes, and only once.
 */
export function useEnrolled(): boolean | undefined {
  const contract = useCurrentContract();
  const isFocused = useIsFocused();
  const check = useDebitCheck();
  const { isEnrolled, isTold } = isAbout(contract, check) ? check : {};
  const mustTell = isFocused && isEnrolled && !isTold;
  useEffect(() => {
    if (!mustTell) return;
    useDebitCheck.setState({ isTold: true });
    LayoutActions.notifyModal(enrolledNotice);
  }, [mustTell]);
  return isEnrolled;
}
