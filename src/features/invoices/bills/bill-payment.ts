import { isBrimora } from '@/session/bills';
import { ObserverContracts } from '@/session/observer-contracts';
import { collectionHeader } from '@/session/payer-and-header';
import type { Order } from '@/shell/payments/checkout-entry';
import type { PaymentData } from '@/shell/payments/payment-context';

/** A bill of the selected contract. */
export function billOrder(datosAdicionales: PaymentData['bill']): Order<'bill'> {
  const contract = ObserverContracts.contractSelected;
  const { valorPeriodo, ivaValor } = datosAdicionales.facturaSeleccionada;
  return {
    requestCabecera: collectionHeader(isBrimora(contract) ? 1 : 2, contract),
    request: {
      cantidad: 1,
      ivaTotal: valorPeriodo,
      ivaValor,
      ciudad: contract.idCiudadContrato,
    },
    datosAdicionales,
  };
}
