import type { InfoVales } from '@/services/payment-context';
import { ObserverContracts } from '@/session/observer-contracts';
import { collectionHeader } from '@/session/payer-and-header';
import { openCheckout, preparePayment, type WayToPay } from '@/shell/payments/checkout-entry';
import { PSE } from '@/shell/payments/payment-options';

type Purchase = Omit<InfoVales, 'idMetodoPago' | 'numCuotas'>;

/** Hands a purchase to the checkout. */
export async function createRequest(purchase: Purchase, way: WayToPay): Promise<void> {
  const { idProduct, idCiudadContrato } = ObserverContracts.contractSelected;
  const { totalPagar, cantidadVales, valorIva, categoria, numFamilia } = purchase;
  const { method, instalments } = way;
  const chosen = method.id !== PSE.id && { numCuotas: instalments, idMetodoPago: method.id };
  const order = {
    requestCabecera: collectionHeader(Number(idProduct) === 10 ? 6 : 7),
    request: {
      ivaTotal: totalPagar,
      cantidad: cantidadVales,
      ivaValor: valorIva,
      ...(categoria && { categoria }),
      numFamilia,
      ciudad: idCiudadContrato,
    },
    datosAdicionales: { infoVales: { ...purchase, ...chosen } },
  };
  await openCheckout(await preparePayment('vouchers', order, way), method);
}
