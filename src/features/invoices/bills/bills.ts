import dayjs from 'dayjs';
import { readDate } from '@/core/dates';
import { GlobalData } from '@/core/global-data';
import { totalToPay } from '@/core/money';
import { consultaConcepto } from '@/services/collection';
import type { StatementPeriod } from '@/services/collection-records';
import type { PaymentData } from '@/services/payment-context';
import { ObserverContracts } from '@/session/observer-contracts';
import { collectionHeader } from '@/session/payer-and-header';
import type { ContractRecord } from '@/session/records';
import type { Order } from '@/shell/payments/checkout-entry';

export interface Bill extends StatementPeriod {
  numFactura: string;
  /** When it should be paid, and when at the latest. */
  fechaOportuna: string;
  fechaLimite: string;
  estadoFactura: 'Factura nueva' | 'Factura vencida';
}

const DAY = 'DD/MM/YYYY';
const MONTHLY = 4;
const FAILED = '9';

const isBrimora = ({ idProduct }: ContractRecord) => Number(idProduct) === 10;
const isOwed = ({ valorPeriodo }: StatementPeriod) => totalToPay(valorPeriodo) > 0;

function makeBill(period: StatementPeriod, numFactura = ''): Bill {
  const start = readDate(period.fechaInicioPeriodo);
  if (!start) throw new Error('La factura no tiene periodo');
  const last = start.date(11);
  return {
    ...period,
    numFactura,
    fechaOportuna: start.date(6).format(DAY),
    fechaLimite: last.format(DAY),
    estadoFactura: dayjs().isAfter(last, 'day') ? 'Factura vencida' : 'Factura nueva',
  };
}

/** What a contract owes, the latest month first. One that isn't paid monthly has a single bill. */
export async function readBills(contract: ContractRecord): Promise<Bill[]> {
  const {
    CANAL_INGRESO_APP: canalIngreso,
    ID_CONCEPTO_PAGOS_BRIMORA = '1',
    ID_CONCEPTO_PAGOS_OVELIA = '2',
  } = GlobalData.StringConstants;
  const concept = isBrimora(contract) ? ID_CONCEPTO_PAGOS_BRIMORA : ID_CONCEPTO_PAGOS_OVELIA;
  const { responseCabecera, responseConsultaCartera: statement } = await consultaConcepto({
    requestCabecera: { ...collectionHeader(concept, contract), canalIngreso },
  });
  if (!statement || String(responseCabecera.messageCode) === FAILED) {
    throw new Error('No se pudo consultar la cartera');
  }
  const { estadoCuenta, facturacionNoMensual, numFactura } = statement;
  const periods = estadoCuenta ?? [];
  if (Number(contract.idFrequencyPayment) === MONTHLY) {
    return periods
      .filter(isOwed)
      .map((period) => makeBill(period, numFactura))
      .reverse();
  }
  const [first] = periods;
  if (!first || !isOwed(first)) return [];
  if (!facturacionNoMensual) throw new Error('La factura no tiene periodo');
  const { fechaInicioPerFact, fechaFinPerFact } = facturacionNoMensual;
  const whole = { fechaInicioPeriodo: fechaInicioPerFact, fechaFinPeriodo: fechaFinPerFact };
  return [makeBill({ ...first, ...whole }, numFactura)];
}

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
