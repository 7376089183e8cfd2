import {
  Accuracy,
  enableNetworkProviderAsync,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  hasServicesEnabledAsync,
  type LocationObject,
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

/** As precise as the member allows. Without an answer it fails: indoors a phone may search for ever. */
export async function getPosition(): Promise<Position> {
  const { android } = await getForegroundPermissionsAsync();
  const accuracy = android?.accuracy === 'coarse' ? Accuracy.Balanced : Accuracy.High;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const tooLate = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('No position in time')), POSITION_TIMEOUT_MS);
  });
  return Promise.race([getCurrentPositionAsync({ accuracy }), tooLate]).finally(() =>
    clearTimeout(timer),
  );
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
