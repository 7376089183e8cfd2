// Runs inside the encryption web views: makes one envelope of each request that it is given.
import { CompactEncrypt, importSPKI } from 'jose';
import type { JweBatchItem, JwePageMessage } from './jwe-actions';

declare global {
  interface Window {
    data?: JweBatchItem[];
    ReactNativeWebView: { postMessage: (text: string) => void };
  }
}

const ALGORITHM = 'RSA-OAEP-256';
const HOUR_MS = 60 * 60 * 1000;
const KEY_LIFE_MS = 10 * 24 * HOUR_MS;
/** How long a page has for its question about a newer key, until another one asks. */
const ASKING_MS = 10_000;

const send = (message: JwePageMessage) =>
  window.ReactNativeWebView.postMessage(JSON.stringify(message));

function named(name: string, error: unknown): Error {
  return Object.assign(new Error(error instanceof Error ? error.message : String(error)), { name });
}

const sendError = (key: string, { name, message }: Error) =>
  send({ event: 'error', data: { key, error: { name, message } } });

/** The page is made while its batch is still being collected, and says when it can take one. */
function receiveBatch(): Promise<JweBatchItem[]> {
  return new Promise((resolve) => {
    if (window.data) return resolve(window.data);
    Object.defineProperty(window, 'data', { set: resolve });
    send({ event: 'info', data: { message: 'NO HAY DATA' } });
  });
}

async function fetchPem(): Promise<string> {
  // Without the cache, where a second page would wait for the first one's request, even a silent one.
  const response = await fetch(document.baseURI, { cache: 'no-store' });
  if (!response.ok) {
    throw new Error(`Invalid response pem, pemReq.ok${response.ok}pemReq.status${response.status}`);
  }
  return (await response.text()).trim();
}

/*
 * The key is kept in the storage of this page's own origin. A cookie could be planted by any neighbour of
 * the host, and lock the member out. Without storage the key is asked for each time.
 */
const KEPT = 'pem';
/** When a page asked last whether the kept key still holds. */
const ASKED = 'pemAsked';

/** The time since that moment; endless when it lies ahead, as under a clock that was wrong. */
function ageOf(moment: number): number {
  const age = Date.now() - moment;
  return age >= 0 ? age : Number.POSITIVE_INFINITY;
}

function keptPem(): { pem: string; age: number } | undefined {
  try {
    const { pem, since } = JSON.parse(window.localStorage.getItem(KEPT) ?? '{}');
    const age = ageOf(since);
    return age < KEY_LIFE_MS ? { pem, age } : undefined;
  } catch {
    return undefined;
  }
}

function keepPem(pem: string): void {
  try {
    window.localStorage.setItem(KEPT, JSON.stringify({ pem, since: Date.now() }));
  } catch {
    // the next page asks again
  }
}

/** Only a key that works is kept, since it is kept for days. */
async function fetchKey(): Promise<CryptoKey> {
  const pem = await fetchPem();
  const key = await importSPKI(pem, ALGORITHM);
  keepPem(pem);
  return key;
}

/**
 * The company may have replaced its key: the next page will have the new one. This page may end before the
 * answer comes.
 */
function renewKey(): void {
  try {
    if (ageOf(Number(window.localStorage.getItem(ASKED))) < ASKING_MS) return;
    window.localStorage.setItem(ASKED, String(Date.now()));
  } catch {
    return;
  }
  fetchKey().catch(() => {});
}

/** The middleware's public key. */
async function readKey(): Promise<CryptoKey> {
  const kept = keptPem();
  if (kept) {
    if (kept.age > HOUR_MS) renewKey();
    return importSPKI(kept.pem, ALGORITHM);
  }
  try {
    return await fetchKey();
  } catch (error) {
    throw named('FetchPemError', error);
  }
}

function encrypt(item: JweBatchItem, key: CryptoKey): Promise<string> {
  const { headers, payload } = item;
  const jwe = {
    jwe_st: item.jwe_st,
    jwe_method: item.method,
    jwe_date: Date.now(),
    jwe_endpoint: item.endpoint,
    jwe_contentType: headers['Content-Type'],
  };
  return new CompactEncrypt(new TextEncoder().encode(JSON.stringify({ headers, payload, jwe })))
    .setProtectedHeader({ alg: ALGORITHM, enc: 'A128GCM', ...item.jwe_headers })
    .encrypt(key);
}

async function run(): Promise<void> {
  const key = readKey();
  // Each request reports this failure itself. Before the first one comes, nobody else would catch it.
  key.catch(() => {});
  const batch = await receiveBatch();
  // Absent when the page's address is neither https nor this machine's own.
  if (!crypto.subtle) throw named('ImportError', 'This page may not use cryptography');
  for (const item of batch) {
    key
      .then((publicKey) => encrypt(item, publicKey))
      .catch((error) => sendError(item.key, error))
      .then((jwe) => send({ event: 'success', data: { key: item.key, jwe: jwe ?? undefined } }));
  }
}

run().catch((error) => sendError('GeneralError', error));
