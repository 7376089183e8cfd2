/*
 * Maps a voucher purchase and the chosen way to pay onto the order that preparePayment()
 * completes. Product and city come from the contract selected at the time of the call, the amounts
 * from the purchase as given.
 */
import { ObserverContracts } from '@/session/observer-contracts';
import { collectionHeader } from '@/session/payer-and-header';
import { preparePayment, type WayToPay } from '@/shell/payments/checkout-entry';
import type { InfoVales } from '@/shell/payments/payment-context';
import { PSE } from '@/shell/payments/payment-options';

type Purchase = Omit<InfoVales, 'idMetodoPago' | 'numCuotas'>;

/** A purchase as the checkout takes it. */
export function createRequest(purchase: Purchase, way: WayToPay) {
  const { idProduct, idCiudadContrato } = ObserverContracts.contractSelected;
  const { totalPagar, cantidadVales, valorIva, categoria, numFamilia } = purchase;
  const { method, instalments } = way;
  // False for PSE, and spreading false adds nothing, so infoVales then has neither instalments nor
  // a method id.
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
  return preparePayment('vouchers', order, way);
}
