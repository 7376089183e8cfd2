import { createCipheriv, createDecipheriv } from 'node:crypto';

/** The key that Parametros_initAPP hands out, in Base64. */
export const SERVICES_KEY = 'MDEyMzQ1Njc4OWFiY2RlZg==';

const key = Buffer.from(SERVICES_KEY, 'base64');
const algorithm = `aes-${key.length * 8}-cbc`;
const BLOCK = 16;

/** AES-CBC filled up with zeros, in Base64. */
export function encipher(text: string) {
  const bytes = Buffer.from(text, 'utf8');
  const filled = Buffer.alloc(Math.ceil(bytes.length / BLOCK) * BLOCK);
  bytes.copy(filled);
  const cipher = createCipheriv(algorithm, key, key.subarray(0, BLOCK)).setAutoPadding(false);
  return Buffer.concat([cipher.update(filled), cipher.final()]).toString('base64');
}

/** The text behind a value that may come enciphered; other values come back as text. */
export function plain(value: unknown) {
  const text = String(value ?? '');
  const bytes = Buffer.from(text, 'base64');
  if (!bytes.length || bytes.length % BLOCK || bytes.toString('base64') !== text) return text;
  const cipher = createDecipheriv(algorithm, key, key.subarray(0, BLOCK)).setAutoPadding(false);
  return Buffer.concat([cipher.update(bytes), cipher.final()])
    .toString('utf8')
    .replace(/\0+$/, '');
}
