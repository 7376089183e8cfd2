import dayjs, { type Dayjs } from 'dayjs';
import 'dayjs/locale/es';

export const DATE_FORMATS = {
  default: 'DD/MM/YYYY HH:mm:ss',
  toDateString: 'ddd MMM DD YYYY',
} as const;

const valid = (date: Dayjs) => (date.isValid() ? date : undefined);

/**
 * Reads every way in which the services write a date: 2024-03-05, 05/03/2024 or 05-03-2024, with or
 * without a time, and milliseconds. A day without a time is a day of the phone's own calendar, not
 * midnight in London. Nothing comes back for a text that is no date or a day that doesn't exist.
 */
export function readDate(value: string | number | Date | null | undefined): Dayjs | undefined {
  if (typeof value !== 'string') return valid(dayjs(value ?? null));
  const text = value.trim().replace(/^(\d\d)([/-])(\d\d)\2(\d{4})/, '$4-$3-$1');
  const day = /^\d{4}-\d\d-\d\d/.exec(text)?.[0];
  return dayjs(day).format('YYYY-MM-DD') === day ? valid(dayjs(text)) : undefined;
}

/** The day that the text names, whatever time and zone follow: a birthday is the same everywhere. */
export const readBirthDate = (date: string | null | undefined) => readDate(date?.slice(0, 10));

const NAMES_ZONE = /:.*(Z|[+-]\d\d:?\d\d)$/i;
const BOGOTA_TO_UTC_MS = 5 * 3_600_000;

/**
 * The day that it is in Colombia at the given moment, wherever phone and server are: the company's
 * periods end with a Colombian day. A text without a zone already names that day.
 */
export function readColombianDay(value: string | number): Dayjs | undefined {
  const moment = readDate(value);
  if (!moment || (typeof value === 'string' && !NAMES_ZONE.test(value.trim()))) return moment;
  return dayjs(new Date(moment.valueOf() - BOGOTA_TO_UTC_MS).toISOString().slice(0, 10));
}

/** "5 de marzo de 2025"; nothing for what is no date. */
export const formatDateToSpanish = (date: string | null | undefined) =>
  readDate(date)?.locale('es').format('D [de] MMMM [de] YYYY') ?? '';

export const epochTo_DD_MM_YYYY = (ms: number) => dayjs(ms).format('DD-MM-YYYY');
export const epochTo_DD_MM_YYYY2 = (ms: number) => dayjs(ms).format('DD/MM/YYYY');

/** The start of that day on the phone; 31/02 rolls over into March. */
export function DD_MM_YYToEpoch(text: string): number {
  const [day, month, year] = text.split(/[/-]/).map(Number);
  return new Date(year, month - 1, day).getTime();
}
export const DD_MM_YYToEpoch2 = DD_MM_YYToEpoch;

/**
 * Moves the date itself by whole months ("m"), years ("y") or days ("d"). A day that the month
 * lacks runs over into the next one.
 */
export function editarFecha(date: Date, amount: string | number, unit: string): Date {
  const by = Number.parseInt(String(amount), 10);
  const letter = unit.toLowerCase();
  if (letter === 'm') date.setMonth(date.getMonth() + by);
  if (letter === 'y') date.setFullYear(date.getFullYear() + by);
  if (letter === 'd') date.setDate(date.getDate() + by);
  return date;
}
