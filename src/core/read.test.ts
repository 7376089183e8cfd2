/*
 * Pins how the readers take answers of the wrong shape: null, one record in place of a list, a
 * number written as text. Apart from the needed list, a missing piece gives an empty value or
 * undefined, not an error.
 */
import {
  readAt,
  readCode,
  readList,
  readNeededList,
  readNumber,
  readRecord,
  readText,
  readTexts,
} from './read';

test.each([
  [[{ id: 1 }, null], [{ id: 1 }]],
  [{ id: 1 }, [{ id: 1 }]],
  [null, []],
  ['', []],
])('the list in %j', (value, list) => {
  expect(readList(value)).toEqual(list);
});

// Number() alone would read true as 1 and [7] as 7; both are refused. "1.000.000" with its two
// points is no number at all.
test.each([
  ['280000', 280_000],
  [' 21420.5 ', 21_420.5],
  [0, 0],
  ['', undefined],
  [null, undefined],
  [true, undefined],
  ['1.000.000', undefined],
  [[7], undefined],
])('the number in %j', (value, number) => {
  expect(readNumber(value)).toBe(number);
});

test('a needed list may be empty, but not missing', () => {
  expect(readNeededList([])).toEqual([]);
  expect(() => readNeededList(undefined)).toThrow();
  expect(() => readNeededList(null)).toThrow();
});

// In the third case "text" counts as a list of one, whose entry has no fields.
test.each([
  [{ data: [{ file: 'a' }] }, 'a'],
  [{ data: [] }, undefined],
  [{ data: 'text' }, undefined],
  [null, undefined],
])('the file in %j', (value, file) => {
  expect(readAt(value, 'data', 0, 'file')).toBe(file);
});

test('a code stays what it is', () => {
  expect([344, '344', null].map(readCode)).toEqual([344, '344', '']);
});

test('texts and records are never missing', () => {
  expect([' Pérez ', 311, null, {}, ['x']].map(readText)).toEqual(['Pérez', '311', '', '', '']);
  expect([{ id: 1 }, null, 'x', [1]].map((value) => readRecord(value))).toEqual([
    { id: 1 },
    {},
    {},
    {},
  ]);
});

test.each([
  [
    { plan: 20, nombre: null, otro: 'x' },
    { plan: '20', nombre: '' },
  ],
  [null, { plan: '', nombre: '' }],
])('the texts in %j', (value, texts) => {
  expect(readTexts(value, 'plan', 'nombre')).toEqual(texts);
});
