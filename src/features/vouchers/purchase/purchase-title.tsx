import { GlobalData } from '@/core/global-data';
import { Stepper } from '@/kit/stepper/stepper';
import { ScreenTitle } from '@/shell/screen/screen-title';

const STEPS = ['Resumen', 'Datos', 'Pago', 'Confirmación'].map((label) => ({ label }));

/** The head of a purchase before the checkout takes it over. */
export const PurchaseTitle = () => (
  <ScreenTitle title={GlobalData.StringConstants.LABEL_TITLE_COMPRAR_VALES}>
    <Stepper variant="outlined" steps={STEPS} activeStep={1} />
  </ScreenTitle>
);
