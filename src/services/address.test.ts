/*
 * Checks which values pass into an address unaltered and which are refused with an error, and how
 * the phone's time offset enters a request's date.
 */
import { getFullParams, pathValue, queryValue } from './address';
import { obtenerFecha } from './request-date';

test('ordinary text goes into an address as written', () => {
  expect(pathValue('MARÍA JOSÉ 50%')).toBe('MARÍA JOSÉ 50%');
  // An empty text stays an empty segment, while null and the absent d both become the word null.
  expect(getFullParams(['a', 'b', 'c', 'd'], { a: 1, b: null, c: '' })).toBe(
    'a/1/b/null/c//d/null/',
  );
});

test.each(['a/b', '..', '.', 'a?b', 'a#b', 'a\\b', 'a\nb'])('%p would change a path', (value) => {
  expect(() => pathValue(value)).toThrow();
});

test.each(['a&b', 'a#b'])('%p would change a query', (value) => {
  expect(() => queryValue(value)).toThrow();
});

// By default both values would pass, because the address is escaped later; false takes that
// assumption away.
test('where nothing escapes the address later, a percent sign is refused too', () => {
  expect(() => pathValue('50%', false)).toThrow();
  expect(() => queryValue('%26', false)).toThrow();
});

test.each([
  ['in Bogotá', 300, '2024-03-05T15:04:05'],
  ['set to UTC', 0, '2024-03-05T10:04:05'],
])('how a phone %s dates a request', (_, offset, date) => {
  jest.useFakeTimers({ now: new Date('2024-03-05T15:04:05Z') });
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValueOnce(offset);
  expect(obtenerFecha()).toBe(date);
  jest.useRealTimers();
});
