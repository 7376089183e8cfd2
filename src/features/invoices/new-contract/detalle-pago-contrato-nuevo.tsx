import { ObserverContracts } from '@/session/observer-contracts';
import { navigationRef } from '@/shell/navigation';
import { withParams } from '@/shell/screen/with-params';
import { PaymentDetail } from '../detail/payment-detail';
import type { NewContractParams } from './new-contract-payment';

const START = 'PagoContratoNuevo';

const PayNewContract = ({ pagoInfo }: NewContractParams) => (
  <PaymentDetail
    pagoInfo={pagoInfo}
    kind="request"
    step={2}
    product={ObserverContracts.contractSelected.idProduct}
    rows={[['Número de solicitud:', pagoInfo.datosAdicionales.newContractData.numSolicitud]]}
    isLimited
    leave={() => navigationRef.navigate(START)}
  />
);

export const DetallePagoContratoNuevo = withParams<'detallePagoContratoNuevo'>(
  'pagoInfo',
  START,
  PayNewContract,
);
