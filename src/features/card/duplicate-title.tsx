import { GlobalData } from '@/core/global-data';
import { Stepper } from '@/kit/stepper/stepper';
import { ScreenTitle } from '@/shell/screen/screen-title';

const STEPS = [{ label: 'Detalle' }, { label: 'Pago' }, { label: 'Resumen' }];

/** The head of an order of duplicate cards, with how far it has come. */
export const DuplicateTitle = ({ step }: { step: number }) => (
  <ScreenTitle title={GlobalData.StringConstants.TITLE_SOLICITAR_CARNE}>
    <Stepper variant="outlined" steps={STEPS} activeStep={step} />
  </ScreenTitle>
);
