/*
 * Enciphered entries under a key that the browser uses but never gives out. They lie in a database of
 * their own, apart from the stored values that hosted pages may read and write.
 */

const KEY = 'key';

interface Enciphered {
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

function done<T>(request: IDBRequest<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

async function openDatabase(): Promise<IDBDatabase> {
  const request = indexedDB.open('secrets', 1);
  request.onupgradeneeded = () => {
    request.result.createObjectStore('keys');
    request.result.createObjectStore('entries');
  };
  return done(request);
}

let database: Promise<IDBDatabase> | undefined;
let cipherKey: Promise<CryptoKey> | undefined;

async function table(name: 'keys' | 'entries'): Promise<IDBObjectStore> {
  database ??= openDatabase();
  return (await database).transaction(name, 'readwrite').objectStore(name);
}

/** Another tab may have made the key a moment ago: the first one stays. */
async function findOrMakeKey(): Promise<CryptoKey> {
  const fresh = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  const keys = await table('keys');
  const stored: CryptoKey | undefined = await done(keys.get(KEY));
  if (stored) return stored;
  await done(keys.put(fresh, KEY));
  return fresh;
}

function getKey(): Promise<CryptoKey> {
  cipherKey ??= findOrMakeKey();
  return cipherKey;
}

export async function readSecret(name: string): Promise<string | null> {
  const entry: Enciphered | undefined = await done((await table('entries')).get(name));
  if (!entry) return null;
  const algorithm = { name: 'AES-GCM', iv: entry.iv };
  return new TextDecoder().decode(
    await crypto.subtle.decrypt(algorithm, await getKey(), entry.data),
  );
}

export async function writeSecret(name: string, text: string): Promise<void> {
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const bytes = new TextEncoder().encode(text);
  const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, await getKey(), bytes);
  await done((await table('entries')).put({ iv, data } satisfies Enciphered, name));
}

export async function removeSecret(name: string): Promise<void> {
  await done((await table('entries')).delete(name));
}

export async function secretNames(): Promise<string[]> {
  return (await done((await table('entries')).getAllKeys())).map(String);
}
