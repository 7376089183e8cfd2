import { decryptText } from './aes';
import { settings } from './settings';

/** Deciphers the credentials that come enciphered with the build. */
export function h45h1ngM3t40dSt4t1c(cipherText: string): string {
  try {
    if (!settings.encryptionKeyBase64) throw new Error('ENCRYPTION_KEY_BASE64 no está definida');
    return decryptText(cipherText, settings.encryptionKeyBase64);
  } catch (error) {
    throw new Error(`Error al desencriptar: ${(error as Error).message}`);
  }
}
