/*
 * Shows the request number and the amount of a new contract's payment, and leaves the choice of
 * method to the shell's PaymentDetail. The data were entered in NewContractForm and come along as
 * newContractData.
 */
import { GlobalData } from '@/core/global-data';
import type { PaymentStartParams } from '@/shell/payments/payment-context';
import { PaymentDetail } from '@/shell/payments/payment-detail';
import { PaymentSummary } from '@/shell/payments/payment-summary';
import type { AccessCheck } from '@/shell/screen/access';
import { mayUse } from '@/shell/screen/contract-checks';
import { withParams } from '@/shell/screen/with-params';
import { newContractOrder } from './new-contract-payment';

const START = 'PagoContratoNuevo';

/**
 * Made once outside the component, so each render passes the same array.
 */
const ACCESS: AccessCheck[] = [mayUse('PAGO_CONTRATO_NUEVO')];

function PayNewContract({ pagoInfo: { datosAdicionales } }: PaymentStartParams<'newContract'>) {
  const { numSolicitud, ivaTotal } = datosAdicionales.newContractData;
  return (
    <PaymentDetail
      kind="newContract"
      checks={ACCESS}
      summary={
        <PaymentSummary rows={[['Número de solicitud:', numSolicitud]]} total={Number(ivaTotal)} />
      }
      order={() => newContractOrder(datosAdicionales)}
      typedAmount={Number(ivaTotal)}
      methodLabel={GlobalData.StringConstants.MSG_SELECCIONA_TU_METODO_PAGO_CONTRATO_NUEVO}
    />
  );
}

/**
 * The route's name starts with a small letter, unlike this export, and has to be written the same
 * way in ListaAbonos.
 */
export const DetallePagoContratoNuevo = withParams<'detallePagoContratoNuevo'>(
  'pagoInfo',
  START,
  PayNewContract,
);
