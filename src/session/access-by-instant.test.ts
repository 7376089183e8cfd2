import { validateDueDate } from './access-by-instant';

const BEGUN = '2026-01-01T00:00:00';

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-03-31T09:59:00') }));
afterEach(() => jest.useRealTimers());

test.each([
  [BEGUN, '2026-03-30T10:00:00', true],
  [BEGUN, '2026-03-30T09:59:00', false],
  [BEGUN, undefined, true],
  [BEGUN, null, false],
  ['2026-03-31T10:00:00', '2027-01-01', false],
  // Midnight in London is the evening before in Bogotá.
  ['2026-03-31', '2027-01-01', true],
  [null, '2027-01-01', true],
  [undefined, '2027-01-01', false],
])('a period from %s to %s is current: %s', (start, end, isCurrent) => {
  expect(validateDueDate(start, end)).toBe(isCurrent);
});
