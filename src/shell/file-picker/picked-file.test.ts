import { shownName, toPickedFile } from './picked-file';

test.each([
  ['informe_de_laboratorio.pdf', 'informe_de_lab....pdf 0.48 MB'],
  ['orden.pdf', 'orden.pdf 0.48 MB'],
])('%s is listed as %s', (name, expected) => {
  const file = { base64: '', uri: '/file', name, size: 500_000, type: 'application/pdf' };
  expect(shownName(toPickedFile(file))).toBe(expected);
});
