const COMES_AFTER = {
  Gt: (one: string | number, other: string | number) => one > other,
  Lt: (one: string | number, other: string | number) => one < other,
  GE: (one: string | number, other: string | number) => one >= other,
  LE: (one: string | number, other: string | number) => one <= other,
};

/** Texts stand in the order of their character codes: "Z" before "a", and "Á" after both. */
export const sortByKey =
  <Key extends string>(key: Key, mode: keyof typeof COMES_AFTER = 'Gt') =>
  (one: Record<Key, string | number>, other: Record<Key, string | number>) =>
    COMES_AFTER[mode](one[key], other[key]) ? 1 : -1;

/**
 * Sorts the entries, and keeps only the first one for each value of the unique key. Without projection
 * and unique key it sorts the caller's own list in place.
 */
export function filterAndOrder<Row, Entry = Row>(
  list: Row[],
  project?: (row: Row) => Entry,
  uniqueKey?: keyof NoInfer<Entry>,
  comparator?: (one: NoInfer<Entry>, other: NoInfer<Entry>) => number,
): Entry[] {
  const entries = project ? list.map(project) : (list as unknown as Entry[]);
  if (uniqueKey === undefined) return entries.sort(comparator);
  const first = new Map<unknown, Entry>();
  for (const entry of entries) {
    if (!first.has(entry[uniqueKey])) first.set(entry[uniqueKey], entry);
  }
  return [...first.values()].sort(comparator);
}

export const isEqualArrays = (first: readonly unknown[], second: readonly unknown[]) =>
  first.length === second.length && first.every((entry, index) => entry === second[index]);
