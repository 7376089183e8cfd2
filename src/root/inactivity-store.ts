/*
 * Runs the single count-down behind the idle warning. The store holds what the sheet draws, and
 * look holds the check that the interval and lookAtCountDown share.
 */
import { create } from 'zustand';
import { startWatch } from '@/platform/stopwatch';
import { useBottomSheetStore } from '@/shell/bottom-sheet-store';

export const COUNT_DOWN_SECONDS = 60;

interface InactivityState {
  /** Whole seconds left; the full number at rest. */
  inactivityCounter: number;
  /**
   * Doubles as the sign of a running count-down: null means none.
   */
  intervalId: ReturnType<typeof setInterval> | null;
}

export const useInactivityStore = create<InactivityState>()(() => ({
  inactivityCounter: COUNT_DOWN_SECONDS,
  intervalId: null,
}));

let look = () => {};

/** Ends a count-down that is over: its timer stands still while the phone sleeps. */
export const lookAtCountDown = () => look();

/** Also closes the warning. */
export function stopCountDown(): void {
  const { intervalId } = useInactivityStore.getState();
  if (intervalId !== null) clearInterval(intervalId);
  look = () => {};
  useInactivityStore.setState({ inactivityCounter: COUNT_DOWN_SECONDS, intervalId: null });
  useBottomSheetStore.getState().endInterruption('idle');
}

export const isCountingDown = () => useInactivityStore.getState().intervalId !== null;

export function startCountDown(onEnd: () => void): void {
  // This also closes an open warning, so the new one must be raised after the start.
  stopCountDown();
  const passed = startWatch();
  look = () => {
    // Reckoned from the time passed, not from ticks: after 75 seconds it is -15, shown as 0. The
    // callback must stop the count-down, or the next tick calls it again.
    const secondsLeft = COUNT_DOWN_SECONDS - Math.round(passed() / 1000);
    useInactivityStore.setState({ inactivityCounter: Math.max(secondsLeft, 0) });
    if (secondsLeft <= 0) onEnd();
  };
  useInactivityStore.setState({ intervalId: setInterval(look, 1000) });
}
