import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import { getSupportedBiometryType, resetGenericPassword } from 'react-native-keychain';
import type { BiometricPrompt, BiometryType } from './types';

/*
 * On Android the keychain gives its entries to whoever knows the phone's PIN, and for some seconds to
 * anybody. This store asks for the finger or face each time, and a newly enrolled one voids what it holds.
 */

export function getBiometryType(): Promise<BiometryType | null> {
  return getSupportedBiometryType() as Promise<BiometryType | null>;
}

/** The store can't tell what it holds without asking for the finger: this list may be read freely. */
const SERVICES = 'services';

export async function credentialServices(): Promise<string[]> {
  const services = await getItemAsync(SERVICES).catch(() => null);
  return services ? JSON.parse(services) : [];
}

const keepServices = (services: string[]) => setItemAsync(SERVICES, JSON.stringify(services));

/** Its keys are made of letters, digits, ".", "-" and "_". */
const keyOf = (service: string) =>
  `credential.${service.replace(/[^\w-]/g, (sign) => `.${sign.charCodeAt(0)}.`)}`;

/** Earlier versions kept the password in the keychain, under the same service. */
const removeEarlier = (service: string) => resetGenericPassword({ service }).catch(() => {});

/** The system's own dialog has a title only, which must not be empty. */
const asking = (prompt?: BiometricPrompt) => ({
  requireAuthentication: true,
  ...(prompt?.title && { authenticationPrompt: prompt.title }),
});

/** The system's numbers for what the store puts into words. */
const CODES: Record<string, number | undefined> = {
  'Hardware unavailable': 1,
  'Unable to process': 2,
  Timeout: 3,
  'No space': 4,
  Lockout: 7,
  'Vendor error': 8,
  'Lockout permanent': 9,
  'User canceled the authentication': 10,
  'No biometrics enrolled': 11,
  'Hardware not present': 12,
  'No device credential': 14,
};

/** "… Could not authenticate the user: Lockout. Too many attempts." becomes "code: 7, msg: Too …". */
function readable(error: Error): Error {
  const [, cause = '', words] =
    /Could not authenticate the user: (.+?)\. (.*)/s.exec(error.message) ?? [];
  const code = CODES[cause] ?? /\(code: (\d+)\)/.exec(cause)?.[1];
  return code === undefined ? error : new Error(`code: ${code}, msg: ${words}`);
}

/** Asks for the finger or face, as reading does. */
export async function saveCredential(
  service: string,
  _account: string,
  password: string,
  prompt?: BiometricPrompt,
) {
  await setItemAsync(keyOf(service), password, asking(prompt)).catch((error) => {
    throw readable(error);
  });
  await removeEarlier(service);
  await keepServices([...new Set([...(await credentialServices()), service])]);
  return { service, storage: 'secure-store' };
}

export async function readCredential(
  service: string,
  prompt?: BiometricPrompt,
): Promise<string | null> {
  return getItemAsync(keyOf(service), asking(prompt)).catch((error) => {
    throw readable(error);
  });
}

export async function hasCredential(service: string): Promise<boolean> {
  return (await credentialServices()).includes(service);
}

export async function removeCredential(service: string): Promise<void> {
  await removeEarlier(service);
  await keepServices((await credentialServices()).filter((name) => name !== service));
  await deleteItemAsync(keyOf(service));
}
