/*
 * Collects what tells one installation from another, with its phone, build and network, for the
 * failure reports that go to the tracking server. The device, build and network values are read
 * again at each call, while the session id is made once, stored and reused from then on.
 */
import { EnvironmentConfig } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { getValueFromAsyncStorage, setValueFromAsyncStorage } from '@/core/stored-values';
import { uuidv4 } from '@/core/uuid';
import { device, getInstallationTime } from '@/platform/device';
import { getConnection } from '@/platform/network';

const SESSION_KEY = 'trackingSessionId';

/** Labels the reports of one installation; the developers' modal shows it. */
export async function getTrackingSessionId(): Promise<string> {
  const stored = await getValueFromAsyncStorage<string>(SESSION_KEY);
  if (stored) return stored;
  const made = uuidv4();
  await setValueFromAsyncStorage(SESSION_KEY, made);
  return made;
}

/** Which phone, build and network a failure was seen with. */
export async function trackingHeaders() {
  const { VERSION_TEXT, VERSION_FOR_VALIDATION } = EnvironmentConfig;
  const deviceInfo = {
    Mode: GlobalData.specialFeatures.mode,
    OS: device.platform,
    deviceName: device.name,
    systemVersion: device.systemVersion,
    buildId: device.buildId,
    product: device.product ?? 'in ios not available',
    version: device.version,
    buildNumber: device.buildNumber,
    brand: device.brand,
    deviceId: device.model,
    deviceType: device.type,
    firstInstallTime: (await getInstallationTime())?.getTime(),
    manufacturer: device.manufacturer,
    version_text: VERSION_TEXT,
    version_for_validation: VERSION_FOR_VALIDATION,
  };
  // These become headers of the report, which can only carry text, so both objects travel as JSON.
  // A value that is undefined, such as a missing install time, leaves its key out.
  return {
    trackingSessionId: await getTrackingSessionId(),
    deviceInfo: JSON.stringify(deviceInfo),
    networkData: JSON.stringify(await getConnection()),
  };
}
