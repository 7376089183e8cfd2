import { deepFreeze, GeneralError, isObjEmpty, transformformatJson } from './objects';
import { maskSecrets } from './secrets';
import { capitalizeFirstLetter, capitalizeWithException } from './text';

test.each([
  ['PLAN MÉDICO', 'Plan Médico'],
  ['ÁREA DE ÑANDÚES', 'Área De Ñandúes'],
  ['PLAN_BASICO', 'Plan_basico'],
  ['ana-lucia', 'Ana-Lucia'],
  ["o'neil", "O'Neil"],
  ['2DA OPCION', '2da Opcion'],
  ['', ''],
])('%p is shown as %p', (text, shown) => {
  expect(capitalizeFirstLetter(text)).toBe(shown);
});

test('an exception stays in capitals', () => {
  expect(capitalizeWithException('BOGOTA  D.C', ['d.c'])).toBe('Bogota  D.C');
});

test.each([
  [0, false],
  [true, true],
  [undefined, true],
  ['', true],
  [{}, true],
  [{ a: undefined }, false],
])('emptiness of %p is %p', (value, isEmpty) => {
  expect(isObjEmpty(value)).toBe(isEmpty);
});

test('loosely written texts are read, others come back as they are', () => {
  expect(transformformatJson("{title: 'Hola', cancel: 'No',}")).toEqual({
    title: 'Hola',
    cancel: 'No',
  });
  expect(transformformatJson('Hola')).toBe('Hola');
  expect(transformformatJson('{"time":"10:30"}')).toEqual({ time: '10:30' });
});

test('what lies in a record that was read-only before becomes read-only too', () => {
  const record = deepFreeze(Object.freeze({ list: [{ a: 1 }] }));
  expect([record.list, record.list[0]].every(Object.isFrozen)).toBe(true);
});

test('a page is told a failure in exactly three fields', () => {
  const error = JSON.stringify(new GeneralError(new TypeError('x')));
  expect(error).toBe(
    '{"$isError":true,"$error":{"message":"x","name":"TypeError"},"name":"GeneralError"}',
  );
});

test('what people read holds no secret, however deep it lies', () => {
  const shown = JSON.stringify(
    maskSecrets({
      password: 'p1',
      headers: { Authorization: 'Bearer t1' },
      list: [{ ticket_tgt: 'TGT-1' }],
      SERVICES_EN: 'k1',
      name: 'Elena',
    }),
  );
  expect(shown).not.toMatch(/p1|t1|TGT|k1/);
  expect(shown).toContain('Elena');
});
