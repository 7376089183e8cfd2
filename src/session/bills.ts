import dayjs from 'dayjs';
import { readDate } from '@/core/dates';
import { GlobalData } from '@/core/global-data';
import { isNothingOwed } from '@/core/money';
import { readNumber } from '@/core/read';
import { askForBills } from '@/services/collection';
import type { ConceptAnswer, StatementPeriod } from '@/services/collection-records';
import { collectionHeader } from './payer-and-header';
import type { ContractRecord } from './records';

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

export const isBrimora = ({ idProduct }: ContractRecord) => Number(idProduct) === 10;

/** What a contract owes, the latest month first. */
export interface Bills {
  bills: Bill[];
  /** How many more there are that can't be read, and so not be paid. */
  unread: number;
}

/** Nothing when the period doesn't say how much is owed, or since when. */
function makeBill(period: StatementPeriod, numFactura: string): Bill | undefined {
  const start = readDate(period.fechaInicioPeriodo);
  if (!start || readNumber(period.valorPeriodo) === undefined) return undefined;
  const last = start.date(11);
  return {
    ...period,
    numFactura,
    fechaOportuna: start.date(6).format(DAY),
    fechaLimite: last.format(DAY),
    estadoFactura: dayjs().isAfter(last, 'day') ? 'Factura vencida' : 'Factura nueva',
  };
}

type Statement = NonNullable<ConceptAnswer['responseConsultaCartera']>;

/** Where the frequency is missing, the statement tells: only longer periods have `facturacionNoMensual`. */
function isMonthly({ idFrequencyPayment }: ContractRecord, { facturacionNoMensual }: Statement) {
  const frequency = readNumber(idFrequencyPayment);
  return frequency === undefined ? !facturacionNoMensual : frequency === MONTHLY;
}

/** The periods that have a bill of their own: a contract that isn't paid monthly has a single one. */
function billedPeriods(contract: ContractRecord, statement: Statement): StatementPeriod[] {
  const { estadoCuenta, facturacionNoMensual } = statement;
  if (isMonthly(contract, statement)) return estadoCuenta;
  const { fechaInicioPerFact = '', fechaFinPerFact = '' } = facturacionNoMensual ?? {};
  const whole = { fechaInicioPeriodo: fechaInicioPerFact, fechaFinPeriodo: fechaFinPerFact };
  return estadoCuenta.slice(0, 1).map((first) => ({ ...first, ...whole }));
}

/** One month that can't be read takes none of the others away. */
export async function readBills(contract: ContractRecord): Promise<Bills> {
  const {
    CANAL_INGRESO_APP: canalIngreso,
    ID_CONCEPTO_PAGOS_BRIMORA = '1',
    ID_CONCEPTO_PAGOS_OVELIA = '2',
  } = GlobalData.StringConstants;
  const concept = isBrimora(contract) ? ID_CONCEPTO_PAGOS_BRIMORA : ID_CONCEPTO_PAGOS_OVELIA;
  const { responseCabecera, responseConsultaCartera: statement } = await askForBills({
    requestCabecera: { ...collectionHeader(concept, contract), canalIngreso },
  });
  if (!statement || String(responseCabecera.messageCode) === FAILED) {
    throw new Error('No se pudo consultar la cartera');
  }
  const owed = billedPeriods(contract, statement).filter((one) => !isNothingOwed(one.valorPeriodo));
  const bills = owed.flatMap((period) => makeBill(period, statement.numFactura) ?? []).reverse();
  if (owed.length > 0 && bills.length === 0) throw new Error('No se puede leer ninguna factura');
  return { bills, unread: owed.length - bills.length };
}
