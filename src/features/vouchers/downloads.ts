import { readAt, readText } from '@/core/read';
import { getPdfFile } from '@/session/receipts';
import { useAlertStore } from '@/shell/alert-store';
import { type FileToSave, useFileStore } from '@/shell/files/file-store';
import { ModalsData } from '@/shell/modals-data';
import { Refusal } from '@/shell/screen/access';
import { type CoverageReference, findCoverage } from './coverage';
import { downloadFacturaElectronica, NO_INVOICE, type VoucherInvoice } from './electronic-invoice';

/** The file store tells the member how it went. */
const save = (file: FileToSave) => useFileStore.getState().saveAndPreviewFiles([file]);

/** The receipt of the payment. */
export async function downloadSupport(voucher: VoucherInvoice): Promise<void> {
  const { fileName, equivalentDocument } = await getPdfFile(voucher);
  const file = readText(readAt(equivalentDocument, 'data', 0, 'equivalentDocument'));
  if (!file) throw new Error('El vale no tiene soporte');
  await save({ file, type: 'Base64', fileName });
}

/** What the special vouchers of a contract cover. */
export async function downloadCoverage(contract: CoverageReference): Promise<void> {
  const file = await findCoverage(contract);
  await save({ file, type: 'Url', fileName: file.slice(file.lastIndexOf('/') + 1) });
}

export async function downloadInvoice(voucher: VoucherInvoice): Promise<void> {
  const result = await downloadFacturaElectronica(voucher);
  if (result === 'success') return;
  if (result && NO_INVOICE.includes(result.message)) {
    throw new Refusal(ModalsData('Info', 'noEBill'));
  }
  // If a file was found but didn't arrive, an alert has already told the member.
  if (!useAlertStore.getState().show) throw result;
}
