/*
 * Shows the earlier payments for a new contract's request, then leads to its detail with the same
 * pagoInfo.
 */
import { goTo, navigationRef } from '@/shell/navigation';
import type { PaymentStartParams } from '@/shell/payments/payment-context';
import { mayUse } from '@/shell/screen/contract-checks';
import { withParams } from '@/shell/screen/with-params';
import { EarlierPayments } from '../requests/earlier-payments';

const DETAIL = 'detallePagoContratoNuevo';

/**
 * No counts rule is passed here, unlike for inclusions, where the payment's description decides.
 */
const NewContractPayments = ({ pagoInfo }: PaymentStartParams<'newContract'>) => (
  <EarlierPayments
    of="newContract"
    title="Pago contrato nuevo"
    numSolicitud={pagoInfo.datosAdicionales.newContractData.numSolicitud}
    check={mayUse('PAGO_CONTRATO_NUEVO')}
    skip={() => navigationRef.navigate(DETAIL, { pagoInfo })}
    onContinue={() => goTo(DETAIL, { pagoInfo })}
  />
);

export const ListaAbonos = withParams<'ListaAbonos'>(
  'pagoInfo',
  'PagoContratoNuevo',
  NewContractPayments,
);
