import type { NewContractData, PagoInfo } from '@/services/payment-context';
import { ObserverContracts } from '@/session/observer-contracts';
import { collectionHeader } from '@/session/payment-request';
import { preparePayment } from '../prepared-payment';

export interface NewContractParams {
  pagoInfo: PagoInfo & { datosAdicionales: { newContractData: NewContractData } };
}

/** The contract has no number yet: its request's stands in its place. */
export function newContractPayment(
  newContractData: NewContractData,
): NewContractParams['pagoInfo'] {
  const { idProduct, idPlan, numSolicitud, ivaTotal } = newContractData;
  return preparePayment({
    requestCabecera: {
      ...collectionHeader(Number(idProduct) === 10 ? 3 : 4),
      codProducto: idProduct,
      codPlan: idPlan,
      numContrato: numSolicitud,
    },
    request: {
      idMetodoPago: null,
      ivaTotal,
      cantidad: 1,
      ivaValor: 0,
      ciudad: ObserverContracts.contractSelected.idCiudadContrato,
    },
    valoresAdicionales: [{ nombre: 'numSolicitud', valor: numSolicitud }],
    datosAdicionales: {
      title: 'Pago de contrato nuevo',
      conceptoDetalle: 'FR-SOL',
      newContractData,
    },
    onBack: 'detallePagoContratoNuevo',
  });
}
