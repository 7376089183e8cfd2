import { useLayoutEffect, useState } from 'react';
import { create } from 'zustand';

/** How many windows are open that nothing may cover. */
const useUrgentWindows = create(() => 0);

/**
 * Counts the openings of a window, and says whether it is open. A window opens on top of all others, so it
 * waits while an urgent one is there.
 */
export function useTurn(isWanted: boolean, isUrgent: boolean) {
  const isFree = useUrgentWindows((urgent) => urgent === 0);
  const [turn, setTurn] = useState({ isOpen: false, opening: 0 });
  const isOpen = isWanted && (turn.isOpen || isUrgent || isFree);
  const current =
    isOpen === turn.isOpen ? turn : { isOpen, opening: turn.opening + Number(isOpen) };
  if (current !== turn) setTurn(current);

  const isInTheWay = isOpen && isUrgent;
  useLayoutEffect(() => {
    if (!isInTheWay) return;
    useUrgentWindows.setState((urgent) => urgent + 1, true);
    return () => useUrgentWindows.setState((urgent) => urgent - 1, true);
  }, [isInTheWay]);

  return current;
}
