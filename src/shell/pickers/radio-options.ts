import { holdsWords } from '@/core/names';

/** Which fields of an option hold what is read and what is chosen. */
export interface RadioKeys {
  label: string;
  value: string;
}

export const DEFAULT_KEYS: RadioKeys = { label: 'label', value: 'value' };

// biome-ignore lint/suspicious/noExplicitAny: each list brings its own records
export type RadioOption = Record<string, any>;

/** The options whose label holds the text. */
export function filterItems<Option extends RadioOption>(
  searchText: string | undefined,
  items: readonly Option[],
  { label }: RadioKeys = DEFAULT_KEYS,
): readonly Option[] {
  return searchText ? items.filter((item) => holdsWords(String(item[label]), searchText)) : items;
}
