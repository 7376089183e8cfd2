import { wholePesos } from '@/core/money';
import type { PagoInfo } from '@/services/payment-context';
import { collectionHeader } from '@/session/payment-request';
import type { ContractRecord } from '@/session/records';
import { preparePayment } from '../prepared-payment';
import type { InfoAnticipo, Settlement } from './advance';

const ADVANCE_CONCEPT = 10;

/** The settlement as the collection service keeps it; the order of the codes counts. */
export function settlementSummary(info: InfoAnticipo, settlement: Settlement): string {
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

export function advancePayment(
  contract: ContractRecord,
  info: InfoAnticipo,
  settlement: Settlement,
): PagoInfo {
  const { netoAPagar, valorIVA, cantidad } = settlement;
  return preparePayment({
    requestCabecera: collectionHeader(ADVANCE_CONCEPT, contract),
    request: {
      idMetodoPago: null,
      ivaTotal: wholePesos(netoAPagar),
      cantidad,
      ivaValor: wholePesos(valorIVA),
    },
    valoresAdicionales: [{ nombre: 'PagoAnticipo', valor: settlementSummary(info, settlement) }],
    datosAdicionales: {
      title: 'Pago Anticipado',
      conceptoDetalle: 'FR-ANT',
      infoAnticipo: info,
      datosCompra: { numContrato: contract.numContrato, valorTotal: wholePesos(netoAPagar) },
    },
    onBack: 'DetallePagoAnticipado',
  });
}
