import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { useDrawnEvent } from '@/shell/screen/use-drawn-event';
import { withParams } from '@/shell/screen/with-params';
import { PaymentDetail } from '../detail/payment-detail';
import type { InclusionParams } from './inclusion-payment';

function PayInclusion({ pagoInfo }: InclusionParams) {
  const { codProducto, numContrato } = pagoInfo.requestBody.requestCabecera;
  useDrawnEvent(FIREBASE_EVENTS.PAYMENT_DETAIL, { description: 'Ingresa a detalle pago' });
  return (
    <PaymentDetail
      pagoInfo={pagoInfo}
      kind="request"
      step={2}
      product={codProducto}
      rows={[
        ['Contrato', `No. ${numContrato}`],
        ['Número de solicitud', pagoInfo.datosAdicionales.infoInclusion.solicitud],
      ]}
      isLimited
    />
  );
}

export const DetallePagoInclusion = withParams<'DetallePagoInclusion'>(
  'pagoInfo',
  'SolicitudInclusion',
  PayInclusion,
);
