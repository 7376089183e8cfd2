// An application that does nothing, on the libraries that ours starts with: what a start costs anyway.
import AsyncStorage from '@react-native-async-storage/async-storage';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { createAsyncStoragePersister } from '@tanstack/query-async-storage-persister';
import { QueryClient } from '@tanstack/react-query';
import { PersistQueryClientProvider } from '@tanstack/react-query-persist-client';
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

const Stack = createNativeStackNavigator();
const client = new QueryClient();
const persister = createAsyncStoragePersister({ storage: AsyncStorage });

const Screen = () => <Text role="heading">Listo</Text>;

registerRootComponent(() => (
  <SafeAreaProvider>
    <PersistQueryClientProvider client={client} persistOptions={{ persister }}>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Inicio" component={Screen} />
        </Stack.Navigator>
      </NavigationContainer>
    </PersistQueryClientProvider>
  </SafeAreaProvider>
));
