import { readAt, readText } from '@/core/read';
import { respuestaDocEquivalente } from '@/services/collection';
import type { EquivalentDocumentQuery } from '@/services/collection-records';
import { kindOf, type PagoInfo } from '@/services/payment-context';
import { GetFilePdf } from '@/session/receipts';
import { useFileStore } from '@/shell/files/file-store';

/** Cards have their receipt under a number that only today's list of documents knows. */
async function cardsDocument({ requestBody }: PagoInfo, ticketID: string) {
  const query = { ...requestBody.requestCabecera, numDocEqui: ticketID };
  const found = await respuestaDocEquivalente(query as EquivalentDocumentQuery);
  if (!found) throw new Error('El pago no está entre los documentos de hoy');
  const { numeroTransaccion, codigoCompania, estacion } = found;
  return { numDocEqui: numeroTransaccion, codigoCompania, estacion };
}

/** `voucherDocument` is where the receipt of vouchers is found. */
export async function downloadReceipt(
  pagoInfo: PagoInfo,
  ticketID: string,
  voucherDocument: string,
): Promise<void> {
  const kind = kindOf(pagoInfo);
  const vales = kind === 'vouchers';
  const document =
    kind === 'cards'
      ? await cardsDocument(pagoInfo, ticketID)
      : { numDocEqui: vales ? voucherDocument : ticketID };
  const { conceptoDetalle } = pagoInfo.datosAdicionales;
  const { dataBody } = await GetFilePdf({ ...document, vales, conceptoDetalle });
  const file = readText(readAt(dataBody, 'data', 0, 'equivalentDocument'));
  if (!file) throw new Error('El pago no tiene soporte');
  const fileName = `soporte_${ticketID}.pdf`;
  await useFileStore.getState().saveAndPreviewFiles([{ file, type: 'Base64', fileName }]);
}
