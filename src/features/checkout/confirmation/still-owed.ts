import dayjs from 'dayjs';
import { GlobalData } from '@/core/global-data';
import { readAt, readText } from '@/core/read';
import type { Route } from '@/core/route-types';
import { getValueFromAsyncStorage, setValueFromAsyncStorage } from '@/core/stored-values';
import { consultaValorAnticipo } from '@/services/collection';
import { readBills } from '@/session/bills';
import { reactivationDebt } from '@/session/reactivation';
import { resetStackAndNavigate, saveStackNavigations } from '@/shell/navigation';
import type { PropsModal } from '@/shell/notice-types';
import { kindOf, type PagoInfo, type PaymentKind } from '@/shell/payments/payment-context';
import { matterOf, readState } from '../bank/transfer';
import { paidContract } from '../paid-contract';

const notOwed = (title: string, content: string): PropsModal => ({
  title,
  content,
  textoBtn: 'Entendido',
  onPressClose: () => resetStackAndNavigate('InicioPago'),
});

const changed = (title: string, content: string, ...list: Route[]): PropsModal => ({
  title,
  content,
  textoBtn: 'Revisar',
  onPressClose: () => saveStackNavigations([{ name: 'InicioPago' }, ...list]),
});

const PAID_BILL = notOwed(
  'Esta factura ya no está pendiente',
  'No te cobramos nada. Es posible que ya esté pagada: revisa tu historial de pagos.',
);

const UNCLEAR_BILL = changed(
  'No sabemos si esta factura ya está pagada',
  'No te cobramos nada. Revisa tu historial de pagos: si el pago no aparece, inténtalo más tarde.',
  { name: 'HistorialPagos' },
);

interface PaidBill {
  matter: string;
  transaction: string;
  paidAt: string;
}

const KEY = 'paidBills';

/** Those of the last day: by then the service has long stopped listing what was paid. */
async function storedBills(): Promise<PaidBill[]> {
  const stored = await getValueFromAsyncStorage<PaidBill[]>(KEY);
  return (stored ?? []).filter(({ paidAt }) => dayjs().diff(paidAt, 'hour') < 24);
}

const inMemory = (matter: string) => `transaction ${matter}`;

/**
 * Remembers for a day with which transaction the member has paid, if it is a bill. On a full phone only
 * memory does.
 */
export async function keepIfBill(pagoInfo: PagoInfo, id?: string | number): Promise<void> {
  if (kindOf(pagoInfo) !== 'bill' || !id) return;
  const paid = {
    matter: matterOf(pagoInfo),
    transaction: String(id),
    paidAt: dayjs().toISOString(),
  };
  GlobalData.setItem(inMemory(paid.matter), paid.transaction);
  try {
    const others = (await storedBills()).filter(({ matter }) => matter !== paid.matter);
    await setValueFromAsyncStorage(KEY, [paid, ...others]);
  } catch {
    // The payment goes on all the same.
  }
}

/** The service may go on listing a bill for some time after it was paid. */
async function checkPaidBill(pagoInfo: PagoInfo): Promise<PropsModal | undefined> {
  const matter = matterOf(pagoInfo);
  const id =
    GlobalData.getItem(inMemory(matter)) ??
    (await storedBills()).find((paid) => paid.matter === matter)?.transaction;
  if (typeof id !== 'string') return undefined;
  const state = await readState(id);
  // The bank may refuse a payment later: what the member has seen of its result isn't the last word.
  if (state === 'STATE_REJECTED_TRANSACTION') return undefined;
  return state === 'STATE_SUCCESS_TRANSACTION' ? PAID_BILL : UNCLEAR_BILL;
}

async function checkBill(payment: PagoInfo<'bill'>): Promise<PropsModal | undefined> {
  const { fechaInicioPeriodo, valorPeriodo } = payment.datosAdicionales.facturaSeleccionada;
  const contract = paidContract(payment);
  if (!contract) throw new Error('El contrato ya no está entre los del usuario');
  const { bills, unread } = await readBills(contract);
  const same = bills.filter((one) => one.fechaInicioPeriodo === fechaInicioPeriodo);
  if (same.some((one) => Number(one.valorPeriodo) === Number(valorPeriodo)))
    return checkPaidBill(payment);
  if (same.length > 0) {
    return changed(
      'El valor de tu factura cambió',
      'No te cobramos nada. Revisa el nuevo valor antes de pagar.',
      { name: 'PagarFactura' },
    );
  }
  if (unread > 0) throw new Error('La factura puede estar entre las que no se leen');
  return PAID_BILL;
}

async function checkReactivation({ requestBody }: PagoInfo): Promise<PropsModal | undefined> {
  const { codPlan, codProducto, numContrato, numFamilia } = requestBody.requestCabecera;
  const { ivaTotal } = requestBody.requestRecaudoConcepto;
  const debt = await reactivationDebt({
    plan: codPlan,
    product: codProducto,
    number: numContrato,
    family: numFamilia,
  });
  if (!debt) {
    return notOwed(
      'Esta reactivación ya no está pendiente',
      'No te cobramos nada. Es posible que ya esté pagada.',
    );
  }
  if (Number(debt.saldoAFecha) === Number(ivaTotal)) return undefined;
  return changed(
    'El valor de tu reactivación cambió',
    'No te cobramos nada. Revisa el nuevo valor antes de pagar.',
  );
}

async function checkAdvance(payment: PagoInfo<'advance'>): Promise<PropsModal | undefined> {
  const { codPlan, codProducto, numContrato, numFamilia } = payment.requestBody.requestCabecera;
  const { dataBody } = await consultaValorAnticipo({
    requestCabecera: { codPlan, codProducto, numContrato, numFamilia },
  });
  if (!readText(readAt(dataBody, 'responseCabecera', 'messageCode')))
    throw new Error('No se pudo consultar el anticipo');
  const first = readText(readAt(dataBody, 'responseConsultaAnticipo', 'mesInicioAnticipo'));
  if (first === payment.datosAdicionales.infoAnticipo.mesInicioAnticipo) return undefined;
  return changed(
    'Los meses que puedes anticipar cambiaron',
    'No te cobramos nada. Es posible que estos ya estén pagados: revisa cuáles puedes pagar ahora.',
    { name: 'PagoAnticipado' },
  );
}

type Check<Kind extends PaymentKind = PaymentKind> = (
  payment: PagoInfo<Kind>,
) => Promise<PropsModal | undefined>;

const CHECKS: { [Kind in PaymentKind]: Check<Kind> | null } = {
  bill: checkBill,
  reactivation: checkReactivation,
  advance: checkAdvance,
  // These are paid in parts of any amount, or as often as the member likes.
  inclusion: null,
  newContract: null,
  cards: null,
  vouchers: null,
};

/** A notice for what has been paid or has changed since the member chose it: on another phone, at a counter. */
export async function noLongerOwed(pagoInfo: PagoInfo): Promise<PropsModal | undefined> {
  const check = CHECKS[kindOf(pagoInfo)] as Check | null;
  return check?.(pagoInfo);
}
