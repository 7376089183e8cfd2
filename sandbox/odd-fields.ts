import type { Answer } from './router';

/** What a service may send in place of what it should. JSON leaves out what is undefined. */
const ODD = {
  null: () => null,
  missing: () => undefined,
  'number or text': (value: unknown) => (typeof value === 'number' ? String(value) : Number(value)),
  'one for a list': ([first]: unknown[]) => first,
};

export type OddField = {
  /** "GET /path" */
  call: string;
  /** The names and places that lead to the field. */
  path: (string | number)[];
  as: keyof typeof ODD;
};

function changed(value: unknown, [name, ...rest]: OddField['path'], as: OddField['as']): unknown {
  if (name === undefined) return ODD[as](value as never);
  if (typeof value !== 'object' || value === null || !(name in value)) return value;
  const copy = (Array.isArray(value) ? [...value] : { ...value }) as Record<string, unknown>;
  copy[name] = changed(copy[name], rest, as);
  return copy;
}

/** The answer to a call, with the wanted fields made odd. */
export function withOddFields(call: string, { status, body }: Answer, wanted: OddField[]): Answer {
  const own = wanted.filter((field) => field.call === call);
  return { status, body: own.reduce((all, { path, as }) => changed(all, path, as), body) };
}
