import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { create } from 'zustand';
import { followSession } from '@/core/current-session';
import { GlobalData } from '@/core/global-data';
import { DONE, pagoAutomaticoService } from '@/services/automatic-debit';
import { type ContractRecord, isSameContract } from '@/session/records';
import { memberDocument } from '@/session/signed-in-person';
import { LayoutActions } from '@/shell/layout-actions';
import type { PropsModal } from '@/shell/notice-types';
import { useIsHere } from '@/shell/screen/use-screen-sheets';
import { useCurrentContract } from '@/shell/use-current-contract';
import { goToPayments } from '../go-to-payments';

interface DebitCheck {
  /** The contract that was asked about last. */
  contract?: ContractRecord;
  /** Whether the session goes on that asked. A question that its end has closed is never answered. */
  goesOn?: () => boolean;
  answer?: Promise<boolean>;
  /** A card pays it by itself; unknown until the answer has come. */
  isEnrolled?: boolean;
  /**
   * True: the member wants to pay all the same. A promise: he is being asked. It gives nothing when the
   * question didn't show, or another sheet has taken its place.
   */
  consent?: true | Promise<boolean | undefined>;
}

const useDebitCheck = create<DebitCheck>()(() => ({}));

async function isEnrolled({ idPlan, idProduct, numContrato, famUsr }: ContractRecord) {
  const { documentType, documentNumber } = await memberDocument();
  const { responseCabecera } = await pagoAutomaticoService('consultar', {
    requestCabecera: {
      codPlan: idPlan,
      codProducto: idProduct,
      numContrato,
      numSolicitudContrato: famUsr,
    },
    requestConsultaDomiciliacion: {
      numDocCliente: documentNumber,
      tipoDocCliente: documentType,
    },
  });
  return responseCabecera.messageCode === DONE;
}

const isAbout = (contract: ContractRecord, { contract: asked, goesOn }: DebitCheck) =>
  asked !== undefined && isSameContract(asked, contract) && goesOn?.() === true;

function consentFor(contract: ContractRecord): DebitCheck['consent'] {
  const last = useDebitCheck.getState();
  return isAbout(contract, last) ? last.consent : undefined;
}

/** Asks the service. When it fails, nothing speaks against offering a debit. */
function ask(contract: ContractRecord, consent?: DebitCheck['consent']): Promise<boolean> {
  const last = useDebitCheck.getState();
  if (last.answer && last.isEnrolled === undefined && isAbout(contract, last)) return last.answer;
  const answer = isEnrolled(contract).catch(() => false);
  useDebitCheck.setState({ contract, goesOn: followSession(), answer, consent }, true);
  answer.then((found) => {
    if (useDebitCheck.getState().answer === answer) useDebitCheck.setState({ isEnrolled: found });
  });
  return answer;
}

/** Asks whether a card pays the contract by itself, for a member who begins to pay. */
export function checkDebit(contract: ContractRecord): Promise<boolean> {
  const consent = consentFor(contract);
  // What the member decided for an earlier payment doesn't count.
  return ask(contract, consent === true ? undefined : consent);
}

/** Asks anew for one who is about to pay: a debit may have been set up since. */
export const checkDebitAgain = (contract: ContractRecord) => ask(contract, consentFor(contract));

async function warn(isHere: () => boolean): Promise<boolean | undefined> {
  let goesOn: boolean | undefined;
  const notice: PropsModal = {
    titulo: 'Aviso',
    cuerpo:
      GlobalData.StringConstants.MSG_PAGOS_YA_INSCRITO_PAGO_AUTOMATICO ??
      'Este contrato ya tiene pago automático: sus facturas se cobran a la tarjeta inscrita. ¿Deseas pagar de todos modos?',
    actions: [
      { text: 'CANCELAR', action: 'cancel', variant: 'outlined', closeModal: true },
      { text: 'CONTINUAR', action: 'continue', closeModal: true },
    ],
    onPressAction: (_, key) => {
      goesOn = key === 'continue';
      if (!goesOn) goToPayments();
    },
  };
  await LayoutActions.notifyUntilGone(notice, isHere);
  return goesOn;
}

/**
 * Whether the member wants to pay, though a card pays the contract by itself. He is asked until he has
 * said yes, but only on the screen that calls this, and only about its own contract.
 */
export async function wantsToPay(isHere: () => boolean): Promise<boolean> {
  if (!isHere()) return false;
  const { consent: askedBefore } = useDebitCheck.getState();
  const consent = askedBefore ?? warn(isHere);
  useDebitCheck.setState({ consent });
  const goesOn = await consent;
  if (useDebitCheck.getState().consent === consent) {
    useDebitCheck.setState({ consent: goesOn || undefined });
  }
  // The member had left the other screen before it could ask him, so this one does.
  if (goesOn === undefined && askedBefore) return wantsToPay(isHere);
  return goesOn === true;
}

/**
 * Whether a card pays the current contract by itself. The member is told so on the screen where he
 * is when the answer comes, and only once.
 */
export function useEnrolled(): boolean | undefined {
  const contract = useCurrentContract();
  const isFocused = useIsFocused();
  const isHere = useIsHere();
  const check = useDebitCheck();
  const { isEnrolled, consent } = isAbout(contract, check) ? check : {};
  const mustTell = isFocused && isEnrolled && !consent;
  useEffect(() => {
    if (mustTell) wantsToPay(isHere);
  }, [mustTell]);
  return isEnrolled;
}
