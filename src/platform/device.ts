import {
  getInstallationTimeAsync,
  nativeApplicationVersion,
  nativeBuildVersion,
} from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';
import type { DeviceRecord } from './types';

/** By the numbers that the library has for them. */
const TYPES = ['Unknown', 'Handset', 'Tablet', 'Desktop', 'Tv'];

export const device: DeviceRecord = {
  platform: Platform.OS === 'ios' ? 'ios' : 'android',
  // An iPhone calls itself "iPhone", whatever name its owner gave it.
  name: (Platform.OS === 'android' && Device.deviceName) || (Device.modelName ?? ''),
  systemVersion: Device.osVersion ?? '',
  buildId: Device.osBuildId ?? '',
  product: Device.productName,
  brand: Device.brand ?? '',
  manufacturer: Device.manufacturer ?? '',
  model: Device.modelName ?? '',
  type: TYPES[Device.deviceType ?? 0],
  version: nativeApplicationVersion ?? '',
  buildNumber: nativeBuildVersion ?? '',
  isEmulator: !Device.isDevice,
};

export const getInstallationTime = (): Promise<Date | undefined> => getInstallationTimeAsync();
