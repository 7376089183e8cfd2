import { readDate } from '@/core/dates';
import { GlobalData } from '@/core/global-data';

/** "DD/MM/YYYY", or empty while nothing is chosen. Both days belong to the range. */
export interface DayRange {
  initialDate: string;
  finalyDate: string;
}

/** What is wrong with each of the two days; nothing when they make a range. */
export function rangeErrors({ initialDate, finalyDate }: DayRange): Partial<DayRange> | undefined {
  const texts = GlobalData.StringConstants;
  if (!initialDate || !finalyDate) {
    return {
      initialDate: initialDate ? undefined : texts.MSG_ERROR_FILTER_AUTHORIZATIONS3,
      finalyDate: finalyDate ? undefined : texts.MSG_ERROR_FILTER_AUTHORIZATIONS4,
    };
  }
  if (!readDate(finalyDate)?.isBefore(readDate(initialDate))) return undefined;
  return {
    initialDate: texts.MSG_ERROR_FILTER_AUTHORIZATIONS1,
    finalyDate: texts.MSG_ERROR_FILTER_AUTHORIZATIONS2,
  };
}

export function isInRange(date: string, { initialDate, finalyDate }: DayRange): boolean {
  const day = readDate(date);
  return Boolean(
    day && !day.isBefore(readDate(initialDate), 'day') && !day.isAfter(readDate(finalyDate), 'day'),
  );
}
