import '@/core/console-switch';
import { registerRootComponent } from 'expo';
import { AppRegistry, LogBox } from 'react-native';
import { EnvironmentConfig, specialFeatures } from '@/core/environment';
import { settings } from '@/core/settings';
import { loadFonts } from '@/kit/text/load-fonts';
import { startMonitoring, startRequestMonitoring } from '@/platform/monitoring';
import { keepSplash } from '@/platform/splash';
import { App } from '@/root/app';

keepSplash();
loadFonts().catch(() => {});
if (settings.reportsUrl) startMonitoring({ url: settings.reportsUrl });
if (specialFeatures.withApmAgent) {
  const { appKey, collectorURL } = EnvironmentConfig.APPDYNAMICS;
  startRequestMonitoring({ url: collectorURL, appKey });
}
LogBox.ignoreAllLogs();

/** Shows every component of the kit: open the development page with ?gallery. */
const isGallery = __DEV__ && globalThis.location?.search === '?gallery';

// The generated native projects and the browser's page open `main`, which `registerRootComponent` adds.
AppRegistry.registerComponent('proyectoTevana', () => App);
registerRootComponent(isGallery ? require('@/kit/gallery/gallery').Gallery : App);
