import { Platform } from 'react-native';
import { EnvironmentConfig } from '@/core/environment';
import { fileStamp, safeFileName } from '@/core/file-names';
import { GlobalData } from '@/core/global-data';
import { readAt, readNeededList, readTexts } from '@/core/read';
import { folders, presentSavedFiles, writeFile } from '@/platform/files';
import { requestWritePermission } from '@/platform/write-permission';
import { readService } from '@/services/call-service';

/** The number is that of the person on the card; the image is Base64, or says why there is none. */
const toCard = (sent: unknown) => readTexts(sent, 'identification', 'image');

export type CardRecord = ReturnType<typeof toCard>;

/** Draws the cards of a contract. A refusal is mostly about the service ticket, so that is renewed first. */
export async function generarImagenCarne(person: {
  tipoDoc: string;
  numDoc: string;
  numContrato: string;
}): Promise<{ data: { records: CardRecord[] }[] }> {
  const answer = await readService(
    {
      url:
        EnvironmentConfig.PREPRODUCCION_URL_BRIMORA +
        GlobalData.StringConstants.URL_SERVICE_IMAGEN_CARNE_DIGITAL,
      headers: 'none',
      extraHeaders: {
        tipoidentificacion: person.tipoDoc,
        numidentificacion: person.numDoc,
        numcontrato: person.numContrato,
      },
      firstRenews: ['ticket_st'],
    },
    'unexpected status',
  );
  const records = readNeededList(readAt(answer, 'data', 0, 'records')).map(toCard);
  return { data: [{ records }] };
}

/** Saves the cards where the member finds them, and shows him where. */
export async function generarDescargaCarneDigital(records: readonly CardRecord[]): Promise<void> {
  if (!(await requestWritePermission())) throw new Error('Storage permission denied');
  const stamp = fileStamp();
  const ending = (place: number) =>
    Platform.OS === 'ios' ? `${place}.jpg` : `${stamp}${place}.png`;
  const files = records.map(({ identification, image }, index) => {
    const title = safeFileName(`Documento_${identification}_${ending(index + 1)}`);
    return { title, image, path: `${folders.downloads}/${title}` };
  });
  await Promise.all(files.map(({ path, image }) => writeFile(path, image)));
  const saved = files.map(({ title, path }) => ({
    title,
    path,
    description: 'Download complete',
    type: 'image/png',
  }));
  // They are saved all the same when the phone can't show them.
  presentSavedFiles(saved).catch(() => {});
}
