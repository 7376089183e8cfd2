import { create } from 'zustand';
import { useBottomSheetStore } from '@/core/bottom-sheet-store';

export const COUNT_DOWN_SECONDS = 60;

interface InactivityState {
  /** Whole seconds left; the full number at rest. */
  inactivityCounter: number;
  intervalId: ReturnType<typeof setInterval> | null;
}

export const useInactivityStore = create<InactivityState>()(() => ({
  inactivityCounter: COUNT_DOWN_SECONDS,
  intervalId: null,
}));

/** The warning ends with it. */
export function stopCountDown(): void {
  const { intervalId } = useInactivityStore.getState();
  if (intervalId !== null) clearInterval(intervalId);
  useInactivityStore.setState({ inactivityCounter: COUNT_DOWN_SECONDS, intervalId: null });
  useBottomSheetStore.getState().endInterruption('idle');
}

export const isCountingDown = () => useInactivityStore.getState().intervalId !== null;

export function startCountDown(onEnd: () => void): void {
  stopCountDown();
  const intervalId = setInterval(() => {
    const inactivityCounter = useInactivityStore.getState().inactivityCounter - 1;
    useInactivityStore.setState({ inactivityCounter });
    if (inactivityCounter === 0) onEnd();
  }, 1000);
  useInactivityStore.setState({ intervalId });
}
