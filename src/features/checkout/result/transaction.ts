import { reportFirebaseEvent } from '@/core/analytics';
import { DATE_FORMATS, readDate } from '@/core/dates';
import { formatMoney } from '@/core/money';
import { getValueFromAsyncStorage } from '@/core/stored-values';
import { respuestaTransacion } from '@/services/collection';
import type { TransactionState } from '@/services/collection-records';
import { metodoPago } from '@/services/payment-methods';
import { ObserverContracts } from '@/session/observer-contracts';
import type { PagoInfo } from '@/shell/payments/payment-context';
import { type Outcome, outcomeOf } from './outcome';

export interface Transaction extends TransactionState {
  outcome: Outcome;
  fecha: string;
  valor: string;
}

/** The card that has just paid comes first from now on. Nothing depends on it. */
async function preferUsedCard(): Promise<void> {
  const idMetodoPago = await getValueFromAsyncStorage('idMetodoPago');
  if (idMetodoPago) await metodoPago('actualizar', { idMetodoPago, flagPrincipal: 1 });
}

function reportPayment(pagoInfo: PagoInfo, ticketID: string, transaction: Transaction): void {
  const { nameProduct, namePlan, numContrato } = ObserverContracts.contractSelected;
  reportFirebaseEvent(
    { key: pagoInfo.datosAdicionales.title, format: DATE_FORMATS.default },
    {
      descripcion: 'El usuario realizó un pago',
      numRef: ticketID,
      fecha: transaction.fecha,
      estadoTrans: transaction.informacionPago.estadoTransaccion,
      franquicia: transaction.comprobantePago.franquicia,
      valor: transaction.valor,
      zonaPago: 'Zona Privada',
      metodoPago: pagoInfo.requestBody.requestRecaudoConcepto.tipoMetodoPago,
      contrato: JSON.stringify({
        nombreProducto: nameProduct,
        nombrePlan: namePlan,
        numContrato,
      }),
    },
  );
}

/**
 * What the collection service knows of the payment now. It also reports the payment, and puts the card that
 * has paid first.
 */
export async function readTransaction(pagoInfo: PagoInfo, ticketID: string): Promise<Transaction> {
  const state = await respuestaTransacion(ticketID);
  const { estadoTransaccion, fechaRegistro } = state.informacionPago;
  const { valorPagado } = state.comprobantePago;
  const transaction: Transaction = {
    ...state,
    outcome: outcomeOf(estadoTransaccion, pagoInfo),
    fecha: readDate(fechaRegistro)?.format('DD/MM/YYYY') ?? '',
    // An amount that the service doesn't tell is not $0.
    valor: valorPagado && formatMoney(valorPagado),
  };
  reportPayment(pagoInfo, ticketID, transaction);
  if (transaction.outcome.kind === 'STATE_SUCCESS_TRANSACTION') preferUsedCard().catch(() => {});
  return transaction;
}
