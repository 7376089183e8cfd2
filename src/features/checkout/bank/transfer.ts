import dayjs from 'dayjs';
import { settings } from '@/core/settings';
import {
  getValueFromAsyncStorage,
  removeValueFromAsyncStorage,
  setValueFromAsyncStorage,
} from '@/core/stored-values';
import { recaudoConcepto, respuestaTransacion } from '@/services/collection';
import type { CollectionAnswer, Pagador } from '@/services/collection-records';
import { obtenerIpEnSesion } from '@/services/ip-address';
import { ObserverConnection } from '@/shell/observer-connection';
import type { PagoInfo } from '@/shell/payments/payment-context';
import { type PaymentOutcome, readOutcome } from '../transaction-states';

const KEY = 'KeyPSE';

/** What the service answered, with what the member will need to know of it later. */
interface KeptTransfer extends CollectionAnswer {
  matter: string;
  begunAt: string;
  payer: string;
}

export interface Transfer extends Pick<KeptTransfer, 'begunAt' | 'payer'> {
  id: string;
  bankPage: string;
  isPaid?: boolean;
}

function readTransfer(kept: KeptTransfer): Transfer {
  const { responseRecaudoConcepto, valoresAdicionales, begunAt, payer } = kept;
  const id = responseRecaudoConcepto?.idTransRecaudo;
  const bankPage = valoresAdicionales[0]?.valor ?? '';
  if (!id || !/^https?:/i.test(bankPage))
    throw new Error('La respuesta no trae la página del banco');
  return { id, bankPage, begunAt, payer };
}

function payerIn({ requestBody }: PagoInfo): Pagador {
  const { pagador } = requestBody.requestRecaudoConcepto;
  if (!pagador) throw new Error('Falta quien paga');
  return pagador;
}

/** In whose name the bank is paid. */
export function payerName(pagoInfo: PagoInfo): string {
  const { nombres, apellidos, numDoc } = payerIn(pagoInfo);
  return `${nombres} ${apellidos}, con documento ${numDoc}`;
}

/** What is paid for, whoever pays it and by whatever means. */
export function matterOf({ requestBody, datosAdicionales }: PagoInfo): string {
  const { requestCabecera, requestRecaudoConcepto, valoresAdicionales = [] } = requestBody;
  const { ivaTotal, cantidad, categoria } = requestRecaudoConcepto;
  const period =
    'facturaSeleccionada' in datosAdicionales &&
    datosAdicionales.facturaSeleccionada.fechaInicioPeriodo;
  const details = valoresAdicionales.filter(({ nombre }) => nombre !== 'numCuotasTC');
  return JSON.stringify([requestCabecera, ivaTotal, cantidad, categoria, period, details]);
}

/** After a day the bank's page has stopped waiting for the member. */
const isOver = ({ begunAt }: KeptTransfer) => dayjs().diff(begunAt, 'hour') >= 24;

/** The transfers that the member has begun without seeing their end, the latest first. */
async function keptTransfers(): Promise<KeptTransfer[]> {
  type Latest = KeptTransfer & { earlier?: KeptTransfer[] };
  const kept = await getValueFromAsyncStorage<Latest>(KEY);
  if (!kept) return [];
  const { earlier = [], ...latest } = kept;
  return [latest, ...earlier].filter((one) => !isOver(one));
}

/** Replaces the kept transfer for the same matter. Without a new one, the old one is only removed. */
async function keepTransfer(matter: string, transfer?: KeptTransfer): Promise<void> {
  const others = (await keptTransfers()).filter((one) => one.matter !== matter);
  const [latest, ...earlier] = transfer ? [transfer, ...others] : others;
  if (latest) await setValueFromAsyncStorage(KEY, { ...latest, earlier });
  else await removeValueFromAsyncStorage(KEY);
}

export const forgetTransfer = (pagoInfo: PagoInfo) => keepTransfer(matterOf(pagoInfo));

/** What has become of a transaction. Nothing when its state can't be had. */
export async function readState(id: string): Promise<PaymentOutcome | undefined> {
  try {
    return readOutcome((await respuestaTransacion(id)).informacionPago.estadoTransaccion);
  } catch (failure) {
    if (await ObserverConnection.isLost()) throw failure;
    return undefined;
  }
}

/** The transfer that the member has already begun for this payment, and may go on with or has paid. */
export async function begunTransfer(pagoInfo: PagoInfo): Promise<Transfer | undefined> {
  const matter = matterOf(pagoInfo);
  const kept = (await keptTransfers()).find((one) => one.matter === matter);
  if (!kept) return undefined;
  const transfer = readTransfer(kept);
  const state = await readState(transfer.id);
  if (state === 'STATE_SUCCESS_TRANSACTION') return { ...transfer, isPaid: true };
  return state === 'STATE_REJECTED_TRANSACTION' ? undefined : transfer;
}

/** Goes on with a transfer that the member has already begun: with a second one he might pay twice. */
export async function beginTransfer(pagoInfo: PagoInfo): Promise<Transfer> {
  const begun = await begunTransfer(pagoInfo);
  if (begun) return begun;
  const { requestBody } = pagoInfo;
  const { requestRecaudoConcepto } = requestBody;
  const answer = await recaudoConcepto({
    ...requestBody,
    requestRecaudoConcepto: {
      ...requestRecaudoConcepto,
      pagador: { ...payerIn(pagoInfo), direccionIp: await obtenerIpEnSesion() },
    },
  });
  if (String(answer.responseCabecera.messageCode) !== '0') throw new Error('Invalid response');
  const begunNow = {
    ...answer,
    matter: matterOf(pagoInfo),
    begunAt: new Date().toISOString(),
    payer: payerName(pagoInfo),
  };
  const transfer = readTransfer(begunNow);
  await keepTransfer(begunNow.matter, begunNow).catch(() => {});
  return transfer;
}

/**
 * Whether the bank hands the member back. Its own pages may name these addresses among their
 * parameters, so only how an address begins counts.
 */
export function isReturnAddress(address: string): boolean {
  const [page] = address.split(/[?#]/);
  const upToFirstValue = address.slice(0, address.indexOf('=') + 1);
  return (
    upToFirstValue.includes('recaudo?id_pago=') ||
    page.includes('/usuarios/web/guest/confirmacion') ||
    upToFirstValue.includes(`${settings.companySiteUrl}/c/portal/login?redirect=`)
  );
}

/** The transaction that a return address names, if it is one; the last one counts. */
export const returnedTransaction = (address: string) =>
  /.*[?&]id_pago=([\w-]+)(?=[&#]|$)/.exec(address)?.[1];
