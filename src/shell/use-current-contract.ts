import { useId, useSyncExternalStore } from 'react';
import { ObserverContracts } from '@/session/observer-contracts';

const read = () => ObserverContracts.contractSelected;

/** The contract that the member is navigating, followed through its changes. */
export function useCurrentContract() {
  const key = useId();
  const follow = (tell: () => void) => {
    ObserverContracts.subscribe(tell, key);
    return () => ObserverContracts.unsubscribe(key);
  };
  return useSyncExternalStore(follow, read);
}
