import { useLayoutEffect, useState } from 'react';
import { create } from 'zustand';

/** How many windows are open, and how many of them nothing may cover. */
export const useOpenWindows = create(() => ({ all: 0, urgent: 0 }));

/**
 * Counts the openings of a window, and says whether it is open. A window opens on top of all others, so it
 * waits while an urgent one is there.
 */
export function useTurn(isWanted: boolean, isUrgent: boolean) {
  const isFree = useOpenWindows(({ urgent }) => urgent === 0);
  const [turn, setTurn] = useState({ isOpen: false, opening: 0 });
  const isOpen = isWanted && (turn.isOpen || isUrgent || isFree);
  const current =
    isOpen === turn.isOpen ? turn : { isOpen, opening: turn.opening + Number(isOpen) };
  if (current !== turn) setTurn(current);

  useLayoutEffect(() => {
    if (!isOpen) return;
    const count = (change: 1 | -1) =>
      useOpenWindows.setState(({ all, urgent }) => ({
        all: all + change,
        urgent: isUrgent ? urgent + change : urgent,
      }));
    count(1);
    return () => count(-1);
  }, [isOpen, isUrgent]);

  return current;
}
