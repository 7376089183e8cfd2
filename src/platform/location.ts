import {
  Accuracy,
  enableNetworkProviderAsync,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  hasServicesEnabledAsync,
  type LocationObject,
  type LocationOptions,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import { Platform } from 'react-native';
import { toAccess } from './permission';

export type Position = LocationObject;

const POSITION_TIMEOUT_MS = 30_000;

export const getLocationAccess = async () => toAccess(await getForegroundPermissionsAsync());

/** Shows the system's question if it may still be asked. */
export const requestLocationAccess = async () =>
  toAccess(await requestForegroundPermissionsAsync());

/** Whether the phone looks for its position at all. */
export const isLocationOn = hasServicesEnabledAsync;

/** Without an answer it fails: indoors a phone may search for ever. */
function waitForPosition(options: LocationOptions): Promise<Position> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const tooLate = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('No position in time')), POSITION_TIMEOUT_MS);
  });
  return Promise.race([getCurrentPositionAsync(options), tooLate]).finally(() =>
    clearTimeout(timer),
  );
}

/** As precise as the member allows. */
export async function getPosition(): Promise<Position> {
  const { android } = await getForegroundPermissionsAsync();
  const accuracy = android?.accuracy === 'coarse' ? Accuracy.Balanced : Accuracy.High;
  try {
    return await waitForPosition({ accuracy });
  } catch (error) {
    // The member has refused Google's offer of a better accuracy. The phone may find him all the same.
    const isRefused = (error as { code?: unknown }).code === 'ERR_LOCATION_SETTINGS_UNSATISFIED';
    if (!isRefused || !(await isLocationOn())) throw error;
    return waitForPosition({ accuracy, mayShowUserSettingsDialog: false });
  }
}

/** Asks the member to switch the phone's location on. An iPhone has no such question. */
export const askToSwitchLocationOn =
  Platform.OS === 'ios'
    ? null
    : async (): Promise<'already-enabled' | 'enabled'> => {
        if (await hasServicesEnabledAsync()) return 'already-enabled';
        await enableNetworkProviderAsync();
        return 'enabled';
      };
