/**
 * The one way to put a value into an address. Ordinary text goes in as written; a value that would
 * change the address is refused.
 */
export type AddressPart = string | number | boolean | null | undefined;

const CHANGES_ADDRESS = /[/\\?#\p{Cc}]/u;

function checked(value: AddressPart, forbidden: RegExp, escapedLater: boolean): string {
  const text = String(value);
  const dots = /^\.{1,2}$/.test(text);
  if (forbidden.test(text) || dots || (!escapedLater && text.includes('%'))) {
    throw new Error('Un valor no puede hacer parte de una dirección');
  }
  return text;
}

/**
 * A path segment. `escapedLater` is true for GET requests of `service_method`, which escapes the
 * whole address, percent signs included; everywhere else a percent sign would be read as an escape.
 */
export function pathValue(value: AddressPart, escapedLater = true): string {
  return checked(value, CHANGES_ADDRESS, escapedLater);
}

export function queryValue(value: AddressPart, escapedLater = true): string {
  return checked(value, /[&#\p{Cc}]/u, escapedLater);
}

/**
 * name/value/name/value/… in list order; "null" stands for a value that the record lacks. A remote
 * list of names comes as a text with commas.
 */
export function getFullParams(
  names: string | readonly string[],
  values: Record<string, AddressPart>,
): string {
  const list = typeof names === 'string' ? names.split(',') : names;
  return list.map((name) => `${name}/${pathValue(values[name] ?? null)}/`).join('');
}
