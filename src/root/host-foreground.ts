import { useEffect } from 'react';
import { AppState } from 'react-native';
import { type HostKey, setReloadTimeOut } from '@/web-apps/bridge';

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
