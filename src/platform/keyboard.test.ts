import { act, renderHook } from '@testing-library/react-native';
import { Keyboard, type KeyboardEventListener } from 'react-native';
import { useKeyboardHeight } from './keyboard';

test('the keyboard tells its height when it comes, and nothing when it goes', () => {
  const listeners = new Map<string, KeyboardEventListener>();
  jest.spyOn(Keyboard, 'addListener').mockImplementation((event, listener) => {
    listeners.set(event, listener);
    return { remove: () => {} } as never;
  });
  const { result } = renderHook(useKeyboardHeight);
  const tell = (event: string, height: number) =>
    act(() => listeners.get(event)?.({ endCoordinates: { height } } as never));
  tell('keyboardWillShow', 300);
  expect(result.current).toBe(300);
  // A keyboard that has gone is reported with a height of the window's own.
  tell('keyboardWillHide', 72);
  expect(result.current).toBe(0);
});
