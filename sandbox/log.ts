/*
 * Records what the sandbox has seen, for tests to read. note masks a call and appends it, and its
 * caller completes the returned entry later. Everything lies in one object, which a reset
 * replaces.
 */
import { maskTokens } from './tokens';

/** One call, as GET /sandbox tells it. */
type Entry = {
  method: string;
  path: string;
  direct: boolean;
  member?: string;
  headers: unknown;
  payload: unknown;
  /** 0 while there is no answer. */
  status: number;
  answer?: unknown;
};

const KEPT = 2000;
const LONG = 2000;
const SECRET = /passw|^pass$|clave|authorization|token|ticket|^hash$|^key$|credential|carisec/i;

const empty = () => ({
  counts: {} as Record<string, number>,
  log: [] as Entry[],
  mails: [] as unknown[],
  unknownPaths: [] as string[],
  events: [] as unknown[],
  reports: [] as unknown[],
});

export type Log = ReturnType<typeof empty>;

/**
 * Replaced as a whole, never emptied: a call that still holds the earlier object writes its end
 * there, not into the next test's log.
 */
export let seen = empty();

export const resetLog = () => {
  seen = empty();
};

/** A copy without secrets, and without the bulk of files. */
export function masked(value: unknown, name = ''): unknown {
  // An empty secret is shown as it is, so the log tells whether one was given.
  if (value && SECRET.test(name)) return '•••';
  if (typeof value === 'string') {
    // A text of 2001 characters is cut to its first 40 and its length; one of 2000 stays whole,
    // with its tokens masked.
    return value.length > LONG
      ? `${value.slice(0, 40)}… (${value.length} characters)`
      : maskTokens(value);
  }
  if (value instanceof Uint8Array) return `${value.length} bytes`;
  if (Array.isArray(value)) return value.map((item) => masked(item));
  if (value && typeof value === 'object') {
    return Object.fromEntries(Object.entries(value).map(([key, item]) => [key, masked(item, key)]));
  }
  return value;
}

const maskPath = (path: string) => maskTokens(path).replace(/([?&]key=)[^&]+/, '$1•••');

/** Writes a call down at its arrival; whoever answers it fills in the status. */
export function note({ path, headers, payload, ...rest }: Entry, { counts, log }: Log) {
  const shown = maskPath(path);
  const entry = { ...rest, path: shown, headers: masked(headers), payload: masked(payload) };
  counts[shown] = (counts[shown] ?? 0) + 1;
  log.push(entry);
  // Only the oldest entry goes; its call stays in the counts.
  if (log.length > KEPT) log.shift();
  // The same object as in the log, so a status set on it later shows there.
  return entry;
}

export function noteUnknown(method: string, path: string) {
  const line = `${method} ${maskPath(path)}`;
  seen.unknownPaths.push(line);
  console.warn(`No service answers ${line}`);
}
