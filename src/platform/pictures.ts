import { manipulateAsync, SaveFormat } from 'expo-image-manipulator';
import { readFile } from './files';

/** Larger photographs are more than a document needs and than the services take. */
const MAX_SIDE = 2000;
export const PICTURE_QUALITY = 0.8;

export interface Picture {
  uri: string;
  /** The content, without a data address before it. */
  base64: string;
  /** In bytes. */
  size: number;
  type: string;
  name: string | null;
  width: number;
  height: number;
}

export type PictureSource = Omit<Picture, 'base64' | 'size'>;

const bytesOf = (base64: string) => Math.floor((base64.replace(/=+$/, '').length * 3) / 4);

async function shrink(source: PictureSource): Promise<Picture> {
  const isPng = source.type === 'image/png';
  const side = source.width > source.height ? { width: MAX_SIDE } : { height: MAX_SIDE };
  const { base64 = '', ...saved } = await manipulateAsync(source.uri, [{ resize: side }], {
    base64: true,
    compress: PICTURE_QUALITY,
    format: isPng ? SaveFormat.PNG : SaveFormat.JPEG,
  });
  const type = isPng ? source.type : 'image/jpeg';
  return { ...source, ...saved, type, base64, size: bytesOf(base64) };
}

/** A picture with its content, scaled down to 2000 points a side; a smaller one stays as it is. */
export async function loadPicture(source: PictureSource): Promise<Picture> {
  if (Math.max(source.width, source.height) > MAX_SIDE) return shrink(source);
  const base64 = await readFile(source.uri);
  return { ...source, base64, size: bytesOf(base64) };
}
