import { cbc } from '@noble/ciphers/aes.js';
import { base64ToBytes, bytesToBase64 } from './base64';

const BLOCK = 16;

/** The first 16 bytes of the key serve as initialisation vector: the back end expects it so. */
function cipher(keyBase64: string) {
  const key = base64ToBytes(keyBase64);
  return cbc(key, key.slice(0, BLOCK), { disablePadding: true });
}

export function encryptText(plain: string, keyBase64: string): string {
  const bytes = new TextEncoder().encode(plain);
  const padded = new Uint8Array(Math.ceil(bytes.length / BLOCK) * BLOCK);
  padded.set(bytes);
  return padded.length === 0 ? '' : bytesToBase64(cipher(keyBase64).encrypt(padded));
}

export function decryptText(cipherText: string, keyBase64: string): string {
  if (cipherText === '') return '';
  const bytes = cipher(keyBase64).decrypt(base64ToBytes(cipherText));
  let end = bytes.length;
  while (end > 0 && bytes[end - 1] === 0) end -= 1;
  return new TextDecoder('utf-8', { fatal: true }).decode(bytes.subarray(0, end));
}
