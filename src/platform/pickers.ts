import { getDocumentAsync } from 'expo-document-picker';
import { type ImagePickerResult, launchImageLibraryAsync } from 'expo-image-picker';
import { loadPicture, PICTURE_QUALITY, type Picture } from './pictures';

export async function pictureOf({ assets }: ImagePickerResult): Promise<Picture | null> {
  if (!assets) return null;
  const [{ uri, width, height, fileName = null, mimeType = 'image/jpeg' }] = assets;
  return loadPicture({ uri, width, height, name: fileName, type: mimeType });
}

/** Null when the member changes his mind. The system shows only what he chooses: nothing to allow. */
export const pickPicture = async (): Promise<Picture | null> =>
  pictureOf(await launchImageLibraryAsync({ mediaTypes: ['images'], quality: PICTURE_QUALITY }));

export interface PickedDocument {
  uri: string;
  name: string;
  /** In bytes. */
  size: number;
  type: string;
}

/** Of the given media types. `readFile` gives the content. Null when the member changes his mind. */
export async function pickDocument(types: string[]): Promise<PickedDocument | null> {
  const { assets } = await getDocumentAsync({ type: types, base64: false });
  if (!assets) return null;
  const [{ uri, name, size = 0, mimeType = '' }] = assets;
  return { uri, name, size, type: mimeType };
}
