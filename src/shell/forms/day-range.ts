import { readDate } from '@/core/dates';

/** "DD/MM/YYYY", or empty while nothing is chosen. Both days belong to the range. */
export interface DayRange {
  initialDate: string;
  finalyDate: string;
}

/** The error texts of the two days. */
interface RangeTexts {
  missing: DayRange;
  reversed: DayRange;
}

/** What is wrong with each of the two days; nothing when they make a range. */
export function rangeErrors(
  { initialDate, finalyDate }: DayRange,
  { missing, reversed }: RangeTexts,
): Partial<DayRange> | undefined {
  if (!initialDate || !finalyDate) {
    return {
      initialDate: initialDate ? undefined : missing.initialDate,
      finalyDate: finalyDate ? undefined : missing.finalyDate,
    };
  }
  return readDate(finalyDate)?.isBefore(readDate(initialDate)) ? reversed : undefined;
}

export function isInRange(date: string, { initialDate, finalyDate }: DayRange): boolean {
  const day = readDate(date);
  return Boolean(
    day && !day.isBefore(readDate(initialDate), 'day') && !day.isAfter(readDate(finalyDate), 'day'),
  );
}
