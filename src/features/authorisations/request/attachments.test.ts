/*
 * Checks which files `refusalOf` turns down, by format, own size and total size, and where and
 * under what name `attach` puts an accepted one.
 */
import { GlobalData } from '@/core/global-data';
import { toPickedFile } from '@/shell/file-picker/picked-file';
import { type Attachments, attach, refusalOf } from './attachments';

const picked = (name: string, size = 1000, type = 'application/pdf') =>
  toPickedFile({ base64: 'AAAA', uri: `/files/${name}`, name, size, type });

/**
 * Attaches the files one after another from an empty record, so they fill the places in order.
 */
const attachAll = (...names: string[]) =>
  names.reduce<Attachments>((held, name) => attach(picked(name), held, 'ANA RUIZ_101'), {});

const { MSG_AVAILABLE_FILE_FORMAT_BODY: FORMAT, MSG_MAX_ARCHIVOS_SOLIC_AUTORIZACION: SIZE } =
  GlobalData.StringConstants;
/**
 * One such file is within the limit for a single file, as 4,000,000 bytes pass below; two make
 * 5,000,000, so that refusal comes from the total.
 */
const HALF = 2_500_000;

// The last ending decides, in capitals or not: "orden.pdf.exe" is refused. "orden" has none and
// passes by its type.
test.each([
  ['orden.pdf', 4_000_000, {}, undefined],
  ['orden.pdf', 4_000_001, {}, SIZE],
  ['orden.pdf', HALF, { file_3: { ...picked('otra.pdf', HALF), nombreFinal: '' } }, SIZE],
  ['IMG_0001.JPG', 1000, {}, undefined],
  ['orden.tiff', 1000, {}, FORMAT],
  ['orden.pdf.exe', 1000, {}, FORMAT],
  ['orden', 1000, {}, undefined],
])('%s of %i bytes beside %o', (name, size, others, expected) => {
  expect(refusalOf(picked(name, size), others)).toBe(expected);
});

test('the limits may come as texts', () => {
  GlobalData.addStringConstants({ ARRAY_FORMAT_TYPES: 'png, doc', MAX_SIZE_FILE: '900' });
  expect(refusalOf(picked('orden.doc', 900), {})).toBeUndefined();
  expect(refusalOf(picked('orden.doc', 901), {})).toBe(SIZE);
});

test('a new file takes the first free place, under a name that tells whose it is', () => {
  const held = attachAll('a.pdf', 'b.pdf', 'c.pdf');
  // With `file_1` free again the file goes there, not to `file_4`. Its name gains the owner and an
  // ending, and `nombreFinal` has underscores for spaces.
  const next = attach(picked('mi orden'), { ...held, file_1: undefined }, 'ANA RUIZ_101');
  expect(next.file_1).toMatchObject({
    fileName: 'mi orden_ANA RUIZ_101.pdf',
    nombreFinal: 'mi_orden_ANA_RUIZ_101',
  });
  expect([next.file_2, next.file_3]).toEqual([held.file_2, held.file_3]);
});
