import { Stepper } from '@/kit/stepper/stepper';
import { ScreenTitle } from '@/shell/screen/screen-title';

interface RequestTitleProps {
  title: string;
  /** The first step is the choice of the patient, in the private page. */
  activeStep: 2 | 3;
  lastStep: string;
}

export function RequestTitle({ title, activeStep, lastStep }: RequestTitleProps) {
  const steps = ['Usuario', 'Autorización', lastStep].map((label) => ({ label }));
  return (
    <ScreenTitle title={title}>
      <Stepper steps={steps} activeStep={activeStep} variant="outlined" />
    </ScreenTitle>
  );
}
