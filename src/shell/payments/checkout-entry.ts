import { totalToPay } from '@/core/money';
import type { RecaudoConceptoRequest } from '@/services/collection-records';
import { signedInPayer } from '@/session/payer-and-header';
import { navigationRef } from '../navigation';
import {
  type CheckoutRouteParams,
  factsOf,
  type MetodoPagoOption,
  PAYMENTS,
  type PagoInfo,
  type PaymentData,
  type PaymentKind,
  titled,
} from './payment-context';
import { forgetChoice, rememberChoice } from './payment-entries';
import { isCard, PSE } from './payment-options';

type Request = RecaudoConceptoRequest['requestRecaudoConcepto'];

/** All of a payment but who pays and how. */
export interface Order<Kind extends PaymentKind = PaymentKind> {
  requestCabecera: RecaudoConceptoRequest['requestCabecera'];
  request: Omit<Request, 'idMetodoPago' | 'tipoMetodoPago' | 'numUsuario' | 'origenPago'>;
  valoresAdicionales?: RecaudoConceptoRequest['valoresAdicionales'];
  datosAdicionales: PaymentData[Kind];
}

export interface WayToPay {
  method: MetodoPagoOption;
  instalments: number;
}

/** What the collection service wants to read of each payment in place of a card. */
const TRANSFERS: Record<PaymentKind, Pick<Request, 'idMetodoPago' | 'tipoMetodoPago'>> = {
  bill: { tipoMetodoPago: '4' },
  advance: { tipoMetodoPago: '4', idMetodoPago: null },
  inclusion: { tipoMetodoPago: '4', idMetodoPago: null },
  newContract: { tipoMetodoPago: '4', idMetodoPago: null },
  reactivation: { tipoMetodoPago: '2' },
  cards: { tipoMetodoPago: '4', idMetodoPago: null },
  vouchers: { tipoMetodoPago: '2' },
};

export async function preparePayment<Kind extends PaymentKind>(
  kind: Kind,
  order: Order<Kind>,
  { method, instalments }: WayToPay,
): Promise<PagoInfo<Kind>> {
  totalToPay(order.request.ivaTotal);
  const { onBack, onClose } = PAYMENTS[kind];
  const fromPSE = method.id === PSE.id;
  // Orders of member cards bring their own instalments, after the people, for every way to pay.
  const counted = !fromPSE && kind !== 'cards';
  const valoresAdicionales = [
    ...(counted ? [{ nombre: 'numCuotasTC', valor: instalments }] : []),
    ...(order.valoresAdicionales ?? []),
  ];
  return {
    requestBody: {
      requestCabecera: order.requestCabecera,
      requestRecaudoConcepto: {
        numUsuario: '1',
        origenPago: '2',
        ...order.request,
        pagador: order.request.pagador ?? (await signedInPayer()),
        ...(fromPSE ? TRANSFERS[kind] : { tipoMetodoPago: '1', idMetodoPago: method.id }),
      },
      ...(valoresAdicionales.length > 0 && { valoresAdicionales }),
    },
    datosAdicionales: titled(kind, order.datosAdicionales),
    navigationActions: { onBack, onClose, fromPSE },
  };
}

/** A saved card goes straight to the confirmation, unless it must be asked first who pays. */
export async function openCheckout(
  pagoInfo: PagoInfo,
  method: MetodoPagoOption,
  more?: Partial<CheckoutRouteParams>,
): Promise<void> {
  // A successful payment makes the remembered card the preferred one: forget that of an earlier attempt.
  if (isCard(method)) await rememberChoice('idMetodoPago', method.id);
  else await forgetChoice('idMetodoPago');
  const { needsAdult, flux } = factsOf(pagoInfo);
  const next = isCard(method) && !needsAdult ? 'ConfirmacionPago' : 'DatosPagador';
  navigationRef.navigate(next, { ...more, flux, pagoInfo });
}
