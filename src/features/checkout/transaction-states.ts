import { GlobalData } from '@/core/global-data';

/** What has become of a payment: for each there is a list of the collection service's states. */
const OUTCOMES = [
  'STATE_SUCCESS_TRANSACTION',
  'STATE_PENDING_TRANSACTION',
  'STATE_REJECTED_TRANSACTION',
] as const;

export type PaymentOutcome = (typeof OUTCOMES)[number];

export const isState = (
  state: string,
  name: PaymentOutcome | 'STATE_CHANGE_MSG_PENDING_TRANSACTION',
) => GlobalData.StringConstants[name].split(',').includes(state);

/** Fails for a state in none of the lists: then nobody has said what has become of the payment. */
export function readOutcome(state: string): PaymentOutcome {
  const outcome = OUTCOMES.find((name) => isState(state, name));
  if (!outcome) throw new Error(`El estado "${state}" no dice nada del pago`);
  return outcome;
}
