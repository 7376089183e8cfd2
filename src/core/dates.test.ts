import { travelTo } from '../../test/time-zone';
import {
  DD_MM_YYToEpoch,
  DD_MM_YYToEpoch2,
  editarFecha,
  epochTo_DD_MM_YYYY,
  epochTo_DD_MM_YYYY2,
  readBirthDate,
  readColombianDay,
  readDate,
} from './dates';

const FIFTH_OF_MARCH = new Date(2024, 2, 5).getTime();

it.each([
  ['2024-03-05', '2024-03-05T00:00:00-05:00'],
  ['05/03/2024', '2024-03-05T00:00:00-05:00'],
  ['05-03-2024', '2024-03-05T00:00:00-05:00'],
  ['2024-03-05T23:59:59', '2024-03-05T23:59:59-05:00'],
  ['05/03/2024 14:07:42', '2024-03-05T14:07:42-05:00'],
  ['2024-03-05T03:00:00Z', '2024-03-04T22:00:00-05:00'],
  [FIFTH_OF_MARCH, '2024-03-05T00:00:00-05:00'],
])('reads %s on the phone’s own calendar', (written, instant) => {
  expect(readDate(written)?.format()).toBe(instant);
});

it.each(['31/02/2024', '2024-13-01', '2024', 'ayer', '', null, undefined, Number.NaN])(
  'reads no date in %s',
  (written) => {
    expect(readDate(written)).toBeUndefined();
  },
);

it.each(['1981-05-10', '1981-05-10T00:00:00Z', '1981-05-10T23:00:00-05:00', '10/05/1981 00:00:00'])(
  'a birthday is the day that %s names',
  (written) => {
    expect(readBirthDate(written)?.format()).toBe('1981-05-10T00:00:00-05:00');
  },
);

describe.each(['America/Bogota', 'Europe/Madrid', 'Asia/Tokyo', 'Pacific/Honolulu'])(
  'on a phone in %s',
  (zone) => {
    it.each([
      ['2024-03-05T23:59:59-05:00', '2024-03-05'],
      ['2024-03-06T04:59:59Z', '2024-03-05'],
      ['2024-03-06T13:59:59.000+0900', '2024-03-05'],
      [Date.UTC(2024, 2, 6, 5), '2024-03-06'],
      ['2024-03-05T23:59:59', '2024-03-05'],
      ['05-03-2024', '2024-03-05'],
    ])('%s is Colombia’s %s', (written, day) => {
      travelTo(zone);
      expect(readColombianDay(written)?.format('YYYY-MM-DD')).toBe(day);
    });
  },
);

it('turns days into instants and back', () => {
  expect(DD_MM_YYToEpoch('05-03-2024')).toBe(FIFTH_OF_MARCH);
  expect(DD_MM_YYToEpoch2('31/02/2024')).toBe(new Date(2024, 2, 2).getTime());
  expect(epochTo_DD_MM_YYYY(FIFTH_OF_MARCH)).toBe('05-03-2024');
  expect(epochTo_DD_MM_YYYY2(FIFTH_OF_MARCH - 1)).toBe('04/03/2024');
});

it.each([
  ['2023-03-31', '-1', 'm', '2023-03-03'],
  ['2024-03-31', '-1', 'M', '2024-03-02'],
  ['2024-02-29', 1, 'y', '2025-03-01'],
  ['2024-02-28', 2, 'd', '2024-03-01'],
  ['2024-02-28', 2, 'semana', '2024-02-28'],
])('moves %s by %s %s to %s', (from, amount, unit, to) => {
  const date = new Date(`${from}T12:00:00`);
  expect(editarFecha(date, amount, unit)).toBe(date);
  expect(epochTo_DD_MM_YYYY(date.getTime())).toBe(to.split('-').reverse().join('-'));
});
