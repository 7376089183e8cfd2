import Constants from 'expo-constants';
import type { DeviceRecord } from './types';

const [, browser = 'Browser', systemVersion = ''] =
  /(Firefox|Edg|Chrome|Version)\/([\d.]+)/.exec(navigator.userAgent) ?? [];

const version = Constants.expoConfig?.version ?? '';

/** A browser passes for an Android phone wherever a page or a service asks. */
export const device: DeviceRecord = {
  platform: 'android',
  name: browser === 'Version' ? 'Safari' : browser,
  systemVersion,
  buildId: '',
  product: navigator.platform,
  brand: '',
  manufacturer: navigator.vendor,
  model: browser,
  type: 'Browser',
  version,
  buildNumber: version,
  isEmulator: false,
};

/** Nobody installs a page. */
export const getInstallationTime = async (): Promise<Date | undefined> => undefined;
