import { convertFirstUpperAndLowerCase } from '@/core/names';
import { readAt, readText } from '@/core/read';
import {
  downloadFileConsultarFactura,
  getPayloadIdConsultarFactura,
  type InvoiceReference,
} from '@/services/invoice-files';
import { ObserverContracts } from '@/session/observer-contracts';
import { saveInvoiceFile } from '@/shell/files/save-invoice-file';

export const NO_INVOICE: readonly string[] = ['No se encuentran datos.', 'El registro no existe.'];

export interface VoucherInvoice extends InvoiceReference {
  numVoucherAvailable: string | number;
}

function invoiceName({ numVoucherAvailable }: VoucherInvoice): string {
  const product = convertFirstUpperAndLowerCase(ObserverContracts.contractSelected.nameProduct);
  return `${product}-Factura-electrónica-No.${numVoucherAvailable}.pdf`;
}

/**
 * "success" once the file is saved; false when the file server opens no form. Any failure is
 * answered, not thrown: its message is one of `NO_INVOICE` when there is none to be had.
 */
export async function downloadFacturaElectronica(
  invoice: VoucherInvoice,
): Promise<'success' | false | Error> {
  try {
    const form = await getPayloadIdConsultarFactura();
    const link = readText(readAt(form.dataBody, 'data', 'submitFormLink'));
    if (!link) return false;
    const found = await downloadFileConsultarFactura(link, invoice);
    const message = readText(readAt(found.dataBody, 'data', 'message'));
    if (NO_INVOICE.includes(message)) throw new Error(message);
    if (!readAt(found.dataBody, 'data', 'files', 0, 'link')) throw new Error('no result');
    await saveInvoiceFile(found, invoiceName(invoice));
    return 'success';
  } catch (error) {
    return error as Error;
  }
}
