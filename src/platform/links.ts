import { Linking, Platform } from 'react-native';

/** Addresses also come from pages: nothing that could run a script or open a file. */
const OPENABLE = /^(https?|tel|sms|mailto|whatsapp|geo|maps|market|itms-apps):/i;

/** Leaves the application: the browser, the dialler, the chat. */
export async function openAddress(address: string): Promise<void> {
  const target = /^tel:/i.test(address) ? address.replace(/\s/g, '') : address;
  if (!OPENABLE.test(target)) throw new Error('An address of this kind is not opened');
  await Linking.openURL(target);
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
