import { GlobalData } from '@/core/global-data';
import { extensionOf, type PickedFile } from '@/shell/file-picker/picked-file';

/** A file, with the name that it is sent under: it tells whose file it is. */
interface AttachedFile extends PickedFile {
  nombreFinal: string;
}

export const SLOTS = ['file_1', 'file_2', 'file_3', 'file_4'] as const;

/** A file keeps its place when one before it is removed. */
export type Attachments = { [Slot in (typeof SLOTS)[number]]?: AttachedFile };

/** Free places may also be empty records. */
export const attachmentsIn = (saved: Attachments): Attachments =>
  Object.fromEntries(SLOTS.map((slot) => [slot, saved[slot]?.image ? saved[slot] : undefined]));

const MEGABYTE = 1_048_576;

/** Why a file can't go with the others; nothing when it can. */
export function refusalOf(file: PickedFile, attachments: Attachments): string | undefined {
  const texts = GlobalData.StringConstants;
  // The remote list writes the formats as one text, and the limits as well.
  const formats = String(texts.ARRAY_FORMAT_TYPES).split(/\s*,\s*/);
  if (!formats.includes(extensionOf(file))) return texts.MSG_AVAILABLE_FILE_FORMAT_BODY;
  const total = SLOTS.reduce((sum, slot) => sum + (attachments[slot]?.size ?? 0), file.size);
  const isTooLarge =
    file.size > Number(texts.MAX_SIZE_FILE) || total > Number(texts.MAX_SIZE_FILE_MB) * MEGABYTE;
  return isTooLarge ? texts.MSG_MAX_ARCHIVOS_SOLIC_AUTORIZACION : undefined;
}

/** `owner` is the patient's name and document number. */
export function attach(file: PickedFile, attachments: Attachments, owner: string): Attachments {
  const free = SLOTS.find((slot) => !attachments[slot]);
  if (!free) return attachments;
  const name = `${file.fileName.split('.')[0]}_${owner}`;
  const fileName = file.fileName.includes('.') ? file.fileName : `${name}.${extensionOf(file)}`;
  return {
    ...attachments,
    [free]: { ...file, fileName, nombreFinal: name.replace(/\s/g, '_') },
  };
}
