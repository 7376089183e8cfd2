import { Base64 } from '@/core/base64';
import { uuidv4 } from '@/core/uuid';
import { downloadFile, fileExists, folders, readFile, removeFile } from '@/platform/files';
import type { Download } from '@/platform/types';
import { withTimeLimit } from './time-limit';

/** A PDF may begin with a few bytes of something else. */
const PDF_SEARCH_BYTES = 1024;

async function isPdf(path: string): Promise<boolean> {
  return Base64.atob(await readFile(path, PDF_SEARCH_BYTES)).includes('%PDF');
}

export interface FileRequest {
  url: string;
  headers?: Download['headers'];
  expectsPdf: boolean;
  /** In milliseconds; a large file may take long. */
  timeout?: number;
}

/**
 * Gives the path of a file in the cache, which the caller removes. An error page or half an answer
 * is no file: it fails and leaves nothing behind.
 */
export async function downloadToCache(request: FileRequest): Promise<string> {
  const { url, headers, expectsPdf, timeout = null } = request;
  const path = `${folders.cache}/${uuidv4()}`;
  try {
    await withTimeLimit(timeout, async ({ signal }) => {
      const download = () => downloadFile({ url: new URL(url).href, path, headers, signal });
      let status = await download();
      if (!(await fileExists(path))) status = await download();
      if (status !== 200) throw new Error(`Unexpected status code: ${status}`);
    });
    if (expectsPdf && !(await isPdf(path))) throw new Error('The file is not a PDF');
    return path;
  } catch (error) {
    await removeFile(path).catch(() => {});
    throw error;
  }
}
