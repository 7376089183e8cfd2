import { Base64 } from './base64';

test.each([
  ['', ''],
  ['ab', 'YWI='],
  ['abc', 'YWJj'],
  ['ñ', '8Q=='],
])('%p is %p', (plain, encoded) => {
  expect(Base64.btoa(plain)).toBe(encoded);
  expect(Base64.atob(encoded)).toBe(plain);
});

test('blanks are skipped but count for the length', () => {
  expect(Base64.atob('YWJj  ')).toBe('abc');
  expect(() => Base64.atob('YWJj\n')).toThrow("'atob' failed");
  expect(() => Base64.btoa('€')).toThrow('outside of the Latin1 range');
});
