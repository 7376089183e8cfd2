/*
 * Reads a plan's payments, keeps the recent ones and returns the finished content of a sheet. The
 * payment frequency counts twice: for what is recent and for the text of an empty result. A failed
 * request rejects, so the caller has to deal with it.
 */
import dayjs from 'dayjs';
import { readDate } from '@/core/dates';
import { GlobalData } from '@/core/global-data';
import { TitleCase } from '@/kit/text/case-types';
import { consultaHistorico, type HistoricoPagoCuota } from '../history/payment-history';
import { planLabel } from './debit-notices';
import { LastestHistoryPay } from './lastest-history-pay';
import type { CaratulaContrato } from './plans';

const MONTHS = 6;
/** How many payments show for a contract that is paid less often than each month. */
const LAST_ONES = 2;

/**
 * An unreadable date counts as 0, the oldest: it sorts last, and the monthly rule drops it.
 */
const collectedAt = ({ fechaRecaudo }: HistoricoPagoCuota) =>
  readDate(fechaRecaudo)?.valueOf() ?? 0;

/**
 * A missing frequency is treated as not monthly. Payments of January, April and July then give
 * July and April; the copy keeps `sort` from reordering the caller's list.
 */
function latest(payments: readonly HistoricoPagoCuota[], frequency?: string) {
  if (frequency !== 'MENSUAL') {
    return [...payments].sort((a, b) => collectedAt(b) - collectedAt(a)).slice(0, LAST_ONES);
  }
  // Whole days count: on 15 August at 16:00 the limit is 15 February at 0:00.
  const start = dayjs().subtract(MONTHS, 'month').startOf('day').valueOf();
  return payments.filter((payment) => collectedAt(payment) >= start);
}

/** What the bottom sheet shows of a plan's payments. */
export async function readLatestPayments(plan: CaratulaContrato) {
  const { numContrato, numFamilia, informacionPago } = plan;
  const payments = await consultaHistorico({
    producto: plan.producto,
    codigoplan: plan.codigoPlan,
    numcontrato: numContrato,
    idFrequencyPayment: informacionPago?.codigoFrecuenciaPago,
  });
  const texts = GlobalData.StringConstants;
  const frequency = informacionPago?.frecuenciaPago;
  return (
    <LastestHistoryPay
      title={texts.MSG_MODAL_LAST_PAY}
      details={`@${TitleCase(planLabel(plan))} - Contrato:@  ${numContrato} - ${numFamilia}`}
      description={texts.MSG_MODAL_DESCRIPTION_LAST_PAY}
      content={latest(payments, frequency)}
      contentNull={frequency === 'ANUAL' ? texts.MSG_NO_PAYMENTS_REGISTERED_6_MONTHS : undefined}
    />
  );
}
