/*
 * Shows what was already paid for the inclusion request before the member goes on to the detail.
 * EarlierPayments gets the rule for which payments count, and two ways forward that carry the same
 * pagoInfo: skip and onContinue.
 */
import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { goTo, reloadHoldingStack } from '@/shell/navigation';
import type { PaymentStartParams } from '@/shell/payments/payment-context';
import { mayUse } from '@/shell/screen/contract-checks';
import { withParams } from '@/shell/screen/with-params';
import { EarlierPayments } from '../requests/earlier-payments';

const DETAIL = 'DetallePagoInclusion';

function InclusionPayments({ pagoInfo }: PaymentStartParams<'inclusion'>) {
  const { infoInclusion } = pagoInfo.datosAdicionales;

  // The event belongs to this way alone: skip goes to the same detail without reporting it.
  function proceed() {
    reportFirebaseEvent(FIREBASE_EVENTS.INCLUSION_PAYMENTS_CONTINUE, {
      description: 'Usuario continuó a detalle de pago de inclusión',
      request_number: infoInclusion.solicitud,
    });
    goTo(DETAIL, { pagoInfo });
  }

  return (
    <EarlierPayments
      of="inclusion"
      numSolicitud={infoInclusion.solicitud}
      check={mayUse('PAGO_INCLUSION')}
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
