import { Platform } from 'react-native';
import blobUtil from 'react-native-blob-util';
import { readBlob } from './blobs';
import type { Attachment, Download, SavedFile } from './types';

const { android, fs, ios, MediaCollection } = blobUtil;

/** Only Android 10 lets no path into the shared folder: files go to the application's own folder there. */
const hasOwnDownloads = () => Platform.Version === 29;

function downloadsFolder(): string {
  if (Platform.OS === 'ios') return fs.dirs.DocumentDir;
  return hasOwnDownloads() ? fs.dirs.DownloadDir : fs.dirs.LegacyDownloadDir;
}

/** Where the member finds what he saved, and where files lie that only the application reads. */
export const folders = {
  get downloads() {
    return downloadsFolder();
  },
  get cache() {
    return fs.dirs.CacheDir;
  },
  /** The files that a form is being sent with. */
  get outgoing() {
    return `${fs.dirs.CacheDir}/Outgoing`;
  },
};

/** The shared folder gets a copy: members don't look into the application's own, which goes with it. */
async function copyToShared(path: string): Promise<void> {
  if (!hasOwnDownloads() || !path.startsWith(folders.downloads)) return;
  const name = path.slice(path.lastIndexOf('/') + 1);
  // The system finds the type by the file's name. A type given here would add its own ending to the name.
  const file = { name, parentFolder: '', mimeType: 'application/octet-stream' };
  await MediaCollection.copyToMediaStore(file, 'Download', path);
}

export const fileExists = (path: string): Promise<boolean> => fs.exists(path);

/** The Base64 may hold line breaks. They are removed first, since an iPhone refuses them. */
export async function writeFile(path: string, base64: string): Promise<void> {
  await fs.writeFile(path, base64.replace(/\s/g, ''), 'base64');
  await copyToShared(path);
}

export async function copyFile(from: string, to: string): Promise<void> {
  await fs.cp(from, to);
  await copyToShared(to);
}

export const removeFile = (path: string): Promise<void> => fs.unlink(path);

const pathOf = (address: string) =>
  address.startsWith('file://') ? decodeURIComponent(address.slice(7)) : address;

/**
 * Pickers and cameras put a copy into the cache, and leave it there with papers and faces on it. An
 * address elsewhere is the member's own file.
 */
export async function removeCopy(address: string): Promise<void> {
  const path = pathOf(address);
  if (path.startsWith(`${folders.cache}/`)) await removeFile(path).catch(() => {});
}

/** The cache folders where the pickers, the camera and the scaling of pictures leave their copies. */
const COPIES = ['ImagePicker', 'DocumentPicker', 'Camera', 'ImageManipulator'];

/** For the end of a session: an application that was closed while it used copies has left them behind. */
export async function removeCopies(): Promise<void> {
  const left = COPIES.map((name) => `${folders.cache}/${name}`);
  await Promise.all([...left, folders.outgoing].map(removeCopy));
}

/** In bytes. Takes a path or the address of a picked file, as `readFile` does. */
export async function fileSize(address: string): Promise<number> {
  return (await fs.stat(pathOf(address))).size;
}

/** The content in Base64, or only its first bytes. */
export async function readFile(address: string, length?: number): Promise<string> {
  const path = pathOf(address);
  if (!length) return fs.readFile(path, 'base64');
  const start = `${folders.cache}/start-${Date.now()}-${Math.random()}`;
  await fs.slice(path, start, 0, length);
  return fs.readFile(start, 'base64').finally(() => fs.unlink(start));
}

/**
 * Writes whatever the server answers to the path and tells the status: only 200 is the file. The file
 * library could do it, too, but its connections aren't held to our hosts' known keys.
 */
export async function downloadFile({ url, path, ...init }: Download): Promise<number> {
  const response = await fetch(url, init);
  await writeFile(path, await readBlob(await response.blob()));
  return response.status;
}

/** Send the form without a Content-Type: the system writes it, with the form's boundary. */
export async function attachFile(form: FormData, field: string, file: Attachment): Promise<void> {
  // Android takes a path only as an address.
  const isBarePath = Platform.OS === 'android' && file.uri.startsWith('/');
  const uri = isBarePath ? `file://${file.uri}` : file.uri;
  form.append(field, { ...file, uri } as unknown as Blob);
}

/** Shows where the files went: Android in its notifications, an iPhone by opening a single one. */
export async function presentSavedFiles(files: SavedFile[]): Promise<void> {
  if (Platform.OS === 'ios') {
    if (files.length === 1) await ios.presentPreview(files[0].path);
    return;
  }
  const notices = files.map(({ type, ...file }) =>
    android.addCompleteDownload({ ...file, mime: type, showNotification: true }),
  );
  await Promise.all(notices);
}
