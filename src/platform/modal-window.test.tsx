import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ModalWindow } from './modal-window';

test('on an iPhone a window waits until the one before it has gone', () => {
  jest.useFakeTimers();
  const windows = (open: 'first' | 'second') => (
    <>
      <ModalWindow animationType="fade" visible={open === 'first'}>
        <Text>first</Text>
      </ModalWindow>
      <ModalWindow animationType="fade" visible={open === 'second'}>
        <Text>second</Text>
      </ModalWindow>
    </>
  );
  const { rerender } = render(windows('first'));
  expect(screen.getByText('first')).toBeOnTheScreen();
  for (const next of ['second', 'first'] as const) {
    rerender(windows(next));
    expect(screen.queryByText(/first|second/)).toBeNull();
    act(() => jest.advanceTimersByTime(500));
    expect(screen.getByText(next)).toBeOnTheScreen();
  }
  jest.useRealTimers();
});
