import { useEffect } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { ignoreBackButton } from '@/platform/back-button';
import { onKeyPinningError } from '@/platform/key-pinning';
import { EncryptionWebViews } from '@/services/encryption/encryption-web-views';
import { showCompromisedDevice, startTransportSecurity } from './device-security';
import { Layout } from './layout';
import { NavigationStack } from './navigation-stack';
import { wire } from './wiring';

wire();

export function App() {
  useEffect(() => {
    startTransportSecurity();
    const stops = [ignoreBackButton(), onKeyPinningError(showCompromisedDevice)];
    return () => {
      for (const stop of stops) stop();
    };
  }, []);
  return (
    <SafeAreaProvider>
      <EncryptionWebViews />
      <Layout>
        <NavigationStack />
      </Layout>
    </SafeAreaProvider>
  );
}
