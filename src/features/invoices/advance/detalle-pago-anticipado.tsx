import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { wholePesos } from '@/core/money';
import { signedInDocument } from '@/session/signed-in-person';
import type { PaymentStartParams } from '@/shell/payments/payment-context';
import { PaymentDetail } from '@/shell/payments/payment-detail';
import { PaymentSummary } from '@/shell/payments/payment-summary';
import { withParams } from '@/shell/screen/with-params';
import { useCurrentContract } from '@/shell/use-current-contract';
import { advanceOrder } from './advance-payment';

async function report(): Promise<void> {
  const { tipoIdentificacion, numIdentificacion } = await signedInDocument();
  reportFirebaseEvent(FIREBASE_EVENTS.CONTINUE_ADVANCE_PAYMENT, {
    description: 'Usuario continuó con pago anticipado',
    document_type: tipoIdentificacion,
    document_number: numIdentificacion,
  });
}

function PayAdvance({ pagoInfo: { datosAdicionales } }: PaymentStartParams<'advance'>) {
  const { numContrato } = useCurrentContract();
  return (
    <PaymentDetail
      kind="advance"
      summary={
        <PaymentSummary
          rows={[['Contrato', `No. ${numContrato}`]]}
          total={wholePesos(datosAdicionales.valoresLiquidacion.netoAPagar)}
        />
      }
      order={() => advanceOrder(datosAdicionales)}
      onContinue={() => void report().catch(() => {})}
    />
  );
}

export const DetallePagoAnticipado = withParams<'DetallePagoAnticipado'>(
  'pagoInfo',
  'PagoAnticipado',
  PayAdvance,
);
