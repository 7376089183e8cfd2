import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { setValueFromAsyncStorage } from '@/core/stored-values';
import { AppDynamicsMannager } from '@/kit/context/quorvane-context';
import { ignoreBackButton } from '@/platform/back-button';
import { useAuthStore } from '@/session/auth-store';
import { Loading } from '@/shell/loading';
import { navigationRef } from '@/shell/navigation';
import { loadPrivateRoutes } from './load-private-routes';
import { navigateStackPublic, type RouteTable } from './public-routes';
import { ScreenBoundary } from './screen-boundary';
import { initLoger, storableRoutes, useStartStore } from './start-up';

const Stack = createNativeStackNavigator();
const HOME_FIRST_MS = 2000;

function reportRoute(): void {
  AppDynamicsMannager.setSessionFrame(`NMB Route: ${navigationRef.currentRoute()?.name ?? ''}`);
}

function keepRoutes(): void {
  reportRoute();
  const savedRoutes = navigationRef.routes();
  useStartStore.setState({ savedRoutes });
  setValueFromAsyncStorage('routes', storableRoutes(savedRoutes)).catch(() => {});
}

/**
 * Where the member goes on. Without it he begins at home. The last screens may still be there, and know of
 * what has opened at this very moment.
 */
function lastState(table: RouteTable) {
  const open = navigationRef.routes();
  const last = open.length > 0 ? open : useStartStore.getState().savedRoutes;
  const known = last?.filter(({ name }) => name in table) ?? [];
  return known.length > 0
    ? { routes: known.map(({ name, params }) => ({ name, params })) }
    : undefined;
}

export function NavigationStack() {
  const loading = useStartStore((state) => state.loading);
  const userLoggin = useAuthStore((state) => state.userLoggin);
  const [privateRoutes, setPrivateRoutes] = useState<RouteTable>();

  useEffect(() => {
    loadPrivateRoutes(setPrivateRoutes);
  }, []);

  useEffect(() => {
    // A member's home is there by now, and loads first: this run only finds what is new.
    const timer = setTimeout(initLoger, userLoggin ? HOME_FIRST_MS : 0);
    return () => clearTimeout(timer);
  }, [userLoggin]);

  const table = userLoggin ? privateRoutes : navigateStackPublic;
  const isOpen = !loading && table !== undefined;
  // The navigation library goes back by itself. The last one to register is asked first, and a
  // component's effect runs after those of what it draws.
  useEffect(ignoreBackButton, [isOpen]);

  if (!isOpen) return <Loading />;
  return <Screens table={table} home={userLoggin ? 'Microfront' : 'MicrofrontPublic'} />;
}

function Screens({ table, home }: { table: RouteTable; home: string }) {
  const [initialState] = useState(() => lastState(table));
  return (
    <NavigationContainer
      ref={navigationRef.hold}
      initialState={initialState}
      onReady={reportRoute}
      onStateChange={keepRoutes}
      documentTitle={{ enabled: false }}
    >
      <Stack.Navigator
        screenLayout={({ children }) => <ScreenBoundary>{children}</ScreenBoundary>}
        initialRouteName={home}
        screenOptions={{
          headerShown: false,
          // Without it the library loads its own, though nobody sees it.
          header: () => null,
          gestureEnabled: false,
          animation: 'none',
          // A screen decides about the letters in an iPhone's status bar, whatever `StatusBar` says.
          statusBarStyle: 'light',
        }}
      >
        {Object.entries(table).map(([name, screen]) => (
          <Stack.Screen key={name} name={name} getComponent={screen} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
