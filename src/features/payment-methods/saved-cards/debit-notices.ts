/*
 * Builds the notices around automatic debit: the news that it has begun, changed or ended, and the
 * question before it ends. Each takes its wording from `GlobalData`, fills the numbered places and
 * returns plain data, which the caller has to show.
 */
import { GlobalData } from '@/core/global-data';
import type { MetodoPagoRecord } from '@/services/payment-methods';
import type { PropsModal } from '@/shell/notice-types';
import { closes, leaves } from '@/shell/notices/make-notice';
import { marks } from '@/shell/notices/marks';
import type { ContratoCuotas } from './card-changes';
import { getFullContent } from './plan-text';
import type { CaratulaContrato } from './plans';

/**
 * Read at each call and not once at import, because `addStringConstants` can replace texts while
 * the app runs.
 */
const texts = () => GlobalData.StringConstants;

/**
 * Puts the word in front without looking: "ORO" becomes "Plan oro", but "PLAN ORO" becomes "Plan
 * plan oro". Texts made with it should pass through `getFullContent`, which shows the doubled word
 * once.
 */
export const planLabel = ({ nombrePlan }: CaratulaContrato) => `Plan ${nombrePlan.toLowerCase()}`;

/** "ORO" becomes "Plan oro"; a name that says it already stays. */
export const formatPlanName = (name: string) =>
  /^plan/i.test(name) ? name : `Plan ${name.toLowerCase()}`;

/** Puts the values into a text, the first one at "{1}". */
const filled = (text: string, ...values: string[]) =>
  getFullContent(
    values.reduce((result, value, at) => result.replace(`{${at + 1}}`, () => value), text),
  );

const done = (title: string, content: PropsModal['content'], button: string): PropsModal => ({
  icon: marks.success,
  title,
  content,
  actions: [closes(button)],
});

/**
 * `chosen` must not be empty, as its first entry is read unless there are several. One plan fills
 * "{1}" with its label and "{2}" with the card's digits; two or more use a text in which the
 * digits are "{1}".
 */
export function debitBegun(card: MetodoPagoRecord, chosen: readonly ContratoCuotas[]): PropsModal {
  const {
    MSG_TITLE_MODAL_SUCCESS_AUTO_PAY: title,
    MSG_MODAL_SUCCESS_AUTO_PAY,
    MSG_MODAL_SUCCESS_SEVERAL_AUTO_PAYS,
  } = texts();
  const content =
    chosen.length > 1
      ? filled(MSG_MODAL_SUCCESS_SEVERAL_AUTO_PAYS, card.numMetodo)
      : filled(MSG_MODAL_SUCCESS_AUTO_PAY, planLabel(chosen[0].plan), card.numMetodo);
  return done(title, content, 'Cerrar');
}

/**
 * The bare `nombrePlan` fills "{1}" here, without the word that `planLabel` adds.
 */
export function instalmentsChanged(
  card: MetodoPagoRecord,
  { nombrePlan }: CaratulaContrato,
): PropsModal {
  const { MSG_TITLE_MODAL_SUCCESS_UPDATE_CUOTA, MSG_MODAL_SUCCESS_UPDATE_CUOTA } = texts();
  const content = filled(MSG_MODAL_SUCCESS_UPDATE_CUOTA, nombrePlan, card.numMetodo);
  return done(MSG_TITLE_MODAL_SUCCESS_UPDATE_CUOTA, content, 'Aceptar');
}

/**
 * Only the question: the debit ends when the caller acts on the answer.
 */
export function endDebitQuestion(card: MetodoPagoRecord, plan: CaratulaContrato): PropsModal {
  const { MSG_TITLE_MODAL_DELETE_PAY_AUTO, MSG_MODAL_DELETE_PAY_AUTO } = texts();
  return {
    icon: marks.warning,
    title: MSG_TITLE_MODAL_DELETE_PAY_AUTO,
    content: filled(MSG_MODAL_DELETE_PAY_AUTO, planLabel(plan), card.numMetodo),
    actions: [leaves('Cancelar', 'cancel'), closes('Eliminar', 'delete')],
  };
}

export function debitEnded(card: MetodoPagoRecord, plan: CaratulaContrato): PropsModal {
  const { MSG_TITLE_MODAL_SUCCESS_DELETE_PAY_AUTO, MSG_MODAL_SUCCESS_DELETE_PAY_AUTO } = texts();
  const content = filled(MSG_MODAL_SUCCESS_DELETE_PAY_AUTO, planLabel(plan), card.numMetodo);
  return done(MSG_TITLE_MODAL_SUCCESS_DELETE_PAY_AUTO, content, 'Aceptar');
}
