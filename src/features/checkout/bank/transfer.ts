import { settings } from '@/core/settings';
import {
  getValueFromAsyncStorage,
  removeValueFromAsyncStorage,
  setValueFromAsyncStorage,
} from '@/core/stored-values';
import { recaudoConcepto, respuestaTransacion } from '@/services/collection';
import type { CollectionAnswer } from '@/services/collection-records';
import { obtenerIpEnSesion } from '@/services/ip-address';
import type { PagoInfo } from '@/services/payment-context';
import { isState } from '../transaction-states';

const KEY = 'KeyPSE';

interface Transfer {
  id: string;
  bankPage: string;
  /** Nothing when its state can't be had: it may be paid. */
  isPaid?: boolean;
}

function readTransfer({ responseRecaudoConcepto, valoresAdicionales }: CollectionAnswer): Transfer {
  const id = responseRecaudoConcepto?.idTransRecaudo;
  const bankPage = valoresAdicionales[0]?.valor ?? '';
  if (!id || !/^https?:/i.test(bankPage))
    throw new Error('La respuesta no trae la página del banco');
  return { id, bankPage, isPaid: false };
}

/** What is paid for, whoever pays it and by whatever means. */
function matterOf({ requestBody, datosAdicionales }: PagoInfo): string {
  const { requestCabecera, requestRecaudoConcepto, valoresAdicionales = [] } = requestBody;
  const { ivaTotal, cantidad, categoria } = requestRecaudoConcepto;
  const period =
    'facturaSeleccionada' in datosAdicionales &&
    datosAdicionales.facturaSeleccionada.fechaInicioPeriodo;
  const details = valoresAdicionales.filter(({ nombre }) => nombre !== 'numCuotasTC');
  return JSON.stringify([requestCabecera, ivaTotal, cantidad, categoria, period, details]);
}

type KeptTransfer = CollectionAnswer & { matter: string };

/** What the member has begun and not seen the end of, the latest first. */
async function keptTransfers(): Promise<KeptTransfer[]> {
  type Latest = KeptTransfer & { earlier?: KeptTransfer[] };
  const kept = await getValueFromAsyncStorage<Latest>(KEY);
  if (!kept) return [];
  const { earlier = [], ...latest } = kept;
  return [latest, ...earlier];
}

/** Puts a transfer in the place of the one for the same; without one, that has ended. */
async function keepTransfer(matter: string, answer?: CollectionAnswer): Promise<void> {
  const others = (await keptTransfers()).filter((one) => one.matter !== matter);
  const [latest, ...earlier] = answer ? [{ ...answer, matter }, ...others] : others;
  if (latest) await setValueFromAsyncStorage(KEY, { ...latest, earlier });
  else await removeValueFromAsyncStorage(KEY);
}

export const forgetTransfer = (pagoInfo: PagoInfo) => keepTransfer(matterOf(pagoInfo));

/** The transfer that the member has begun for the same and may have left, unless the bank refused it. */
export async function begunTransfer(pagoInfo: PagoInfo): Promise<Transfer | undefined> {
  const matter = matterOf(pagoInfo);
  const kept = (await keptTransfers()).find((one) => one.matter === matter);
  if (!kept) return undefined;
  const transfer = readTransfer(kept);
  try {
    const { estadoTransaccion } = (await respuestaTransacion(transfer.id)).informacionPago;
    if (isState(estadoTransaccion, 'STATE_REJECTED_TRANSACTION')) return undefined;
    return { ...transfer, isPaid: isState(estadoTransaccion, 'STATE_SUCCESS_TRANSACTION') };
  } catch {
    return { ...transfer, isPaid: undefined };
  }
}

/** The member comes back to a transfer that he has begun: a second one would be paid, too. */
export async function beginTransfer(pagoInfo: PagoInfo): Promise<Transfer> {
  const begun = await begunTransfer(pagoInfo);
  if (begun) return begun;
  const { requestBody } = pagoInfo;
  const { requestRecaudoConcepto } = requestBody;
  const { pagador } = requestRecaudoConcepto;
  if (!pagador) throw new Error('Falta quien paga');
  const answer = await recaudoConcepto({
    ...requestBody,
    requestRecaudoConcepto: {
      ...requestRecaudoConcepto,
      pagador: { ...pagador, direccionIp: await obtenerIpEnSesion() },
    },
  });
  if (String(answer.responseCabecera.messageCode) !== '0') throw new Error('Invalid response');
  const transfer = readTransfer(answer);
  await keepTransfer(matterOf(pagoInfo), answer).catch(() => {});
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
