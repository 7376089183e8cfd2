import { removeFile } from '@/platform/files';
import { getBynaryFileFacturaElectronica } from '@/services/invoice-files';
import type { ServiceResult } from '@/services/request-types';
import { useFileStore } from './file-store';

/**
 * Downloads what an invoice query found, saves it and shows it. The file store tells the member how
 * it went, also when nothing came; the caller learns of a failure as well.
 */
export async function saveInvoiceFile(found: ServiceResult, fileName: string): Promise<void> {
  const downloaded = await getBynaryFileFacturaElectronica(found);
  const file = downloaded ? downloaded.data : '';
  const { saveAndPreviewFiles } = useFileStore.getState();
  const results = await saveAndPreviewFiles([{ file, type: 'Binary', fileName }]);
  if (file) await removeFile(file).catch(() => {});
  if (results?.[0].status !== 'Downloaded') throw new Error('The invoice was not saved');
}
