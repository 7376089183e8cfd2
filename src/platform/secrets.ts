import { getInstallationTimeAsync } from 'expo-application';
import {
  ACCESSIBLE,
  getGenericPassword,
  resetGenericPassword,
  STORAGE_TYPE,
  setGenericPassword,
} from 'react-native-keychain';

let installation: Promise<Date> | undefined;

/** An iPhone keeps the entries of a removed application: a new installation must not find them. */
async function service(key: string): Promise<string> {
  installation ??= getInstallationTimeAsync();
  return `secret/${(await installation).getTime()}/${key}`;
}

export async function readSecret(key: string): Promise<string | null> {
  const entry = await getGenericPassword({ service: await service(key) });
  return entry ? entry.password : null;
}

export async function writeSecret(key: string, text: string): Promise<void> {
  await setGenericPassword(key, text, {
    service: await service(key),
    accessible: ACCESSIBLE.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
    storage: STORAGE_TYPE.AES_GCM_NO_AUTH,
  });
}

export async function removeSecret(key: string): Promise<void> {
  await resetGenericPassword({ service: await service(key) });
}
