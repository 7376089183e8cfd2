import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import type { PagoInfo } from '@/services/payment-context';
import { signedInDocument } from '@/session/signed-in-person';
import { withParams } from '@/shell/screen/with-params';
import { PaymentDetail } from '../detail/payment-detail';
import { goToPayments } from '../go-to-payments';

async function reportPayment(): Promise<undefined> {
  const { tipoIdentificacion, numIdentificacion } = await signedInDocument();
  reportFirebaseEvent(FIREBASE_EVENTS.CONTINUE_ADVANCE_PAYMENT, {
    description: 'Usuario continuó con pago anticipado',
    document_type: tipoIdentificacion,
    document_number: numIdentificacion,
  });
}

function PayAdvance({ pagoInfo }: { pagoInfo: PagoInfo }) {
  const { codProducto, numContrato } = pagoInfo.requestBody.requestCabecera;
  return (
    <PaymentDetail
      pagoInfo={pagoInfo}
      kind="advance"
      step={1}
      product={codProducto}
      rows={[['Contrato', `No. ${numContrato}`]]}
      beforeCheckout={reportPayment}
      leave={goToPayments}
    />
  );
}

export const DetallePagoAnticipado = withParams<'DetallePagoAnticipado'>(
  'pagoInfo',
  'PagoAnticipado',
  PayAdvance,
);
