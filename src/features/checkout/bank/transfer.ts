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

/** A bank transfer that has been begun and not ended. */
interface Transfer {
  id: string;
  bankPage: string;
}

function readTransfer({ responseRecaudoConcepto, valoresAdicionales }: CollectionAnswer): Transfer {
  const id = responseRecaudoConcepto?.idTransRecaudo;
  const bankPage = valoresAdicionales[0].valor;
  if (!id || !/^https?:/i.test(bankPage))
    throw new Error('La respuesta no trae la página del banco');
  return { id, bankPage };
}

/** The member may have left the bank's page: he comes back to it, but only for the same payment. */
async function begunTransfer(request: string): Promise<Transfer | undefined> {
  const kept = await getValueFromAsyncStorage<CollectionAnswer & { request?: string }>(KEY);
  if (kept?.request !== request) return undefined;
  const transfer = readTransfer(kept);
  // Without its state nobody knows whether the bank's page still works.
  const isOpen = await respuestaTransacion(transfer.id)
    .then((one) => isState(one.informacionPago.estadoTransaccion, 'STATE_PENDING_TRANSACTION'))
    .catch(() => false);
  return isOpen ? transfer : undefined;
}

export async function beginTransfer({
  requestBody,
  datosAdicionales,
}: PagoInfo): Promise<Transfer> {
  const request = JSON.stringify(requestBody);
  const begun = await begunTransfer(request);
  if (begun) return begun;
  const { requestRecaudoConcepto } = requestBody;
  const { pagador } = requestRecaudoConcepto;
  if (!pagador) throw new Error('Falta quien paga');
  const answer = await recaudoConcepto({
    ...requestBody,
    requestRecaudoConcepto: {
      ...requestRecaudoConcepto,
      categoria: datosAdicionales.infoVales?.categoria || undefined,
      pagador: { ...pagador, direccionIp: await obtenerIpEnSesion() },
    },
  });
  if (String(answer.responseCabecera.messageCode) !== '0') throw new Error('Invalid response');
  const transfer = readTransfer(answer);
  await setValueFromAsyncStorage(KEY, { ...answer, request }).catch(() => {});
  return transfer;
}

export const forgetTransfer = () => removeValueFromAsyncStorage(KEY).catch(() => {});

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

/** The transaction that a return address names; the last one counts. */
export const returnedTransaction = (address: string) => /.*[?&]id_pago=([^&#]*)/.exec(address)?.[1];
