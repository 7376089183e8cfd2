import { getDocumentAsync } from 'expo-document-picker';
import { type ImagePickerResult, launchImageLibraryAsync } from 'expo-image-picker';
import { Platform } from 'react-native';
import { fileSize, readFile, removeCopy } from './files';
import { loadPicture, PICTURE_QUALITY } from './pictures';
import type { Picture } from './types';

const LEAVING_MS = 700;

/**
 * An iPhone's pickers answer while they still slide away, and don't tell when they have gone. A notice
 * about the choice would show behind them, and VoiceOver would skip it.
 */
export async function onceGone<Answer>(picking: Promise<Answer>): Promise<Answer> {
  const answer = await picking;
  if (Platform.OS === 'ios') await new Promise((resolve) => setTimeout(resolve, LEAVING_MS));
  return answer;
}

export async function pictureOf({ assets }: ImagePickerResult): Promise<Picture | null> {
  if (!assets) return null;
  const [{ uri, width, height, fileName, mimeType }] = assets;
  return loadPicture({
    uri,
    width,
    height,
    name: fileName ?? null,
    type: mimeType ?? 'image/jpeg',
  });
}

/** Null when the member changes his mind. Needs no permission: the application sees only what he chooses. */
export const pickPicture = async (): Promise<Picture | null> =>
  pictureOf(
    await onceGone(launchImageLibraryAsync({ mediaTypes: ['images'], quality: PICTURE_QUALITY })),
  );

export interface PickedDocument {
  uri: string;
  name: string;
  /** In bytes. */
  size: number;
  type: string;
  /** Empty when it is too large or can't be read. */
  base64: string;
}

/** Of the given media types. Null when the member changes his mind. No copy of it stays on the phone. */
export async function pickDocument(
  types: string[],
  mostBytes: number,
): Promise<PickedDocument | null> {
  const { assets } = await onceGone(getDocumentAsync({ type: types, base64: false }));
  if (!assets) return null;
  const [{ uri, name, mimeType, ...told }] = assets;
  try {
    // On Android the application that a document comes from may leave out its size and type.
    const size = told.size || (await fileSize(uri));
    const base64 = size > mostBytes ? '' : await readFile(uri).catch(() => '');
    return { uri, name, size, type: mimeType ?? '', base64 };
  } finally {
    await removeCopy(uri);
  }
}
