import { hmac } from '@noble/hashes/hmac.js';
import { sha1 } from '@noble/hashes/legacy.js';
import { bytesToBase64 } from '@/core/base64';

const bytes = (text: string) => new TextEncoder().encode(text);
const randomText = () => Math.random().toString(36).slice(2, 15);

/** The `Authorization` value for a POST to a service that wants it in the style of OAuth 1.0. */
export function createOauthToken(key: string, secret: string, url: string): string {
  const parameters = Object.entries({
    oauth_consumer_key: key,
    oauth_signature_method: 'HMAC-SHA1',
    oauth_timestamp: Date.now(),
    oauth_nonce: randomText() + randomText(),
    oauth_version: '1.0',
  }).map(([name, value]) => `${name}="${value}"`);
  const signed = ['POST', url, ...parameters].join('&');
  const signature = bytesToBase64(hmac(sha1, bytes(secret), bytes(signed)));
  return `OAuth ${[...parameters, `oauth_signature="${signature}"`].join(',')}`;
}
