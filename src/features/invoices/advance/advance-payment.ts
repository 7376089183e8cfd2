import { wholePesos } from '@/core/money';
import type { InfoAnticipo, ValoresLiquidacion } from '@/services/collection-records';
import { collectionHeader } from '@/session/payer-and-header';
import type { Order } from '@/shell/payments/checkout-entry';
import type { PaymentData } from '@/shell/payments/payment-context';

const ADVANCE_CONCEPT = 10;

/** The settlement as the collection service keeps it; the order of the codes counts. */
export function settlementSummary(info: InfoAnticipo, settlement: ValoresLiquidacion): string {
  return [
    ['VCM', info.valorCuotaMes],
    ['VDC', info.valorDescuentoComercial],
    ['VTC', info.valorTotalCuota],
    ['SAF', info.saldoAFavor],
    ['LME', info.listaMes?.join(',')],
    ['MIA', info.mesInicioAnticipo],
    ['TAN', info.totalAnexos],
    ['DAN', settlement.descuentoAnticipo],
    ['VIV', settlement.valorIVA],
    ['BAL', settlement.baseALiquidar],
    ['NAP', settlement.netoAPagar],
    ['ANE', settlement.anexo],
    ['NSF', settlement.netoAPagarMenosSaldoAFavor],
    ['CMA', settlement.cantidad],
    ['DSF', info.descuentoSaldoAFavor],
    ['VPA', settlement.netoAPagar],
  ]
    .map(([code, value]) => `${code}:${value ?? ''}`)
    .join('|');
}

/** Months of the selected contract. */
export function advanceOrder(datosAdicionales: PaymentData['advance']): Order<'advance'> {
  const { infoAnticipo, valoresLiquidacion } = datosAdicionales;
  const { netoAPagar, valorIVA, cantidad } = valoresLiquidacion;
  const summary = settlementSummary(infoAnticipo, valoresLiquidacion);
  return {
    requestCabecera: collectionHeader(ADVANCE_CONCEPT),
    request: { ivaTotal: wholePesos(netoAPagar), cantidad, ivaValor: wholePesos(valorIVA) },
    valoresAdicionales: [{ nombre: 'PagoAnticipo', valor: summary }],
    datosAdicionales,
  };
}
