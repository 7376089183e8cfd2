export type CalendarCell = { day: number; month: number; year: number };

/** By month number, from 0. */
export const months = [
  'Enero',
  'Febrero',
  'Marzo',
  'Abril',
  'Mayo',
  'Junio',
  'Julio',
  'Agosto',
  'Septiembre',
  'Octubre',
  'Noviembre',
  'Diciembre',
];

/** By the platform's weekday number: Sunday is 0. */
export const days = ['Domingo', 'Lunes', 'Martes', 'Miercoles', 'Jueves', 'Viernes', 'Sabado'];

/** The heads of the columns, Monday first. */
export const shortDays = ['L', 'M', 'M', 'J', 'V', 'S', 'D'];

const WEEK = 7;
const WEEKS = 6;

export function toCell(date: Date): CalendarCell {
  return { day: date.getDate(), month: date.getMonth(), year: date.getFullYear() };
}

/** Six weeks around a month, from the Monday on or before its first day. */
export function getCalendarDays(month: number, year: number) {
  const lead = (new Date(year, month, 1).getDay() + 6) % WEEK;
  return Array.from({ length: WEEKS }, (_, week) =>
    Array.from({ length: WEEK }, (_, day) =>
      toCell(new Date(year, month, 1 - lead + week * WEEK + day)),
    ),
  );
}

export function getYears(year: number) {
  return getYearsCalendar(year - 5, 10);
}

/** The `count` years after a year or, when it is negative, as many before it. */
export function getYearsCalendar(year: number, count: number) {
  const first = count < 0 ? year + count : year + 1;
  return Array.from({ length: Math.abs(count) }, (_, index) => first + index);
}

/** The day's local midnight. */
export function convertToEpoch(day: number, month: number, year: number) {
  return new Date(year, month, day).getTime();
}

/** The first and last day to choose. A `minDate` later than midnight leaves out its own day. */
export interface DayBounds {
  minDate?: number;
  maxDate?: number;
}

export const isWithin = (midnight: number, { minDate, maxDate }: DayBounds) =>
  (minDate === undefined || midnight >= minDate) && (maxDate === undefined || midnight <= maxDate);

/**
 * Moves a time by local days. "-" goes one day further back: as `minDate`, the result then allows
 * that many days before today, at any hour.
 */
export function addOrSubtractDays(time: number, count: number, direction: '-' | '+') {
  const date = new Date(time);
  date.setDate(date.getDate() + (direction === '-' ? -count - 1 : count));
  return date.getTime();
}
