import { askForFinger } from './biometric-dialog';
import { readSecret, removeSecret, secretNames, writeSecret } from './secrets.web';
import type { BiometricPrompt, BiometryType } from './types';

const PREFIX = 'credential/';

/** A tester chooses another kind in the browser's storage: "Face", "Iris", or "none". */
export async function getBiometryType(): Promise<BiometryType | null> {
  const chosen = localStorage.getItem('biometry-type') ?? 'Fingerprint';
  return chosen === 'none' ? null : (chosen as BiometryType);
}

export async function saveCredential(
  service: string,
  _account: string,
  password: string,
  _prompt?: BiometricPrompt,
) {
  if (!(await getBiometryType())) throw new Error('No biometry is set up');
  await writeSecret(PREFIX + service, password);
  return { service, storage: 'browser' };
}

/** Refuses in the words of an Android phone, which is what the browser passes for. */
export async function readCredential(
  service: string,
  prompt?: BiometricPrompt,
): Promise<string | null> {
  const password = await readSecret(PREFIX + service);
  if (password === null) return null;
  const answer = await askForFinger(prompt);
  if (answer === 'cancelled') throw new Error(`code: 13, msg: ${prompt?.cancel ?? 'Cancel'}`);
  if (answer === 'refused') throw new Error('code: 7, msg: Too many attempts');
  return password;
}

export async function hasCredential(service: string): Promise<boolean> {
  return (await secretNames()).includes(PREFIX + service);
}

export const removeCredential = (service: string): Promise<void> => removeSecret(PREFIX + service);

export async function credentialServices(): Promise<string[]> {
  const names = await secretNames();
  return names.filter((name) => name.startsWith(PREFIX)).map((name) => name.slice(PREFIX.length));
}
