import { Stepper } from '@/kit/stepper/stepper';
import { ScreenTitle } from '@/shell/screen/screen-title';

const STEPS = ['Resumen', 'Datalle', 'Pago', 'Confirmación'].map((label) => ({ label }));

export const ReactivationTitle = ({ step }: { step: number }) => (
  <ScreenTitle title="Reactivación de contrato">
    <Stepper variant="outlined" steps={STEPS} activeStep={step} />
  </ScreenTitle>
);
