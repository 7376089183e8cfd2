import { PaymentDetail } from '@/shell/payments/payment-detail';
import { PaymentSummary } from '@/shell/payments/payment-summary';
import { withParams } from '@/shell/screen/with-params';
import { type ReactivationParams, reactivationOrder } from './reactivation-payment';

/** What it costs to have the contract back; only a bank transfer pays for it. */
function PayReactivation(params: ReactivationParams) {
  const { numContract, reactivadoSaldoAFecha } = params.contractToReactivate;
  return (
    <PaymentDetail
      kind="reactivation"
      title="Reactivación de contrato"
      summary={
        <PaymentSummary
          title="Detalle del pago"
          rows={[['Contrato', `No. ${numContract}`]]}
          total={reactivadoSaldoAFecha}
        />
      }
      order={() => reactivationOrder(params)}
    />
  );
}

export const ComprarReactivacion = withParams<'ComprarReactivacion'>(
  'contractToReactivate',
  'InicioPago',
  PayReactivation,
);
