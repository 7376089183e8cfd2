import { useEffect } from 'react';
import { AppState, type AppStateEvent, type NativeEventSubscription } from 'react-native';
import { type HostKey, MicrofrontEvents, setReloadTimeOut } from '@/web-apps/bridge';

const listeners: Record<HostKey, NativeEventSubscription[]> = { PUBLIC: [], MAIN: [] };

/** Tells a host's page, under the name that it gives, how the application's state changes. */
export function tellOfState(key: HostKey, event: AppStateEvent, notice: string): void {
  const tell = (state: unknown) => MicrofrontEvents.postMessageToWebApp(key, notice, state);
  listeners[key].push(AppState.addEventListener(event, tell));
}

/** Ends the notices of a page that is gone: the next page asks for its own. */
export function forgetListeners(key: HostKey): void {
  for (const listener of listeners[key].splice(0)) listener.remove();
}

/** Back in the foreground, the hosted page must show that it is still alive. */
export function useLiveCheck(key: HostKey): void {
  useEffect(() => {
    let last = AppState.currentState;
    const subscription = AppState.addEventListener('change', (state) => {
      if (last !== 'active' && state === 'active') setReloadTimeOut(key);
      last = state;
    });
    return () => subscription.remove();
  }, [key]);
}
