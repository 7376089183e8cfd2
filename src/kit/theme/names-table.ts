/** A table in which every name stands for itself, so that callers may also write the plain text. */
export function namesTable<const Name extends string>(...names: Name[]) {
  return Object.fromEntries(names.map((name) => [name, name])) as { [N in Name]: N };
}
