import { BackHandler } from 'react-native';

/** Takes every press of the hardware back button. Returns what gives it back. */
export function ignoreBackButton(): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => true);
  return () => subscription.remove();
}

/** An iPhone and a browser leave that to the person: there nothing happens. */
export const leaveApplication = (): void => BackHandler.exitApp();
