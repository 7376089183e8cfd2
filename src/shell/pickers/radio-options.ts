/** Which fields of an option hold what is read and what is chosen. */
export interface RadioKeys {
  label: string;
  value: string;
}

export const DEFAULT_KEYS: RadioKeys = { label: 'label', value: 'value' };

// biome-ignore lint/suspicious/noExplicitAny: each list brings its own records
export type RadioOption = Record<string, any>;

/** The options whose label contains the text, in capitals or small letters. */
export function filterItems<Option extends RadioOption>(
  searchText: string | undefined,
  items: readonly Option[],
  { label }: RadioKeys = DEFAULT_KEYS,
): readonly Option[] {
  if (!searchText) return items;
  // Keyboards add a blank after each word that they complete.
  const wanted = searchText.trim().toLowerCase();
  return items.filter((item) => String(item[label]).toLowerCase().includes(wanted));
}
