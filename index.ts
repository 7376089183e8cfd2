import '@/core/console-switch';
import { registerRootComponent } from 'expo';
import { AppRegistry, LogBox } from 'react-native';
import { EnvironmentConfig, specialFeatures } from '@/core/environment';
import { settings } from '@/core/settings';
import { startMonitoring, startRequestMonitoring } from '@/platform/monitoring';
import { keepSplash } from '@/platform/splash';
import { App } from '@/root/app';

keepSplash();
if (settings.reportsUrl) startMonitoring({ url: settings.reportsUrl });
if (specialFeatures.withApmAgent) {
  const { appKey, collectorURL } = EnvironmentConfig.APPDYNAMICS;
  startRequestMonitoring({ url: collectorURL, appKey });
}
LogBox.ignoreAllLogs();

// The generated native projects and the browser's page open the name that the framework gives.
AppRegistry.registerComponent('proyectoTevana', () => App);
registerRootComponent(App);
