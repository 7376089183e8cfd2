import { useEffect } from 'react';
import { Dimensions } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { onKeyPinningError } from '@/platform/key-pinning';
import { EncryptionWebViews } from '@/services/encryption/encryption-web-views';
import { showCompromisedDevice, startTransportSecurity } from './device-security';
import { Layout } from './layout';
import { NavigationStack } from './navigation-stack';
import { wire } from './wiring';

wire();

/** A browser measures its window only after the first drawing, which would then be empty. */
const NO_INSETS = {
  frame: { x: 0, y: 0, ...Dimensions.get('window') },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

export function App() {
  useEffect(() => {
    startTransportSecurity();
    return onKeyPinningError(showCompromisedDevice);
  }, []);
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics ?? NO_INSETS}>
      <EncryptionWebViews />
      <Layout>
        <NavigationStack />
      </Layout>
    </SafeAreaProvider>
  );
}
