/*
 * Turns a purchase into the route parameters of the checkout and navigates there. The stored card
 * is settled first, then the payer is read while the request is built, and navigation comes last,
 * so the next screen finds both ready. What is sent depends on whether the method is PSE.
 */
import { removeValueFromAsyncStorage, setValueFromAsyncStorage } from '@/core/stored-values';
import type { CheckoutRouteParams, InfoVales, MetodoPagoOption } from '@/services/payment-context';
import { ObserverContracts } from '@/session/observer-contracts';
import { collectionHeader, signedInPayer } from '@/session/payment-request';
import { navigationRef } from '@/shell/navigation';
import { isCard, PSE } from '@/shell/payments/payment-options';

/**
 * The two optional payment fields are swapped for a whole method and a required number of
 * instalments; createRequest() derives idMetodoPago itself.
 */
export interface DatosCompraVales extends Omit<InfoVales, 'idMetodoPago' | 'numCuotas'> {
  method: MetodoPagoOption;
  numCuotas: number;
}

/** The checkout prefers the stored card once it has paid: none may be left from an earlier try. */
const keepCard = (method: MetodoPagoOption) =>
  isCard(method)
    ? setValueFromAsyncStorage('idMetodoPago', method.id)
    : removeValueFromAsyncStorage('idMetodoPago');

/** Hands a purchase to the checkout. */
export async function createRequest({ method, numCuotas, ...purchase }: DatosCompraVales) {
  const { idProduct, idCiudadContrato } = ObserverContracts.contractSelected;
  const { tieneCategoria, categoria, tipoVale } = purchase;
  // Decides on the method code, on whether idMetodoPago and the instalments are sent, and on what
  // infoVales holds. It is not the same as "not a card": a counter payment also gets code '1' and
  // sends its id.
  const fromPSE = method.id === PSE.id;
  // Awaited before navigating, so that the checkout cannot read a card from an earlier choice.
  await keepCard(method);
  const params: CheckoutRouteParams = {
    tieneCategoria,
    categoria,
    tipoVale,
    flux: 'vales',
    pagoInfo: {
      requestBody: {
        requestCabecera: collectionHeader(Number(idProduct) === 10 ? 6 : 7),
        requestRecaudoConcepto: {
          ivaTotal: purchase.totalPagar,
          cantidad: purchase.cantidadVales,
          ivaValor: purchase.valorIva,
          ...(categoria && { categoria }),
          numFamilia: purchase.numFamilia,
          numUsuario: '1',
          origenPago: '2',
          ciudad: idCiudadContrato,
          pagador: await signedInPayer(),
          tipoMetodoPago: fromPSE ? '2' : '1',
          ...(!fromPSE && { idMetodoPago: method.id }),
        },
        ...(!fromPSE && { valoresAdicionales: [{ nombre: 'numCuotasTC', valor: numCuotas }] }),
      },
      datosAdicionales: {
        title: 'Compra de vales',
        infoVales: fromPSE ? purchase : { ...purchase, numCuotas, idMetodoPago: method.id },
        conceptoDetalle: 'FR-PIN',
      },
      navigationActions: { onBack: 'ComprarVales', onClose: 'InicioVales', fromPSE },
    },
  };
  navigationRef.navigate('DatosPagador', params);
}
