import { moduleAccess } from '@/session/access-by-day';
import { goTo, navigationRef } from '@/shell/navigation';
import { withParams } from '@/shell/screen/with-params';
import { EarlierPayments } from '../requests/earlier-payments';
import type { NewContractParams } from './new-contract-payment';

const DETAIL = 'detallePagoContratoNuevo';

const NewContractPayments = ({ pagoInfo }: NewContractParams) => (
  <EarlierPayments
    title="Pago contrato nuevo"
    step={2}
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
