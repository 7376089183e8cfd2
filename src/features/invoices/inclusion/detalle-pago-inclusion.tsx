/*
 * Shows the payment for an inclusion, with contract, request number and amount, where the member
 * picks how to pay. The data come along from the inclusion form in pagoInfo, and the shell's
 * PaymentDetail does the rest, with inclusionOrder at hand to build the order.
 */
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { GlobalData } from '@/core/global-data';
import type { PaymentStartParams } from '@/shell/payments/payment-context';
import { PaymentDetail } from '@/shell/payments/payment-detail';
import { PaymentSummary } from '@/shell/payments/payment-summary';
import { useDrawnEvent } from '@/shell/screen/use-drawn-event';
import { withParams } from '@/shell/screen/with-params';
import { useCurrentContract } from '@/shell/use-current-contract';
import { inclusionOrder } from './inclusion-payment';

function PayInclusion({ pagoInfo: { datosAdicionales } }: PaymentStartParams<'inclusion'>) {
  // The amount becomes a number for the total and for typedAmount, while inclusionOrder takes it
  // from datosAdicionales as it is.
  const { solicitud, valor } = datosAdicionales.infoInclusion;
  const { numContrato } = useCurrentContract();
  useDrawnEvent(FIREBASE_EVENTS.PAYMENT_DETAIL, { description: 'Ingresa a detalle pago' });
  return (
    <PaymentDetail
      kind="inclusion"
      summary={
        <PaymentSummary
          rows={[
            ['Contrato', `No. ${numContrato}`],
            ['Número de solicitud', solicitud],
          ]}
          total={Number(valor)}
        />
      }
      order={() => inclusionOrder(datosAdicionales)}
      typedAmount={Number(valor)}
      methodLabel={GlobalData.StringConstants.MSG_SELECCIONA_TU_METODO_PAGO_CONTRATO_NUEVO}
    />
  );
}

export const DetallePagoInclusion = withParams<'DetallePagoInclusion'>(
  'pagoInfo',
  'SolicitudInclusion',
  PayInclusion,
);
