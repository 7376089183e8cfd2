import { extensionOf, shownName, toPickedFile } from './picked-file';

test.each([
  ['informe_de_laboratorio.pdf', 'informe_de_lab....pdf 0.48 MB'],
  ['orden.pdf', 'orden.pdf 0.48 MB'],
])('%s is listed as %s', (name, expected) => {
  const file = { base64: '', uri: '/file', name, size: 500_000, type: 'application/pdf' };
  expect(shownName(toPickedFile(file))).toBe(expected);
});

test.each([
  ['CC 12.345.678', 'application/pdf', 'pdf'],
  ['cedula', 'image/x-ms-bmp', 'bmp'],
  ['ESCANEO.TIF', 'image/tiff', 'tif'],
  ['orden.pdf.exe', 'application/pdf', 'exe'],
])('%s of the type %s is a file of the format "%s"', (fileName, type, expected) => {
  expect(extensionOf({ fileName, type })).toBe(expected);
});
