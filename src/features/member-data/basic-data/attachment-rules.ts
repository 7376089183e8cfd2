import { extensionOf, type PickedFile } from '@/shell/file-picker/picked-file';

const FORMATS = ['jpeg', 'jpg', 'gif', 'tiff', 'tif', 'png', 'bmp', 'pdf'];
const MOST_FILES = 4;
const LARGEST_BYTES = 4_194_304;

export const TOO_LARGE = 'El tamaño de los archivos no puede superar 4MB.';

/** Why a file can't go with those that are attached; nothing when it can. */
export function refusalOf(file: PickedFile, attached: readonly PickedFile[]): string | undefined {
  if (!FORMATS.includes(extensionOf(file))) {
    return 'El formato del archivo no coincide con los permitidos.';
  }
  if (attached.length >= MOST_FILES) return 'Solo se pueden adjuntar hasta 4 archivos.';
  const total = [...attached, file].reduce((sum, { size }) => sum + size, 0);
  return total > LARGEST_BYTES ? TOO_LARGE : undefined;
}
