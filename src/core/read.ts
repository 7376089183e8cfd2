/**
 * What a service sends, read as what it should be. Services answer null, one record in place of a
 * list, or a number as a text: whoever takes an answer apart asks for its pieces here. A type that
 * stands at a reader (`readList<Cover>`) is taken on trust: it is for records of many levels alone.
 */

export type Fields = Record<string, unknown>;

const isNothing = (value: unknown) => value === undefined || value === null || value === '';

/** Its entries; one record stands for a list of one. */
export function readList<Entry = Fields>(value: unknown): Entry[] {
  const entries = Array.isArray(value) ? value : [value];
  return entries.filter((entry) => !isNothing(entry)) as Entry[];
}

/** The same for a list that must be there: without it the service has failed. */
export function readNeededList<Entry = Fields>(value: unknown): Entry[] {
  if (value === undefined || value === null) throw new Error('La respuesta está incompleta');
  return readList(value);
}

/** A record whose fields can be asked for, also when there is none. */
export const readRecord = <Record extends object = Fields>(value: unknown): Partial<Record> =>
  typeof value === 'object' && value !== null && !Array.isArray(value) ? value : {};

/** What lies under these names, one within the other; a number is a place in a list. */
export const readAt = (value: unknown, ...path: (string | number)[]): unknown =>
  path.reduce<unknown>(
    (part, name) =>
      typeof name === 'number' ? readList(part)[name] : readRecord<Fields>(part)[name],
    value,
  );

/** A text, number or boolean as a text; empty for everything else. */
export const readText = (value: unknown): string =>
  ['string', 'number', 'boolean'].includes(typeof value) ? String(value).trim() : '';

/** Nothing when it can't be read as a number. A text such as "280000" can. */
export function readNumber(value: unknown): number | undefined {
  const text = readText(value);
  const number = Number(text);
  return text !== '' && typeof value !== 'boolean' && Number.isFinite(number) ? number : undefined;
}

/** A text or a number as it came: a service that gets it back may tell the two apart. */
export const readCode = (value: unknown): string | number =>
  typeof value === 'string' || typeof value === 'number' ? value : '';

function readEach<Name extends string, Value>(
  value: unknown,
  names: readonly Name[],
  read: (value: unknown) => Value,
) {
  const record: Fields = readRecord(value);
  return Object.fromEntries(names.map((name) => [name, read(record[name])])) as Record<Name, Value>;
}

/** These fields of a record as texts, and nothing else of it. */
export const readTexts = <Name extends string>(value: unknown, ...names: Name[]) =>
  readEach(value, names, readText);

/** The same, but null for a missing field: an empty text would be a change when the record is sent back. */
export const readKnown = <Name extends string>(value: unknown, ...names: Name[]) =>
  readEach(value, names, (field) => (field === '' ? '' : readText(field) || null));

/** The same as codes. */
export const readCodes = <Name extends string>(value: unknown, ...names: Name[]) =>
  readEach(value, names, readCode);
