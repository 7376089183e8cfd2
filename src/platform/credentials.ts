import {
  ACCESS_CONTROL,
  ACCESSIBLE,
  getAllGenericPasswordServices,
  getGenericPassword,
  getSupportedBiometryType,
  hasGenericPassword,
  resetGenericPassword,
  setGenericPassword,
} from 'react-native-keychain';
import type { BiometricPrompt, BiometryType } from './types';

/** The biometry that the phone offers and its owner has set up. */
export function getBiometryType(): Promise<BiometryType | null> {
  return getSupportedBiometryType() as Promise<BiometryType | null>;
}

/** Saves a password that only fingers and faces enrolled by now can open. Android asks for one here, too. */
export function saveCredential(
  service: string,
  account: string,
  password: string,
  _prompt?: BiometricPrompt,
) {
  return setGenericPassword(account, password, {
    service,
    accessControl: ACCESS_CONTROL.BIOMETRY_CURRENT_SET,
    accessible: ACCESSIBLE.AFTER_FIRST_UNLOCK,
  });
}

/**
 * Asks for the finger or face. Null when a newly enrolled one has voided the password.
 * A refusal fails as the phone tells it: on Android with the message "code: 10, msg: …", on an iPhone
 * with a `code` and a `message`.
 */
export async function readCredential(
  service: string,
  prompt?: BiometricPrompt,
): Promise<string | null> {
  const entry = await getGenericPassword({
    service,
    accessControl: ACCESS_CONTROL.BIOMETRY_CURRENT_SET,
    authenticationPrompt: prompt,
  });
  return entry ? entry.password : null;
}

export const hasCredential = (service: string): Promise<boolean> => hasGenericPassword({ service });

export async function removeCredential(service: string): Promise<void> {
  await resetGenericPassword({ service });
}

/** Tokens lie in the same store, under names of their own. */
export async function credentialServices(): Promise<string[]> {
  return (await getAllGenericPasswordServices()).filter((name) => !name.startsWith('secret/'));
}
