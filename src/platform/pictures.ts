import { manipulateAsync, SaveFormat } from 'expo-image-manipulator';
import { readFile, removeCopy } from './files';
import type { Picture } from './types';

/** Larger photographs are more than a document needs and than the services take. */
const MAX_SIDE = 2000;
export const PICTURE_QUALITY = 0.8;

export type PictureSource = Omit<Picture, 'base64' | 'size'>;

const bytesOf = (base64: string) => Math.floor((base64.replace(/=+$/, '').length * 3) / 4);

type Side = { width: number } | { height: number };

async function scale(uri: string, side: Side, format = SaveFormat.JPEG) {
  const options = { base64: true, compress: PICTURE_QUALITY, format };
  const { base64 = '', ...saved } = await manipulateAsync(uri, [{ resize: side }], options);
  await removeCopy(saved.uri);
  return { ...saved, base64 };
}

async function convert(source: PictureSource): Promise<Picture> {
  const { name, width, height } = source;
  const isPng = source.type === 'image/png';
  const length = Math.min(MAX_SIDE, Math.max(width, height));
  const side = width > height ? { width: length } : { height: length };
  const format = isPng ? SaveFormat.PNG : SaveFormat.JPEG;
  const { base64, ...saved } = await scale(source.uri, side, format);
  const type = isPng ? source.type : 'image/jpeg';
  // Whoever checks the format of a picture looks at the ending of its name.
  const renamed = name?.replace(/\.\w+$/, isPng ? '.png' : '.jpg') ?? null;
  return { ...source, ...saved, name: renamed, type, base64, size: bytesOf(base64) };
}

/** A picture in the given width and in Base64, without a data address before it. */
export const shrinkPicture = async (uri: string, width: number): Promise<string> =>
  (await scale(uri, { width })).base64;

/** The format of an iPhone's photographs, which hardly anything else can read. */
const isHeic = ({ type }: PictureSource) => /^image\/hei[cf]/.test(type);

/**
 * A picture with its content, scaled down to 2000 points a side; a smaller one stays as it is. No copy
 * of it stays on the phone.
 */
export async function loadPicture(source: PictureSource): Promise<Picture> {
  try {
    const isLarge = Math.max(source.width, source.height) > MAX_SIDE;
    if (isLarge || isHeic(source)) return await convert(source);
    const base64 = await readFile(source.uri);
    return { ...source, base64, size: bytesOf(base64) };
  } finally {
    await removeCopy(source.uri);
  }
}
