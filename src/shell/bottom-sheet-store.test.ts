/*
 * Checks on fake timers when the store shows a requested sheet, and what the end of a session
 * cancels. No component is drawn: the tests read the store's state and watch the promise of
 * `showUntilGone`.
 */
import { leaveSession } from '@/core/current-session';
import { showUntilGone, useBottomSheetStore } from './bottom-sheet-store';

/** As the logout does it. */
function endSession() {
  leaveSession();
  useBottomSheetStore.getState().closeBottomSheet();
}

test('a sheet that was asked for comes, whatever is closed or opened meanwhile', () => {
  jest.useFakeTimers();
  const { openBottomSheet, closeBottomSheet } = useBottomSheetStore.getState();
  const shown = () => useBottomSheetStore.getState();

  // Each request keeps its own timer of 1300 ms: 'first' is due at 1300 and 'second', asked for at
  // 100, at 1400. The close at 100 cancels neither.
  openBottomSheet('first', false);
  jest.advanceTimersByTime(100);
  openBottomSheet('second');
  closeBottomSheet();
  expect(shown()).toMatchObject({ isVisible: false, content: null });

  jest.advanceTimersByTime(1200);
  expect(shown()).toMatchObject({ isVisible: true, content: 'first', closeInOverlay: false });
  jest.advanceTimersByTime(100);
  expect(shown()).toMatchObject({ isVisible: true, content: 'second', closeInOverlay: true });
  jest.useRealTimers();
});

test('what a session was about to show does not open after its end', () => {
  jest.useFakeTimers();
  const { openBottomSheet } = useBottomSheetStore.getState();
  openBottomSheet('old');
  endSession();
  jest.advanceTimersByTime(100);
  openBottomSheet('new');
  // This reaches 1350, past the 1300 at which 'old' was due and before the 1400 of 'new'.
  jest.advanceTimersByTime(1250);
  expect(useBottomSheetStore.getState().isVisible).toBe(false);
  jest.advanceTimersByTime(50);
  expect(useBottomSheetStore.getState().content).toBe('new');
  jest.useRealTimers();
});

test('what follows a sheet goes on when it has gone, but not into the next session', async () => {
  jest.useFakeTimers();
  const goneOn = jest.fn();
  const show = async (content: string) => {
    showUntilGone(content).then(() => goneOn(content));
    await jest.advanceTimersByTimeAsync(1300);
  };
  await show('closed');
  useBottomSheetStore.getState().closeBottomSheet();
  await show('ended');
  endSession();
  // Even with all timers run, the promise for 'ended' stays pending, so its next step is never
  // called.
  await jest.runAllTimersAsync();
  expect(goneOn.mock.calls).toEqual([['closed']]);
  jest.useRealTimers();
});
