/*
 * Runs the encryption page's script in Node and opens its envelopes with a private key made here.
 * Some tests go through `generateJWE`, as the application does; others open a page by hand to
 * control its storage, its clock and the moment its batch comes. The key's address is answered by
 * `askForKey`, whose calls show when a page asked for a key.
 */
import { generateKeyPairSync } from 'node:crypto';
import { waitFor } from '@testing-library/react-native';
import { compactDecrypt } from 'jose';
import { settings } from '@/core/settings';
import { encryptWithoutScreen, pageStorage } from '../../../test/encryption';
import { pageScript } from './encryption.page.generated';
import { generateJWE } from './generate-jwe';

function makeKey() {
  const { publicKey, privateKey } = generateKeyPairSync('rsa', { modulusLength: 2048 });
  return { pem: publicKey.export({ type: 'spki', format: 'pem' }) as string, privateKey };
}

const { pem, privateKey } = makeKey();
const askForKey = jest.fn<Promise<Response>, [string]>();

/**
 * Decryption succeeds only with the partner of the key that the page used, so a call to this also
 * proves which key that was.
 */
async function open(jwe: string) {
  const { plaintext, protectedHeader } = await compactDecrypt(jwe, privateKey);
  return { text: new TextDecoder().decode(plaintext), protectedHeader };
}

const answerOnce = (body: string, status = 200) =>
  askForKey.mockResolvedValueOnce(new Response(body, { status }));

/** A page whose `window.data` isn't set yet. */
function openPage(localStorage?: ReturnType<typeof pageStorage>) {
  const messages: string[] = [];
  const envelopes: string[] = [];
  const postMessage = (text: string) => {
    const { event, data } = JSON.parse(text);
    messages.push(event);
    // The page's `info` message has no envelope, and after an error it still sends `success`
    // without one.
    if (data.jwe) envelopes.push(data.jwe);
  };
  const window = { data: undefined as unknown, localStorage, ReactNativeWebView: { postMessage } };
  // The script gets `window` and `document` as parameters, so each page has its own, while `fetch`
  // and the clock stay shared.
  new Function('window', 'document', pageScript)(window, {});
  return { window, messages, envelopes };
}

beforeAll(() => {
  global.fetch = askForKey as typeof fetch;
  encryptWithoutScreen();
});

// Also drops queued answers that a test didn't use, so they can't reach the next one.
beforeEach(() => void askForKey.mockReset());

const request = { url: 'https://back.end/a', method: 'GET' };

// The first row is refused for its status. The second has status 200 and fails only when its text
// is imported as a key. Both end under the same error name.
test.each([
  ['an error page', '<html>', 503, 'Invalid response pem'],
  ['no key', '<html>Bienvenido a la red</html>', 200, 'spki'],
])('%s in place of the key fails the requests and is not kept', async (_, body, status, reason) => {
  answerOnce(body, status);
  const outcome = generateJWE(request);
  await expect(outcome).rejects.toMatchObject({ name: 'FetchPemError' });
  await expect(outcome).rejects.toThrow(reason);
});

test('one key serves all requests, each with an envelope of its own', async () => {
  // The page trims the blank space around the key before it imports and keeps it.
  answerOnce(`\r\n ${pem}\n`);
  const urls = ['a', 'b', 'c'].map((name) => `https://back.end/${name}?texto=á`);
  const envelopes = await Promise.all(urls.map((url) => generateJWE({ ...request, url })));
  const opened = await Promise.all(envelopes.map(open));
  expect(opened.map(({ text }) => JSON.parse(text).jwe.jwe_endpoint)).toEqual(urls);

  await generateJWE(request);
  expect(askForKey.mock.calls.map(([url]) => url)).toEqual([
    `${settings.middlewareUrl}/jwe/publickey`,
  ]);
});

// No key is queued here, so this test needs the one that an earlier test left kept. The texts are
// compared whole, so the order of the fields counts too.
test('what the middleware reads', async () => {
  const moment = Date.now();
  const now = jest.spyOn(Date, 'now').mockReturnValue(moment);
  const post = await generateJWE({
    url: 'https://back.end/token',
    method: 'POST',
    headers: { 'Content-Type': 'application/json', Authorization: 'Bearer x' },
    payload: { grant_type: 'password' },
    jwe_st: 'ST-1',
  });
  const get = await generateJWE(request);
  now.mockRestore();

  expect(await open(post)).toEqual({
    protectedHeader: { alg: 'RSA-OAEP-256', enc: 'A128GCM' },
    text:
      '{"headers":{"Content-Type":"application/json","Authorization":"Bearer x"},' +
      '"payload":{"grant_type":"password"},"jwe":{"jwe_st":"ST-1","jwe_method":"POST",' +
      `"jwe_date":${moment},"jwe_endpoint":"https://back.end/token",` +
      '"jwe_contentType":"application/json"}}',
  });
  // Without a `Content-Type` header the `jwe_contentType` field is undefined, and JSON leaves it
  // out.
  expect((await open(get)).text).toBe(
    '{"headers":{},"payload":{},"jwe":{"jwe_st":"","jwe_method":"GET",' +
      `"jwe_date":${moment},"jwe_endpoint":"https://back.end/a"}}`,
  );
});

test('a page that is there before its batch asks for it', async () => {
  answerOnce(pem);
  const { window, messages } = openPage();
  // The script gets as far as asking for its batch before `openPage` returns, so no waiting is
  // needed.
  expect(messages).toEqual(['info']);
  // By now the page has put a setter on `data`; this assignment wakes it.
  window.data = [{ key: 'one', headers: {}, payload: {} }];
  await waitFor(() => expect(messages).toEqual(['info', 'success']));
});

const HOUR = 60 * 60 * 1000;
const DAY = 24 * HOUR;

// The last column counts questions for a key. Up to an hour there is none. At nine days the kept
// key still encrypts while a newer one is asked for; at ten days it has expired and the page must
// wait. A moment in the future counts as endlessly old.
test.each([
  ['half an hour ago', HOUR / 2, 0],
  ['nine days ago', 9 * DAY, 1],
  ['ten days ago', 10 * DAY, 1],
  ['under a clock that was ahead', -DAY, 1],
  // As a web view without storage has it.
  ['nowhere', undefined, 1],
])('a key that was kept %s', async (_, age, requests) => {
  answerOnce(pem);
  const storage = age === undefined ? undefined : pageStorage();
  storage?.setItem('pem', JSON.stringify({ pem, since: Date.now() - Number(age) }));
  const { window, messages } = openPage(storage);
  window.data = [{ key: 'one', headers: {}, payload: {} }];
  await waitFor(() => expect(messages).toContain('success'));
  expect(askForKey).toHaveBeenCalledTimes(requests);
});

test('a key that the company has replaced serves until the new one is there, and nothing waits for that', async () => {
  const next = makeKey();
  const storage = pageStorage();
  // Two hours is past the hour after which a page asks for a newer key, but well within the ten
  // days that this one may serve.
  storage.setItem('pem', JSON.stringify({ pem, since: Date.now() - 2 * HOUR }));
  const encryptOne = async () => {
    const { window, envelopes } = openPage(storage);
    window.data = [{ key: 'one', headers: {}, payload: {} }];
    await waitFor(() => expect(envelopes).toHaveLength(1));
    return envelopes[0];
  };
  // This question never gets an answer, yet both pages below must deliver. The second doesn't ask,
  // since the first did so less than ten seconds before.
  askForKey.mockReturnValueOnce(new Promise(() => {}));
  for (const _ of ['the page that asks', 'another one']) await open(await encryptOne());
  expect(askForKey).toHaveBeenCalledTimes(1);

  // The page that asked has ended without an answer.
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 10_000);
  answerOnce(next.pem);
  // This page asks again but still encrypts with the old key, which `open` needs.
  await open(await encryptOne());
  // Repeats with new pages until one finds the new key in storage. These retries ask nothing, so
  // the count stays at two.
  await waitFor(async () => compactDecrypt(await encryptOne(), next.privateKey));
  now.mockRestore();
  expect(askForKey).toHaveBeenCalledTimes(2);
});

test('a request that cannot be encrypted fails alone', async () => {
  // `jwe_headers` override the default `A128GCM`. Each request has its own chain on the shared
  // key, so the unknown method rejects one and leaves the other alone.
  const [bad, good] = await Promise.allSettled([
    generateJWE({ ...request, jwe_headers: { enc: 'none such' } }),
    generateJWE({ ...request, jwe_headers: { enc: 'A256GCM' } }),
  ]);
  expect(bad).toMatchObject({ status: 'rejected', reason: { name: 'JOSENotSupported' } });
  expect(good.status).toBe('fulfilled');
});
