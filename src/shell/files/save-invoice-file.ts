import { followSession } from '@/core/current-session';
import { removeFile } from '@/platform/files';
import { downloadToCache } from '@/services/download';
import { fileServerCredentials, readLink } from '@/services/file-server';
import type { ServiceResult } from '@/services/request-types';
import { useFileStore } from './file-store';

const FILE_TIMEOUT_MS = 60_000;

/** Downloads the first file that an invoice query found: `data` is its path in the cache. */
async function getBynaryFileFacturaElectronica(
  found: ServiceResult,
): Promise<{ data: string } | false> {
  try {
    const data = await downloadToCache({
      url: readLink(found.dataBody, 'files', 0, 'link'),
      headers: fileServerCredentials('_CONSULTAR_FACTURA'),
      expectsPdf: true,
      timeout: FILE_TIMEOUT_MS,
    });
    return { data };
  } catch {
    return false;
  }
}

/**
 * Downloads what an invoice query found, saves it and shows it. The file store tells the member how
 * it went, also when nothing came; the caller learns of a failure as well.
 */
export async function saveInvoiceFile(found: ServiceResult, fileName: string): Promise<void> {
  const goesOn = followSession();
  const downloaded = await getBynaryFileFacturaElectronica(found);
  const file = downloaded ? downloaded.data : '';
  const { saveAndPreviewFiles } = useFileStore.getState();
  const results = goesOn()
    ? await saveAndPreviewFiles([{ file, type: 'Binary', fileName }])
    : undefined;
  if (file) await removeFile(file).catch(() => {});
  if (results?.[0].status !== 'Downloaded') throw new Error('The invoice was not saved');
}
