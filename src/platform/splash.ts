import * as SplashScreen from 'expo-splash-screen';

/** To be called before anything is drawn, or the system takes the splash screen away by itself. */
export function keepSplash(): void {
  SplashScreen.setOptions({ fade: true, duration: 400 });
  SplashScreen.preventAutoHideAsync().catch(() => {});
}

export const hideSplash = (): void => SplashScreen.hide();
