import { generateKeyPairSync } from 'node:crypto';
import { waitFor } from '@testing-library/react-native';
import { compactDecrypt } from 'jose';
import { settings } from '@/core/settings';
import { encryptWithoutScreen, pageStorage } from '../../../test/encryption';
import { pageScript } from './encryption.page.generated';
import { generateJWE } from './generate-jwe';

const { publicKey, privateKey } = generateKeyPairSync('rsa', { modulusLength: 2048 });
const pem = publicKey.export({ type: 'spki', format: 'pem' }) as string;
const askForKey = jest.fn<Promise<Response>, [string]>();

async function open(jwe: string) {
  const { plaintext, protectedHeader } = await compactDecrypt(jwe, privateKey);
  return { text: new TextDecoder().decode(plaintext), protectedHeader };
}

const answerOnce = (body: string, status = 200) =>
  askForKey.mockResolvedValueOnce(new Response(body, { status }));

/** A page whose `window.data` isn't set yet. */
function openPage(localStorage?: ReturnType<typeof pageStorage>) {
  const messages: string[] = [];
  const window = {
    data: undefined as unknown,
    localStorage,
    ReactNativeWebView: { postMessage: (text: string) => messages.push(JSON.parse(text).event) },
  };
  new Function('window', 'document', pageScript)(window, {});
  return { window, messages };
}

beforeAll(() => {
  global.fetch = askForKey as typeof fetch;
  encryptWithoutScreen();
});

const request = { url: 'https://back.end/a', method: 'GET' };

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
  askForKey.mockClear();
  answerOnce(pem);
  const urls = ['a', 'b', 'c'].map((name) => `https://back.end/${name}?texto=á`);
  const envelopes = await Promise.all(urls.map((url) => generateJWE({ ...request, url })));
  const opened = await Promise.all(envelopes.map(open));
  expect(opened.map(({ text }) => JSON.parse(text).jwe.jwe_endpoint)).toEqual(urls);

  await generateJWE(request);
  expect(askForKey.mock.calls.map(([url]) => url)).toEqual([
    `${settings.middlewareUrl}/jwe/publickey`,
  ]);
});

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
  expect((await open(get)).text).toBe(
    '{"headers":{},"payload":{},"jwe":{"jwe_st":"","jwe_method":"GET",' +
      `"jwe_date":${moment},"jwe_endpoint":"https://back.end/a"}}`,
  );
});

test('a page that is there before its batch asks for it', async () => {
  answerOnce(pem);
  const { window, messages } = openPage();
  expect(messages).toEqual(['info']);
  window.data = [{ key: 'one', headers: {}, payload: {} }];
  await waitFor(() => expect(messages).toEqual(['info', 'success']));
});

const DAY = 24 * 60 * 60 * 1000;

test.each([
  ['nine days ago', 9 * DAY, 0],
  ['ten days ago', 10 * DAY, 1],
  ['under a clock that was ahead', -DAY, 1],
  // As a web view without storage has it.
  ['nowhere', undefined, 1],
])('a key that was kept %s', async (_, age, requests) => {
  askForKey.mockClear();
  answerOnce(pem);
  const storage = age === undefined ? undefined : pageStorage();
  storage?.setItem('pem', JSON.stringify({ pem, since: Date.now() - Number(age) }));
  const { window, messages } = openPage(storage);
  window.data = [{ key: 'one', headers: {}, payload: {} }];
  await waitFor(() => expect(messages).toContain('success'));
  expect(askForKey).toHaveBeenCalledTimes(requests);
});

test('a request that cannot be encrypted fails alone', async () => {
  const [bad, good] = await Promise.allSettled([
    generateJWE({ ...request, jwe_headers: { enc: 'none such' } }),
    generateJWE({ ...request, jwe_headers: { enc: 'A256GCM' } }),
  ]);
  expect(bad).toMatchObject({ status: 'rejected', reason: { name: 'JOSENotSupported' } });
  expect(good.status).toBe('fulfilled');
});
