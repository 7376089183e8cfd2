/**
 * Helpers that freeze, copy, compare, filter and reshape plain data, and parse text that may be
 * JSON. The recursive ones go down through arrays and records until they meet something that is no
 * object, and keep no list of what they have visited, so they need data without cycles. Except for
 * freezing, which works in place, each builds a new value or only reads.
 */
type Data = Record<string, unknown>;

const isObject = (value: unknown): value is object => typeof value === 'object' && value !== null;

export function deepFreeze<T>(value: T): T {
  if (isObject(value)) {
    Object.freeze(value);
    Object.values(value).forEach(deepFreeze);
  }
  return value;
}

/**
 * Arrays are tested first because they are objects too and would come back as records with "0",
 * "1" as names.
 */
export function deepCopy<T>(value: T): T {
  if (Array.isArray(value)) return value.map(deepCopy) as T;
  if (!isObject(value)) return value;
  return Object.fromEntries(
    Object.entries(value).map(([key, entry]) => [key, deepCopy(entry)]),
  ) as T;
}

/** A number is never empty; a boolean always is, like everything else without fields of its own. */
export function isObjEmpty(value: unknown): boolean {
  // Object.keys finds nothing in a number, so numbers are answered first.
  if (typeof value === 'number') return false;
  return value === undefined || value === null || Object.keys(value).length === 0;
}

export function getJsonParseOrValue(value: unknown): unknown {
  try {
    return JSON.parse(value as string);
  } catch {
    return value;
  }
}

/** Reads an object literal written loosely: bare names, single quotes, a last comma. */
export function transformformatJson(text: string): unknown {
  const json = text
    .replace(/(\w+):/g, '"$1":')
    .replace(/'([^']*)'/g, '"$1"')
    .replace(/,\s*}/, '}');
  const parsed = getJsonParseOrValue(json);
  // The same text back means that parsing failed. {"t":"at 10:30"} is spoilt by the quotes put
  // around 10, so the untouched text gets its turn.
  return parsed === json ? getJsonParseOrValue(text) : parsed;
}

export function excludeProperties<T extends object, Name extends keyof T>(
  record: T,
  names: readonly Name[],
): Omit<T, Name> {
  const kept = Object.entries(record).filter(([name]) => !names.includes(name as Name));
  return Object.fromEntries(kept) as Omit<T, Name>;
}

export function removeDuplicates<T>(list: readonly T[]): T[] {
  return [...new Set(list)];
}

export function AddKeyToObjInArr<T extends object, E extends object>(list: readonly T[], extra: E) {
  return list.map((entry) => ({ ...entry, ...extra }));
}

export function AddKeyForItem(list: readonly Data[], sources: Record<string, string>): Data[] {
  return list.map((entry) =>
    Object.fromEntries(Object.entries(sources).map(([name, source]) => [name, entry[source]])),
  );
}

export function deepEqual(a: Data, b: Data): boolean {
  const names = Object.keys(a);
  if (names.length !== Object.keys(b).length) return false;
  return names.every((name) => {
    const [left, right] = [a[name], b[name]];
    // Object.is makes NaN equal to itself; === makes 0 equal to -0.
    return isObject(left) && isObject(right)
      ? deepEqual(left as Data, right as Data)
      : Object.is(left, right) || left === right;
  });
}

/** What a hosted page gets when the function that it called failed: these fields, in this order. */
export class GeneralError {
  $isError = true;
  $error: unknown = undefined;
  name = 'GeneralError';

  constructor(caught: unknown) {
    // JSON would write an Error as {}, since its message is not enumerable.
    this.$error = caught instanceof Error ? { message: caught.message, name: caught.name } : caught;
  }
}
