const SECRET_NAME =
  /passw|pwd|^pass$|clave|token|ticket|^tgt$|^st$|secret|credential|authoriza|autoriza$|services_en|cookie|hash|_key$|apikey|apiuser|sec$|umbra|obsidian/i;

/** For everything that people read on a screen or in a log. Any value under a secret's name is hidden. */
export function maskSecrets(value: unknown, name = ''): unknown {
  if (value === undefined || value === null || value === '') return value;
  if (name && SECRET_NAME.test(name)) return '••••';
  if (Array.isArray(value)) return value.map((entry) => maskSecrets(entry));
  if (value instanceof Map) {
    return [...value].map(([key, entry]) => [key, maskSecrets(entry, String(key))]);
  }
  if (typeof value !== 'object') return value;
  return Object.fromEntries(
    Object.entries(value).map(([key, entry]) => [key, maskSecrets(entry, key)]),
  );
}
