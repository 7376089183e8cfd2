import { Stepper, type StepperProps } from '@/kit/stepper/stepper';
import { ScreenTitle } from '@/shell/screen/screen-title';

interface CheckoutTitleProps {
  title: string;
  steps?: StepperProps['steps'];
  step: number;
}

/** The head of each screen of a payment, with how far it has come. */
export const CheckoutTitle = ({ title, steps, step }: CheckoutTitleProps) => (
  <ScreenTitle title={title}>
    {steps && <Stepper variant="outlined" steps={steps} activeStep={step} />}
  </ScreenTitle>
);
