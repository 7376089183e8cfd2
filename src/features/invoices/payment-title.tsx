/*
 * Draws a screen title with a stepper below it, whose labels depend on the kind of payment.
 */
import { Stepper } from '@/kit/stepper/stepper';
import { ScreenTitle } from '@/shell/screen/screen-title';

const steps = (...labels: string[]) => labels.map((label) => ({ label }));

/**
 * The keys are also the values that `kind` accepts, by way of keyof typeof, so a list added here
 * can be used at once.
 */
const STEPS = {
  bill: steps('Resumen', 'Pago', 'Confirmación'),
  request: steps('Solicitud', 'Detalle', 'Pago', 'Confirmación'),
  advance: steps('Valor a pagar', 'Detalle', 'Pago', 'Confirmación'),
};

export interface PaymentTitleProps {
  title: string;
  kind: keyof typeof STEPS;
  step: number;
}

/** The head of a payment's own screens; the checkout counts on from here. */
export const PaymentTitle = ({ title, kind, step }: PaymentTitleProps) => (
  <ScreenTitle title={title}>
    <Stepper variant="outlined" steps={STEPS[kind]} activeStep={step} />
  </ScreenTitle>
);
