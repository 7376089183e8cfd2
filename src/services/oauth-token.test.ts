/*
 * Recomputes the signature with Node's own HMAC, to check createOauthToken against a second
 * implementation.
 */
import { createHmac } from 'node:crypto';
import { createOauthToken } from './oauth-token';

it('signs all that it says with the secret', () => {
  const url = 'https://back.end/orders';
  const token = createOauthToken('key', 'secret', url);
  const [, said, signature] = /^OAuth (.+),oauth_signature="(.+)"$/.exec(token) ?? [];
  // The header separates the parameters with commas, the signed text with ampersands.
  const signed = `POST&${url}&${said.replaceAll(',', '&')}`;
  expect(signature).toBe(createHmac('sha1', 'secret').update(signed).digest('base64'));
  expect(createOauthToken('key', 'secret', url)).not.toBe(token);
});
