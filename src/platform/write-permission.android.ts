import { PermissionsAndroid, Platform } from 'react-native';

const NONE_NEEDED_FROM = 29;

export async function requestWritePermission(): Promise<boolean> {
  if (Number(Platform.Version) >= NONE_NEEDED_FROM) return true;
  const { PERMISSIONS, RESULTS } = PermissionsAndroid;
  const answer = await PermissionsAndroid.request(PERMISSIONS.WRITE_EXTERNAL_STORAGE);
  return answer === RESULTS.GRANTED;
}
