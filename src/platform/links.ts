import { Linking, Platform } from 'react-native';

/** Addresses also come from pages: nothing that could run a script or open a file. */
const OPENABLE = /^(https?|tel|sms|mailto|whatsapp|geo|maps|market|itms-apps):/i;

/** The schemes of all applications, except those that read this phone, run a script or hide an address. */
const SAFE = /^(?!(javascript|file|content|intent|data|blob|about):)[a-z][\w+.-]*:/i;

async function open(address: string, allowed: RegExp): Promise<void> {
  if (!allowed.test(address)) throw new Error('An address of this kind is not opened');
  await Linking.openURL(/^tel:/i.test(address) ? address.replace(/\s/g, '') : address);
}

/** Leaves the application: the browser, the dialler, the chat. */
export const openAddress = (address: string): Promise<void> => open(address, OPENABLE);

/** "intent://pay?id=1#Intent;scheme=bank;S.browser_fallback_url=https%3A%2F%2F…;end" */
function readIntent(address: string) {
  const [target, extras = ''] = address.replace(/^intent:/i, '').split('#Intent;');
  const values = Object.fromEntries(extras.split(';').map((extra) => extra.split(/=(.*)/, 2)));
  return { target: `${values.scheme}:${target}`, fallback: values['S.browser_fallback_url'] };
}

/**
 * Opens whatever application takes the address: a bank's page may need the bank's own to have a payment
 * confirmed. Where there is none, the web address opens that the page may have named in its place.
 */
export async function openApplication(address: string): Promise<void> {
  if (!/^intent:/i.test(address)) return open(address, SAFE);
  const { target, fallback } = readIntent(address);
  try {
    await open(target, SAFE);
  } catch (error) {
    if (!fallback) throw error;
    await openAddress(decodeURIComponent(fallback));
  }
}

/** This application's page of the system settings. A browser has none. */
export async function openSettings(): Promise<void> {
  if (Platform.OS !== 'web') await Linking.openSettings();
}

/** Where members rate the application. */
export function openStorePage(store: { appleId: string; googlePackage: string }): Promise<void> {
  const [apple, google] = [store.appleId, store.googlePackage].map(encodeURIComponent);
  return openAddress(
    Platform.OS === 'ios'
      ? `https://apps.apple.com/app/id${apple}?action=write-review`
      : `https://play.google.com/store/apps/details?id=${google}`,
  );
}
