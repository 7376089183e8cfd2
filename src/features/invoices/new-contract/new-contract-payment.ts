/*
 * Builds the order that the checkout takes for a new contract, out of the data gathered on the
 * way. The town alone comes from elsewhere: the contract selected in the session when the function
 * is called.
 */
import { ObserverContracts } from '@/session/observer-contracts';
import { collectionHeader } from '@/session/payer-and-header';
import type { Order } from '@/shell/payments/checkout-entry';
import type { PaymentData } from '@/shell/payments/payment-context';

/** The contract has no number yet: its request's stands in its place. */
export function newContractOrder(
  datosAdicionales: PaymentData['newContract'],
): Order<'newContract'> {
  const { idProduct, idPlan, numSolicitud, ivaTotal } = datosAdicionales.newContractData;
  // Product '10' gets the header for 3 and any other, such as '20', the one for 4. The fields
  // after the spread win over header fields of the same name.
  return {
    requestCabecera: {
      ...collectionHeader(Number(idProduct) === 10 ? 3 : 4),
      codProducto: idProduct,
      codPlan: idPlan,
      numContrato: numSolicitud,
    },
    request: {
      ivaTotal,
      cantidad: 1,
      ivaValor: 0,
      ciudad: ObserverContracts.contractSelected.idCiudadContrato,
    },
    valoresAdicionales: [{ nombre: 'numSolicitud', valor: numSolicitud }],
    datosAdicionales,
  };
}
