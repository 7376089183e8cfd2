import type { PaymentStartParams } from '@/services/payment-context';
import { moduleAccess } from '@/session/access-by-day';
import { goTo, navigationRef } from '@/shell/navigation';
import { withParams } from '@/shell/screen/with-params';
import { EarlierPayments } from '../requests/earlier-payments';

const DETAIL = 'detallePagoContratoNuevo';

const NewContractPayments = ({ pagoInfo }: PaymentStartParams<'newContract'>) => (
  <EarlierPayments
    of="newContract"
    title="Pago contrato nuevo"
    numSolicitud={pagoInfo.datosAdicionales.newContractData.numSolicitud}
    check={[() => moduleAccess('PAGO_CONTRATO_NUEVO'), 'notAccess']}
    skip={() => navigationRef.navigate(DETAIL, { pagoInfo })}
    onContinue={() => goTo(DETAIL, { pagoInfo })}
  />
);

export const ListaAbonos = withParams<'ListaAbonos'>(
  'pagoInfo',
  'PagoContratoNuevo',
  NewContractPayments,
);
