import {
  getTrackingPermissionsAsync,
  type PermissionResponse,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';
import { Platform } from 'react-native';
import type { TrackingStatus } from './types';

async function ask(question: () => Promise<PermissionResponse>): Promise<TrackingStatus> {
  if (Platform.OS !== 'ios') return 'unavailable';
  const { status } = await question();
  if (status === 'granted') return 'authorized';
  return status === 'undetermined' ? 'not-determined' : 'denied';
}

export const getTrackingStatus = () => ask(getTrackingPermissionsAsync);

export const requestTracking = () => ask(requestTrackingPermissionsAsync);
