import dayjs from 'dayjs';
import { readAt, readText } from '@/core/read';
import { respuestaDocEquivalente } from '@/services/collection';
import { GetFilePdf } from '@/session/receipts';
import { useFileStore } from '@/shell/files/file-store';
import { kindOf, type PagoInfo } from '@/shell/payments/payment-context';
import type { Transaction } from './transaction';

/**
 * The receipt for member cards has a number of its own, which stands among the documents of the day of
 * the payment. The company's day counts: the phone may have another one.
 */
async function cardsDocument({ requestBody }: PagoInfo, numDocEqui: string, day: string) {
  const fecha = day || dayjs().format('DD/MM/YYYY');
  const found = await respuestaDocEquivalente({
    ...requestBody.requestCabecera,
    numDocEqui,
    fecha,
  });
  if (!found) throw new Error('El pago no está entre los documentos de su día');
  const { numeroTransaccion, codigoCompania, estacion } = found;
  return { numDocEqui: numeroTransaccion, codigoCompania, estacion };
}

/** `voucherDocument` is where the receipt of vouchers is found, if the payment has told it. */
export async function downloadReceipt(
  pagoInfo: PagoInfo,
  ticketID: string,
  { fecha, informacionPago }: Transaction,
  voucherDocument?: string,
): Promise<void> {
  const kind = kindOf(pagoInfo);
  const vales = kind === 'vouchers';
  const document =
    kind === 'cards'
      ? await cardsDocument(pagoInfo, ticketID, fecha)
      : { numDocEqui: vales ? voucherDocument || informacionPago.recaudo : ticketID };
  const { conceptoDetalle } = pagoInfo.datosAdicionales;
  const { dataBody } = await GetFilePdf({ ...document, vales, conceptoDetalle });
  const file = readText(readAt(dataBody, 'data', 0, 'equivalentDocument'));
  if (!file) throw new Error('El pago no tiene soporte');
  const fileName = `soporte_${ticketID}.pdf`;
  await useFileStore.getState().saveAndPreviewFiles([{ file, type: 'Base64', fileName }]);
}
