import { decryptText, encryptText } from './aes';
import { Base64 } from './base64';
import { GlobalData } from './global-data';

let loadParameters: () => Promise<void> = async () => {};

/** The key comes with the remote parameters; whoever can load them registers here. */
export function onCipherKeyMissing(load: () => Promise<void>): void {
  loadParameters = load;
}

async function remoteKey(): Promise<string> {
  if (!GlobalData.getItem('SERVICES_EN')) await loadParameters();
  const key = GlobalData.getItem('SERVICES_EN');
  if (typeof key !== 'string' || key === '') throw new Error('SERVICES_EN no está definida');
  return key;
}

async function withTextError<T>(work: () => Promise<T>): Promise<T> {
  try {
    return await work();
  } catch (error) {
    throw new Error(String(error));
  }
}

export async function ntvtE241t5i2(value: unknown): Promise<string> {
  return encryptText(String(value), await remoteKey());
}

export async function h45h1ngM3t40d(cipherText: string): Promise<string> {
  return withTextError(async () => decryptText(cipherText, await remoteKey()));
}

/** The remote list comes as Base64 of a cipher text that is Base64 itself. */
export async function desencriptarBase64(text: string): Promise<unknown> {
  return withTextError(async () => JSON.parse(await h45h1ngM3t40d(Base64.atob(text))));
}
