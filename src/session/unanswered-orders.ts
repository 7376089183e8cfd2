import { readRecord, readText } from '@/core/read';
import type { StoredName } from '@/core/stored-names';
import {
  getValueFromAsyncStorage,
  removeValueFromAsyncStorage,
  setValueFromAsyncStorage,
  storedKeys,
} from '@/core/stored-values';
import { uuidv4 } from '@/core/uuid';

/** What the member reads about an order that nobody has answered. */
export interface OrderNotice {
  title: string;
  text: string;
  /** Also for whoever can't sign in any more. */
  needsNoSession?: boolean;
}

export interface KeptNotice extends OrderNotice {
  forget: () => Promise<void>;
}

/** An entry for each order: several may be under way. */
const PREFIX = 'unansweredOrder-';

/** What this run of the application has written or handed out: whoever has it tells the member. */
const known = new Set<string>();

const remove = (key: StoredName) => removeValueFromAsyncStorage(key).catch(() => {});

/**
 * Stores the notice before its order leaves, since the application may be closed before an answer comes.
 * If it can't be written, the order goes on all the same.
 */
export async function keepNotice(notice: OrderNotice): Promise<KeptNotice> {
  const key = `${PREFIX}${uuidv4()}` as const;
  known.add(key);
  await setValueFromAsyncStorage(key, notice).catch(() => {});
  return { ...notice, forget: () => remove(key) };
}

async function readNotice(key: StoredName): Promise<KeptNotice> {
  const { title, text, needsNoSession } = readRecord(await getValueFromAsyncStorage(key));
  return {
    title: readText(title),
    text: readText(text),
    needsNoSession: needsNoSession === true,
    forget: () => remove(key),
  };
}

/** Notices that an earlier run of the application couldn't show. Each is handed out once. */
export async function takeEarlierNotices(isSignedIn: boolean): Promise<KeptNotice[]> {
  const keys = (await storedKeys(PREFIX)).filter((key) => !known.has(key));
  const found: KeptNotice[] = [];
  for (const key of keys) {
    const notice = await readNotice(key);
    if (!isSignedIn && !notice.needsNoSession) continue;
    known.add(key);
    found.push(notice);
  }
  return found;
}
