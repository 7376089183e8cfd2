import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { moduleAccess } from '@/session/access-by-day';
import { goTo, reloadHoldingStack } from '@/shell/navigation';
import { withParams } from '@/shell/screen/with-params';
import { EarlierPayments } from '../requests/earlier-payments';
import type { InclusionParams } from './inclusion-payment';

const DETAIL = 'DetallePagoInclusion';

function InclusionPayments({ pagoInfo }: InclusionParams) {
  const { title, infoInclusion } = pagoInfo.datosAdicionales;

  function proceed() {
    reportFirebaseEvent(FIREBASE_EVENTS.INCLUSION_PAYMENTS_CONTINUE, {
      description: 'Usuario continuó a detalle de pago de inclusión',
      request_number: infoInclusion.solicitud,
    });
    goTo(DETAIL, { pagoInfo });
  }

  return (
    <EarlierPayments
      title={title}
      step={1}
      numSolicitud={infoInclusion.solicitud}
      check={[() => moduleAccess('PAGO_INCLUSION'), 'notAccess']}
      counts={({ descripcionPago }) => descripcionPago === 'INCLUSION BENEFICIARIO'}
      skip={() => reloadHoldingStack(DETAIL, { pagoInfo })}
      onContinue={proceed}
    />
  );
}

export const ListaAbonosInclusion = withParams<'ListaAbonosInclusion'>(
  'pagoInfo',
  'SolicitudInclusion',
  InclusionPayments,
);
