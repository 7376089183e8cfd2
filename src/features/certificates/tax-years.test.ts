/*
 * Checks the list of certificate years around 1 March with a faked clock: on 29 February 2024 the
 * newest is still 2022, a day later 2023.
 */
import { getYearsRetentionCertificate } from './tax-years';

afterEach(() => jest.useRealTimers());

test.each([
  ['2024-02-29T23:59:59', '2022'],
  ['2024-03-01T00:00:00', '2023'],
  ['2025-01-01T00:00:00', '2023'],
])('on %s the newest year is %s, the oldest 2014', (now, newest) => {
  jest.useFakeTimers({ now: new Date(now) });
  const years = getYearsRetentionCertificate().map(({ label }) => label);
  expect(years[0]).toBe(newest);
  expect(years.at(-1)).toBe('2014');
  // Rules out gaps and repeats at the ends: 2022 as the newest gives 2022 - 2013 = 9 years, 2014
  // included.
  expect(years).toHaveLength(Number(newest) - 2013);
});
