import { safeFileName } from '@/core/file-names';
import { copyFile, fileExists, folders, removeFile, writeFile } from '@/platform/files';
import { downloadToCache } from '@/services/download';

const isAddress = (source: string) => /^https?:\/\//i.test(source);

/** The names under which files are being written right now. */
const reserved = new Set<string>();

/** Reserves a name before it looks into the folder: two files of one name stay two. */
async function saveAs(name: string, write: (path: string) => Promise<void>): Promise<string> {
  const wanted = `${folders.downloads}/${name}`;
  let path = wanted;
  for (let time = Date.now(); ; time += 1) {
    if (!reserved.has(path)) {
      reserved.add(path);
      try {
        if (!(await fileExists(path))) {
          await write(path);
          return path;
        }
      } finally {
        reserved.delete(path);
      }
    }
    path = `${wanted}-${time}.pdf`;
  }
}

const sanitizeFileName = (name: string) => name.replace(/[^a-zA-Z0-9.]/g, '-').toLowerCase();

export async function saveFile(base64: string, fileName: string): Promise<string> {
  if (!base64) throw new Error('There is no file');
  return saveAs(safeFileName(fileName), (path) => writeFile(path, base64));
}

/** Only a whole file reaches the folder where the member looks for it. */
export async function fetchAndSaveFile(url: string, fileName: string): Promise<string> {
  const source = await downloadToCache({ url, expectsPdf: /\.pdf$/i.test(fileName) });
  try {
    return await fetchAndSaveFileBinary(source, fileName);
  } finally {
    await removeFile(source).catch(() => {});
  }
}

/** Takes a file of the phone or an address. */
export async function fetchAndSaveFileBinary(source: string, fileName: string): Promise<string> {
  if (isAddress(source)) return fetchAndSaveFile(source, fileName);
  return saveAs(sanitizeFileName(fileName), (path) => copyFile(source, path));
}
