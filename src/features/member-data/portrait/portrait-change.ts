import { GlobalData } from '@/core/global-data';
import { getDefaultFotoUser } from '@/core/pictures';
import { readText } from '@/core/read';
import { setValueFromAsyncStorage } from '@/core/stored-values';
import { cambiarFoto } from '@/session/account-services';
import { keptPortrait } from '@/session/own-portrait';
import { memberId } from '@/session/signed-in-person';
import { useAlertStore } from '@/shell/alert-store';
import type { PickedFile } from '@/shell/file-picker/picked-file';
import { ModalFactories } from '@/shell/modal-factories';
import { usePhotoUserStore } from '@/shell/photo-user-store';
import { Refusal } from '@/shell/screen/access';

const LARGEST_BYTES = 4_194_304;

export type NewPortrait = Pick<PickedFile, 'image' | 'fileName' | 'size'>;

/** What takes the place of a portrait that the member removes. */
export const noPortrait = (): NewPortrait => ({
  image: getDefaultFotoUser(),
  fileName: 'portrait.jpeg',
  size: 1,
});

function check({ fileName, size }: NewPortrait): void {
  // The remote list writes the formats as one text.
  const formats = String(GlobalData.StringConstants.ARRAY_FORMAT_TYPES_PHOTO).split(/\s*,\s*/);
  const extension = fileName.split('.').at(-1)?.toLowerCase() ?? '';
  if (!formats.includes(extension)) throw new Refusal(ModalFactories.errorFormatFile());
  if (size > LARGEST_BYTES) throw new Refusal(ModalFactories.fileSizeExceed4MB());
}

/** The portrait that shows everywhere is the one that the service answers, not the one that was sent. */
export async function enviarFoto(picture: NewPortrait): Promise<void> {
  check(picture);
  const userId = await memberId();
  const { response, data } = await cambiarFoto({ portrait: picture.image, userId });
  const stored = readText(data[0]?.urlImg);
  if (response.responseCode !== 200 || !stored) throw new Error('La foto no se guardó');
  const photo = await keptPortrait(stored);
  // The portrait has changed, even if the phone can't keep it for the next time.
  await setValueFromAsyncStorage(GlobalData.StringConstants.KEY_FOTO_USER, photo).catch(() => {});
  usePhotoUserStore.getState().setPhoto(photo);
  useAlertStore.getState().showAlert({ messageId: 'actualizacionFoto' });
}
