import { useId, useSyncExternalStore } from 'react';
import { ObserverContracts } from '@/session/observer-contracts';

function useContractState<Value>(read: () => Value): Value {
  const key = useId();
  const follow = (tell: () => void) => {
    ObserverContracts.subscribe(tell, key);
    return () => ObserverContracts.unsubscribe(key);
  };
  return useSyncExternalStore(follow, read);
}

/*
 * Components read contracts through these hooks: a value from the observer itself counts as constant,
 * and its changes are never drawn.
 */

/** The contract that the member is navigating, followed through its changes. */
export const useCurrentContract = () => useContractState(() => ObserverContracts.contractSelected);

/** All contracts that he may choose from. */
export const useContracts = () => useContractState(() => ObserverContracts.contracts);
