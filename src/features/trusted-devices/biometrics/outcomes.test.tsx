import { act, render } from '@testing-library/react-native';
import { useBottomSheetStore } from '@/shell/bottom-sheet-store';
import { CancelActivate } from './outcomes';

const isOpen = () => useBottomSheetStore.getState().isVisible;

test('a sheet that nobody answers closes itself, but never the one that took its place', () => {
  jest.useFakeTimers();
  useBottomSheetStore.setState({ isVisible: true });
  const { unmount } = render(<CancelActivate />);
  act(() => jest.advanceTimersByTime(566_999));
  expect(isOpen()).toBe(true);
  act(() => jest.advanceTimersByTime(1));
  expect(isOpen()).toBe(false);

  unmount();
  useBottomSheetStore.setState({ isVisible: true });
  render(<CancelActivate />).unmount();
  act(() => jest.advanceTimersByTime(567_000));
  expect(isOpen()).toBe(true);
});
