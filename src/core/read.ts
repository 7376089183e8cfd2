/**
 * What a service sends, read as what it should be. Services answer null, one record in place of a
 * list, or a number as a text: whoever takes an answer apart asks for its pieces here.
 */

type Fields = Record<string, unknown>;

const isNothing = (value: unknown) => value === undefined || value === null || value === '';

/** Its entries; one record stands for a list of one. */
export function readList<Entry = Fields>(value: unknown): Entry[] {
  const entries = Array.isArray(value) ? value : [value];
  return entries.filter((entry) => !isNothing(entry)) as Entry[];
}

/** A record whose fields can be asked for, also when there is none. */
export const readRecord = <Record extends object = Fields>(value: unknown): Partial<Record> =>
  typeof value === 'object' && value !== null && !Array.isArray(value) ? value : {};

/** Empty for everything that is no text, number or yes and no. */
export const readText = (value: unknown): string =>
  ['string', 'number', 'boolean'].includes(typeof value) ? String(value).trim() : '';

/** Nothing when it can't be read as a number. A text such as "280000" can. */
export function readNumber(value: unknown): number | undefined {
  const text = readText(value);
  const number = Number(text);
  return text !== '' && typeof value !== 'boolean' && Number.isFinite(number) ? number : undefined;
}

/** These fields of a record as texts, and nothing else of it. */
export function readTexts<Name extends string>(value: unknown, ...names: Name[]) {
  const record: Fields = readRecord(value);
  const texts = names.map((name) => [name, readText(record[name])]);
  return Object.fromEntries(texts) as Record<Name, string>;
}
