/*
 * Finds the device's address and keeps it in the store, from which obtenerIpEnSesion serves it. A
 * lookup happens there only while nothing is stored; obtenerIp looks anew each time and overwrites
 * what is there.
 */
import { GlobalData } from '@/core/global-data';
import { readAt, readText } from '@/core/read';
import { settings } from '@/core/settings';
import { getValueFromAsyncStorage, setValueFromAsyncStorage } from '@/core/stored-values';
import { getConnection } from '@/platform/network';
import { withTimeLimit } from './time-limit';

const FALLBACK = '192.168.1.1';
const LOOKUP_TIMEOUT_MS = 10_000;

async function findAndStore(find: () => Promise<string | null | undefined>): Promise<string> {
  // An empty address counts as none, like a failed lookup. The fallback is stored as well, so it
  // is served until obtenerIp replaces it.
  const address = (await find().catch(() => null)) || FALLBACK;
  // A failed write is ignored: the caller still gets the address.
  await setValueFromAsyncStorage(GlobalData.StringConstants.KEY_IP, address).catch(() => {});
  return address;
}

function getIpNew(): Promise<string> {
  // Takes the connection's own address on any network, so no outside lookup delays the caller.
  return findAndStore(async () => (await getConnection()).ipAddress);
}

async function publicAddress(): Promise<string> {
  return withTimeLimit(LOOKUP_TIMEOUT_MS, async ({ signal }) => {
    const response = await fetch(settings.ipLookupUrl, { signal });
    return readText(readAt(await response.json(), 'ip'));
  });
}

/** Finds the address anew: off Wi-Fi the public one, on Wi-Fi the phone's own. */
export function obtenerIp(): Promise<string> {
  return findAndStore(async () => {
    const { type, ipAddress } = await getConnection();
    return type === 'wifi' ? ipAddress : publicAddress();
  });
}

export async function obtenerIpEnSesion(): Promise<string> {
  try {
    const stored = await getValueFromAsyncStorage(GlobalData.StringConstants.KEY_IP);
    return stored ? String(stored) : await getIpNew();
  } catch {
    return '';
  }
}
