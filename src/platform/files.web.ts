import { readBlob } from './blobs';
import type { Attachment, Download, SavedFile } from './types';

/** A page has no folders: its files live as long as it does, and saved ones are downloaded too. */
const files = new Map<string, Blob>();

export const folders = { downloads: 'downloads', cache: 'cache', outgoing: 'outgoing' };

function offer(name: string, blob: Blob): void {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(blob);
  link.download = name;
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
}

function keep(path: string, blob: Blob): void {
  files.set(path, blob);
  const [folder, ...name] = path.split('/');
  if (folder === folders.downloads) offer(name.join('/'), blob);
}

/** What lies at a path of ours or behind the address of a picked file. */
export async function getBlob(address: string): Promise<Blob> {
  const kept = files.get(address);
  if (kept) return kept;
  if (!/^(blob|data):/.test(address)) throw new Error('There is no such file');
  return (await fetch(address)).blob();
}

export const fileExists = async (path: string): Promise<boolean> => files.has(path);

export async function writeFile(path: string, base64: string): Promise<void> {
  keep(path, new Blob([Uint8Array.from(atob(base64), (character) => character.charCodeAt(0))]));
}

export const copyFile = async (from: string, to: string): Promise<void> =>
  keep(to, await getBlob(from));

export async function removeFile(path: string): Promise<void> {
  files.delete(path);
}

export const removeCopy = async (address: string): Promise<void> => URL.revokeObjectURL(address);

/** Nothing to do: the copies go with the page. */
export async function removeCopies(): Promise<void> {}

export const fileSize = async (address: string): Promise<number> => (await getBlob(address)).size;

export async function readFile(address: string, length?: number): Promise<string> {
  return readBlob((await getBlob(address)).slice(0, length));
}

export async function downloadFile({ url, path, ...init }: Download): Promise<number> {
  const response = await fetch(url, init);
  keep(path, await response.blob());
  return response.status;
}

export async function attachFile(form: FormData, field: string, file: Attachment): Promise<void> {
  form.append(field, new Blob([await getBlob(file.uri)], { type: file.type }), file.name);
}

/** The browser has shown its own download already. */
export async function presentSavedFiles(_files: SavedFile[]): Promise<void> {}
