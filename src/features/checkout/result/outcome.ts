/*
 * Turns the state of a transaction into the words the result shows: `readOutcome` finds the kind,
 * `OUTCOMES` names its texts, and `text` looks them up at each call.
 */
import { GlobalData, type TextConstant } from '@/core/global-data';
import { kindOf, type PagoInfo } from '@/shell/payments/payment-context';
import { isState, type PaymentOutcome, readOutcome } from '../transaction-states';

/** What a payment came to, in the words and colours of its state. */
const OUTCOMES = {
  STATE_SUCCESS_TRANSACTION: {
    word: 'Exitosa',
    title: 'MSG_PAGO_EXITOSO_TITULO',
    subtitle: 'MSG_PAGO_EXITOSO_SUBTITULO',
  },
  STATE_PENDING_TRANSACTION: {
    word: 'Pendiente',
    title: 'MSG_PAGO_PENDIENTE_TITULO',
    subtitle: 'MSG_PAGO_PENDIENTE_SUBTITULO',
  },
  STATE_REJECTED_TRANSACTION: {
    word: 'Rechazado',
    title: 'MSG_PAGO_RECHAZADO_TITULO',
    subtitle: 'MSG_PAGO_RECHAZADO_SUBTITULO',
  },
} as const satisfies Record<
  PaymentOutcome,
  { word: string; title: TextConstant; subtitle: TextConstant }
>;

export interface Outcome {
  kind: PaymentOutcome;
  word: string;
  title: string;
  subtitle: string;
}

/**
 * A text with this content counts as none and is shown as ''.
 */
const NO_TEXT = 'sinMensaje';

const text = (name: TextConstant) => {
  const found = GlobalData.StringConstants[name];
  return found === undefined || found === NO_TEXT ? '' : found;
};

export function outcomeOf(state: string, pagoInfo: PagoInfo): Outcome {
  const kind = readOutcome(state);
  const { word, title, subtitle } = OUTCOMES[kind];
  // All three must hold: a pending bill keeps 'MSG_PAGO_PENDIENTE_TITULO', while pending vouchers
  // in this one state get the title and subtitle ending in VALES. Kind and word stay those of any
  // pending payment.
  const waitsForVouchers =
    kind === 'STATE_PENDING_TRANSACTION' &&
    kindOf(pagoInfo) === 'vouchers' &&
    isState(state, 'STATE_CHANGE_MSG_PENDING_TRANSACTION');
  return {
    kind,
    word,
    title: text(waitsForVouchers ? 'MSG_PAGO_PENDIENTE_TITULO_VALES' : title),
    subtitle: text(waitsForVouchers ? 'MSG_PAGO_PENDIENTE_SUBTITULO_VALES' : subtitle),
  };
}
