import AsyncStorage from '@react-native-async-storage/async-storage';
import { getProtected, removeProtected, setProtected } from '@/platform/protected-store';
import { getJsonParseOrValue } from './objects';
import { type End, namesEndedBy, type StoredName, type StoredValues } from './stored-names';

/** Credentials never lie in the plain store, and hosted pages never reach them. */
const CREDENTIAL_KEYS: readonly string[] = [
  'access_token',
  'access_token_public',
  'access_token_directorio',
  'ticket_tgt',
  'ticket_st',
];

export const isCredentialKey = (key: string) => CREDENTIAL_KEYS.includes(key);

/** Hosted pages name keys, too: the store would take the list ["ticket_tgt"] for the hidden ticket's name. */
function checkKey(key: unknown): void {
  if (typeof key !== 'string') throw new Error('La clave del AsyncStorage debe ser un string');
}

function encode(key: string, value: unknown): string {
  if (value === undefined || value === 'undefined') {
    throw new Error(`Se está guardando un valor indefinido en la clave ${key}`);
  }
  return typeof value === 'object' ? JSON.stringify(value) : String(value);
}

/** Digits are a number only when that number writes back to the same digits: "0123" stays a text. */
function decode(text: string | null): unknown {
  if (text === null) return null;
  const value = getJsonParseOrValue(text);
  return typeof value === 'number' && String(value) !== text ? text : value;
}

/** An entry of an earlier version may still lie in the plain store. */
async function readText(key: string): Promise<string | null> {
  const hidden = isCredentialKey(key) ? await getProtected(key) : null;
  return hidden ?? AsyncStorage.getItem(key);
}

export async function getValueFromAsyncStorage<T = unknown>(key: StoredName): Promise<T | null> {
  checkKey(key);
  return decode(await readText(key)) as T | null;
}

export async function setValueFromAsyncStorage(key: StoredName, value: unknown): Promise<true> {
  checkKey(key);
  const text = encode(key, value);
  if (isCredentialKey(key)) {
    await setProtected(key, text);
    await AsyncStorage.removeItem(key);
  } else {
    await AsyncStorage.setItem(key, text);
  }
  return true;
}

export async function removeValueFromAsyncStorage(key: StoredName): Promise<void> {
  if (typeof key !== 'string' || !key) {
    throw new Error('La clave para eliminar un valor del AsyncStorage debe ser un string');
  }
  if (isCredentialKey(key)) await removeProtected(key);
  await AsyncStorage.removeItem(key);
}

/** The stored names that begin so, without those of credentials. */
export const storedKeys = async (beginning: StoredName) =>
  (await AsyncStorage.getAllKeys()).filter((key) => key.startsWith(beginning)) as StoredName[];

/** What a logout, the login of another member or a deletion removes. */
export const entriesEndedBy = async (end: End): Promise<StoredName[]> =>
  namesEndedBy(end, await AsyncStorage.getAllKeys().catch(() => []));

/** Each entry is tried whatever became of the others. */
export async function removeEntriesEndedBy(end: End): Promise<void> {
  for (const key of await entriesEndedBy(end))
    await removeValueFromAsyncStorage(key).catch(() => {});
}

export async function getMultipleValuesInAsyncStorage(
  keys: readonly StoredName[],
): Promise<Record<string, unknown>> {
  const plain = new Map(await AsyncStorage.multiGet(keys.filter((key) => !isCredentialKey(key))));
  const entries = keys.map(async (key) => {
    return [
      key,
      isCredentialKey(key) ? await getValueFromAsyncStorage(key) : decode(plain.get(key) ?? null),
    ];
  });
  return Object.fromEntries(await Promise.all(entries));
}

export function setMultiValuesFromAsyncStorage(values: StoredValues): Promise<true[]> {
  return Promise.all(
    Object.entries(values).map(([key, value]) =>
      setValueFromAsyncStorage(key as StoredName, value),
    ),
  );
}

export async function clearAllAsyncStorage(): Promise<void> {
  await Promise.all(CREDENTIAL_KEYS.map(removeProtected));
  await AsyncStorage.clear();
}

/** For people who look at the store: texts as they lie there, credentials left out. */
export async function getAllAsyncStorage(): Promise<
  ReadonlyArray<readonly [string, string | null]>
> {
  return AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
}
