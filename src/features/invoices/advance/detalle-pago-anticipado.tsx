import type { PagoInfo } from '@/services/payment-context';
import { withParams } from '@/shell/screen/with-params';
import { PaymentDetail } from '../detail/payment-detail';
import { goToPayments } from '../go-to-payments';

function PayAdvance({ pagoInfo }: { pagoInfo: PagoInfo }) {
  const { codProducto, numContrato } = pagoInfo.requestBody.requestCabecera;
  return (
    <PaymentDetail
      pagoInfo={pagoInfo}
      kind="advance"
      step={1}
      product={codProducto}
      rows={[['Contrato', `No. ${numContrato}`]]}
      leave={goToPayments}
    />
  );
}

export const DetallePagoAnticipado = withParams<{ pagoInfo: PagoInfo }>(
  'pagoInfo',
  'PagoAnticipado',
  PayAdvance,
);
