// The sandbox lives in Bogotá (UTC−5, no summer time), whatever the machine's own zone.
const ZONE = 5 * 3_600_000;
const DAY = 86_400_000;

let steered: number | undefined;

/** Stops the clock at an instant; without one it runs again. A text without offset is local. */
export function steerClock(instant?: string | null) {
  steered = instant
    ? Date.parse(/(Z|[+-]\d\d:?\d\d)$/.test(instant) ? instant : `${localTime(instant)}-05:00`)
    : undefined;
  if (Number.isNaN(steered)) {
    steered = undefined;
    throw new Error(`Not a date and time: ${instant}`);
  }
}

const localTime = (text: string) => (text.includes('T') ? text : `${text}T00:00:00`);

/** The instant, in milliseconds. */
export const now = () => steered ?? Date.now();

const local = (instant: number) => new Date(instant - ZONE).toISOString();

/** "2026-03-05": today in Bogotá, or so many days from it. */
export const day = (offset = 0) => local(now() + offset * DAY).slice(0, 10);

/** "05/03/2026", counted like `day`. */
export const slashDay = (offset = 0) => day(offset).split('-').reverse().join('/');

/** "2026-03-05T14:07:42": the local time, so many minutes from now. */
export const moment = (minutes = 0) => local(now() + minutes * 60_000).slice(0, 19);

/** The birth date of somebody who is `age` today and has his birthday on `birthday` ("05-10"). */
export function birthDate(age: number, birthday: string) {
  const today = day();
  const years = today.slice(5) >= birthday ? age : age + 1;
  return `${Number(today.slice(0, 4)) - years}-${birthday}`;
}
