import { act, render, waitFor } from '@testing-library/react-native';
import { BackHandler, DeviceEventEmitter } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { useAuthStore } from '@/session/auth-store';
import { navigationRef } from '@/shell/navigation';
import '../../test/web-view';
import { WINDOW } from '../../test/device';
import { openRoutes } from '../../test/screen';
import { NavigationStack } from './navigation-stack';
import { useStartStore } from './start-up';

// An iPhone, which the tests run on, has no such button: this is Android's own list of listeners.
jest.mock('react-native/Libraries/Utilities/BackHandler', () =>
  jest.requireActual('react-native/Libraries/Utilities/BackHandler.android'),
);

test("Android's back button does nothing on any screen", async () => {
  const leave = jest.spyOn(BackHandler, 'exitApp');
  useAuthStore.setState({ userLoggin: true });
  render(
    <SafeAreaProvider initialMetrics={WINDOW}>
      <NavigationStack />
    </SafeAreaProvider>,
  );
  const press = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  press();
  act(() => useStartStore.setState({ loading: false }));
  await waitFor(() => expect(navigationRef.isReady()).toBe(true));
  press();
  act(() => navigationRef.navigate('Configuracion'));
  press();
  expect(openRoutes()).toEqual(['Microfront', 'Configuracion']);
  expect(leave).not.toHaveBeenCalled();
});
