import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { useBottomSheetStore } from '@/core/bottom-sheet-store';
import { leaveSession } from '@/core/current-session';
import { Config, QuorvaneProvider } from '@/kit/context/quorvane-context';
import { theme } from '@/kit/theme/theme';
import { WindowPlace } from '@/platform/modal-window';
import { AlertPlace } from '@/shell/alert';
import { useAlertStore } from '@/shell/alert-store';
import { BottomSheet } from '@/shell/bottom-sheet';
import { useLayoutStatus } from '@/shell/layout-status';
import { navigationRef } from '@/shell/navigation';
import { useVerifyContract } from '@/shell/reminders/verify-contract';
import { SideBars } from '@/shell/sidebars/side-bars';
import { WINDOW } from './device';

const closeSheets = () =>
  useBottomSheetStore.setState({ isVisible: false, content: null, interruptions: {} });

// A flow that waits until its notice was read ends with its test, and what would open still never does.
afterEach(() => {
  leaveSession();
  closeSheets();
});

const Stack = createNativeStackNavigator();
const Elsewhere = () => null;

/**
 * Opens screens as the application does, the last one on top, with what may cover them. `next` are
 * screens that open from there, `others` routes that the test only wants to arrive at.
 */
export function openScreens(
  screens: Record<string, ComponentType>,
  {
    next = {},
    others = [],
    params,
  }: { next?: Record<string, ComponentType>; others?: string[]; params?: object } = {},
): void {
  useAlertStore.setState({ show: false });
  useLayoutStatus.setState({ sideBarLeftOpen: false, sideBarRightOpen: false });
  closeSheets();
  // The reminders after a login have tests of their own.
  useVerifyContract.setState({ visible: false, open: async () => {} });
  const components = { ...screens, ...next };
  const routes = Object.keys(screens).map((name) => ({ name, params }));
  render(
    <SafeAreaProvider initialMetrics={WINDOW}>
      <QuorvaneProvider theme={theme} config={Config}>
        <WindowPlace>
          <NavigationContainer ref={navigationRef.container} initialState={{ routes }}>
            <Stack.Navigator screenOptions={{ headerShown: false }}>
              {[...Object.keys(components), ...others].map((name) => (
                <Stack.Screen key={name} name={name} component={components[name] ?? Elsewhere} />
              ))}
            </Stack.Navigator>
          </NavigationContainer>
        </WindowPlace>
        {/* Apart, so that tests can look at a screen while a notice still covers it. */}
        <WindowPlace>
          <AlertPlace layer="screens">
            <SideBars />
          </AlertPlace>
          <BottomSheet />
        </WindowPlace>
      </QuorvaneProvider>
    </SafeAreaProvider>,
  );
}

export const openRoutes = () => navigationRef.routes().map(({ name }) => name);

/** The routes from the bottom of the stack to its top, once the member has got there. */
export const arrives = (...routes: string[]) => waitFor(() => expect(openRoutes()).toEqual(routes));

/** A button, as soon as it is there. */
export const press = async (name: string | RegExp) =>
  fireEvent.press(await screen.findByRole('button', { name }));

/** The same where screens below have one of that name, too. */
export const pressOnTop = async (name: string | RegExp) =>
  fireEvent.press((await screen.findAllByRole('button', { name })).at(-1) as never);

/** What shows the text may change meanwhile: an alert moves into the sheet that opens below it. */
export const shows = (text: string | RegExp) =>
  waitFor(() => expect(screen.getByText(text)).toBeOnTheScreen());
