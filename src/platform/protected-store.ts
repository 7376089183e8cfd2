import { readSecret, removeSecret, writeSecret } from './secrets';

/*
 * Tokens and tickets, enciphered on the device. They are read before every request, so what was
 * read or written once is answered from memory.
 */

const known = new Map<string, string | null>();
/** Android deciphers slowly and one entry after the other: who asks meanwhile waits for the same reading. */
const underWay = new Map<string, Promise<string | null>>();
let lastChange: Promise<unknown> = Promise.resolve();

/** The phone's store finishes writes in any order. One change at a time keeps it equal to `known`. */
function change(key: string, value: string | null, write: () => Promise<void>): Promise<void> {
  known.set(key, value);
  const done = lastChange.then(write).catch((error) => {
    known.delete(key);
    throw error;
  });
  lastChange = done.catch(() => {});
  return done;
}

/** A phone can lose what it deciphers an entry with, as in a system update: such an entry is none. */
async function readOrRemove(key: string): Promise<string | null> {
  try {
    return await readSecret(key);
  } catch {
    if (!known.has(key)) removeProtected(key).catch(() => {});
    return null;
  }
}

async function read(key: string): Promise<string | null> {
  await lastChange;
  const stored = await readOrRemove(key);
  // What was written or removed meanwhile counts.
  if (!known.has(key)) known.set(key, stored);
  underWay.delete(key);
  return known.get(key) ?? null;
}

export async function getProtected(key: string): Promise<string | null> {
  const value = known.get(key);
  if (value !== undefined) return value;
  const reading = underWay.get(key) ?? read(key);
  underWay.set(key, reading);
  return reading;
}

/** An empty text is kept as no entry: a phone's credential store refuses it. */
export function setProtected(key: string, text: string): Promise<void> {
  return text ? change(key, text, () => writeSecret(key, text)) : removeProtected(key);
}

export function removeProtected(key: string): Promise<void> {
  return change(key, null, () => removeSecret(key));
}
