import dayjs from 'dayjs';
import { readDate } from '@/core/dates';

/**
 * Validity in instants: a period is over a day after its end, to the second. The rules that count in
 * calendar days stand in access-by-day.ts.
 *
 * A start without a time is midnight UTC, unlike other dates. A period whose start is null has begun; one
 * whose start is missing has not.
 */
export function validateDueDate(start?: string | null, end?: string | null): boolean {
  const hasBegun = new Date(start as string).getTime() < Date.now();
  const lasts = end === undefined || readDate(end)?.add(1, 'day').isAfter(dayjs());
  return hasBegun && Boolean(lasts);
}
