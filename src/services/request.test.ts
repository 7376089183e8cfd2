import { compactDecrypt, importPKCS8 } from 'jose';
import { GlobalData } from '@/core/global-data';
import { settings } from '@/core/settings';
import { privateKey } from '../../sandbox/envelope-keys';
import { steer, useSandbox } from '../../test/sandbox';
import { service_method } from './request';
import { obtenerTokenAPIManagerServicio } from './tokens';

useSandbox();

async function opened(envelope: string) {
  const key = await importPKCS8(privateKey, 'RSA-OAEP-256');
  const { plaintext, protectedHeader } = await compactDecrypt(envelope, key);
  return { protectedHeader, ...JSON.parse(new TextDecoder().decode(plaintext)) };
}

it('posts envelopes to the middleware as plain text', async () => {
  const send = jest.spyOn(global, 'fetch');
  await obtenerTokenAPIManagerServicio('general', null);
  await steer({ rule: { match: '/nowhere', do: 'body', json: {} } });
  await service_method({ url: `${settings.gatewayUrl}/nowhere/`, tail: 'á b' });
  const posts = send.mock.calls.filter(
    ([url]) => url === GlobalData.StringConstants.MIDDLEWARE_URL,
  );
  send.mockRestore();
  for (const [, init] of posts) expect(init?.headers).toEqual({ 'Content-Type': 'text/plain' });

  const [token, get] = await Promise.all(posts.map(([, init]) => opened(String(init?.body))));
  expect(token).toMatchObject({
    protectedHeader: { alg: 'RSA-OAEP-256', enc: 'A128GCM' },
    headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
  });
  expect(token.payload).toEqual({
    grant_type: 'password',
    username: 'sandbox-application-user',
    password: 'sandbox-application-password',
  });
  expect(get.payload).toEqual({});
  expect(get.jwe).toMatchObject({ jwe_endpoint: `${settings.gatewayUrl}/nowhere/%C3%A1%20b` });
  expect(get.jwe).not.toHaveProperty('jwe_contentType');
});
