import { Stepper } from '@/kit/stepper/stepper';
import { ScreenTitle } from '../screen/screen-title';
import { PAYMENTS, type PaymentKind } from './payment-context';

/** The screens of a payment, from the one where it begins. */
type Stage = 'start' | 'earlier' | 'detail' | 'payer' | 'confirmation' | 'bank' | 'result';

const steps = (...labels: string[]) => labels.map((label) => ({ label }));

const SHORT = steps('Resumen', 'Pago', 'Confirmación');
const LONG = steps('Resumen', 'Datos', 'Pago', 'Confirmación');
const REQUEST = steps('Solicitud', 'Detalle', 'Pago', 'Confirmación');
const INCLUSION = steps('Solicitud', 'Detalle', 'Pago', 'Confirmacion');
const ADVANCE = steps('Valor a pagar', 'Detalle', 'Pago', 'Confirmación');
const ADVANCE_END = steps('Volver a pagar', 'Detalle', 'Pago', 'Confirmacion');
const CARDS = steps('Detalle', 'Pago', 'Resumen');
const REACTIVATION = steps('Resumen', 'Datalle', 'Pago', 'Confirmación');
const BANK = steps('Resumen', 'Datos', 'Pago', 'Confirmacion');

type Step = readonly [reached: number, of: ReturnType<typeof steps>];

/** How far the member has come, and what the steps are called, as each screen has them. */
const STEPS: Record<PaymentKind, { readonly [At in Stage]?: Step }> = {
  bill: {
    start: [1, SHORT],
    detail: [1, SHORT],
    payer: [2, LONG],
    confirmation: [3, SHORT],
    result: [4, LONG],
  },
  advance: {
    start: [1, ADVANCE],
    detail: [1, ADVANCE],
    payer: [2, ADVANCE],
    confirmation: [3, ADVANCE_END],
    result: [3, ADVANCE_END],
  },
  inclusion: {
    start: [1, REQUEST],
    earlier: [1, INCLUSION],
    detail: [2, INCLUSION],
    payer: [2, REQUEST],
    confirmation: [3, REQUEST],
    result: [4, REQUEST],
  },
  newContract: {
    start: [1, REQUEST],
    earlier: [2, REQUEST],
    detail: [2, REQUEST],
    payer: [2, REQUEST],
    confirmation: [3, REQUEST],
    result: [4, REQUEST],
  },
  reactivation: {
    start: [1, REACTIVATION],
    detail: [2, REACTIVATION],
    payer: [2, steps('Resumen', 'Detalle', 'Confirmación')],
    confirmation: [3, REACTIVATION],
    result: [4, steps('Resumen', 'Detalle', 'Pago', 'Confirmación')],
  },
  cards: { start: [1, CARDS], detail: [2, CARDS], payer: [2, CARDS], confirmation: [3, CARDS] },
  vouchers: {
    start: [1, LONG],
    detail: [1, LONG],
    payer: [2, LONG],
    confirmation: [3, LONG],
    result: [4, LONG],
  },
};

export interface PaymentTitleProps {
  of: PaymentKind;
  at: Stage;
  /** Where it isn't the payment's own. */
  title?: string;
}

/** The head of every screen of a payment. */
export function PaymentTitle({ of, at, title = PAYMENTS[of].title }: PaymentTitleProps) {
  const step = at === 'bank' ? ([3, BANK] as const) : STEPS[of][at];
  return (
    <ScreenTitle title={title}>
      {step && <Stepper variant="outlined" activeStep={step[0]} steps={step[1]} />}
    </ScreenTitle>
  );
}
