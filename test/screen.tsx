import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { leaveSession } from '@/core/current-session';
import { Config, QuorvaneProvider } from '@/kit/context/quorvane-context';
import { theme } from '@/kit/theme/theme';
import { WindowPlace } from '@/platform/modal-window';
import { AlertPlace } from '@/shell/alert';
import { useAlertStore } from '@/shell/alert-store';
import { BottomSheet } from '@/shell/bottom-sheet';
import { useBottomSheetStore } from '@/shell/bottom-sheet-store';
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

/**
 * Finds a control that can be pressed, and presses it, in one step: one that is drawn anew in between
 * would ignore the press without a word.
 */
const pressed = (find: () => ReturnType<typeof screen.getByRole>) =>
  waitFor(() => {
    const control = find();
    expect(control).toBeEnabled();
    // In an object, since `waitFor` would await the bare work, and press again if it fails.
    return { work: fireEvent.press(control) };
  });

/** Presses a button, or what has another role, and ends with the work that this sets off. */
export const press = async (name: string | RegExp, role = 'button') =>
  (await pressed(() => screen.getByRole(role, { name }))).work;

/** The same where screens below have one of that name, too. */
export const pressOnTop = async (name: string | RegExp) =>
  (await pressed(() => screen.getAllByRole('button', { name }).slice(-1)[0])).work;

/** Presses and goes on at once: what it sets off may end only with the member's next press. */
export const pressAndGoOn = async (name: string | RegExp, role = 'button') => {
  await pressed(() => screen.getByRole(role, { name }));
};

/** What shows the text may change meanwhile: an alert moves into the sheet that opens below it. */
export const shows = (text: string | RegExp) =>
  waitFor(() => expect(screen.getByText(text)).toBeOnTheScreen());
