/** What a member chose or photographed, as the screens send it. */
export interface PickedFile {
  /** The content in Base64, without a data address before it. */
  image: string;
  /** Where the file lay when chosen, as in `uri`. Tells files apart; nothing can be read there. */
  fileCopyUri: string;
  fileName: string;
  /** In bytes. */
  size: number;
  fileSizeFormat: string;
  type: string;
  uri: string;
  /** Pictures only. */
  height?: number;
  width?: number;
}

const MEGABYTE = 1_048_576;

const formatBytes = (bytes: number) => `${Number((bytes / MEGABYTE).toFixed(2))} MB`;

/** Not every address ends in an extension: the gallery's may be mere numbers. */
function generatedName({ uri, type }: Source): string {
  const [, extension = type.split('/')[1]] = /\.(\w+)$/.exec(uri) ?? [];
  return `${Date.now()}.${extension}`;
}

const SHOWN_LETTERS = 14;

/**
 * In small letters: cameras and scanners write theirs in capitals. "CC 12.345.678" has no ending: there
 * the type tells the format.
 */
export function extensionOf({ fileName, type }: Pick<PickedFile, 'fileName' | 'type'>): string {
  const [, ending = type.split(/[/-]/).at(-1) ?? ''] =
    /\.([a-z][a-z\d]{1,4})$/i.exec(fileName) ?? [];
  return ending.toLowerCase();
}

/** "informe_de_laboratorio.pdf" becomes "informe_de_lab....pdf 0.5 MB". */
export function shownName({ fileName, fileSizeFormat }: PickedFile): string {
  const [, base, rest] = /^([^.]*)(.*)$/s.exec(fileName) ?? [];
  const short = base.length > SHOWN_LETTERS ? `${base.slice(0, SHOWN_LETTERS).trim()}...` : base;
  return `${short}${rest} ${fileSizeFormat}`;
}

interface Source {
  base64: string;
  uri: string;
  name: string | null;
  size: number;
  type: string;
  height?: number;
  width?: number;
}

export function toPickedFile(source: Source): PickedFile {
  const { base64, uri, name, size, type, height, width } = source;
  return {
    image: base64,
    fileCopyUri: uri,
    fileName: name || generatedName(source),
    size,
    fileSizeFormat: formatBytes(size),
    type,
    uri,
    height,
    width,
  };
}
