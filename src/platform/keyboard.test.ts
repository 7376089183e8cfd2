import { act, renderHook } from '@testing-library/react-native';
import { Keyboard, type KeyboardEventListener, Platform } from 'react-native';
import { useKeyboardHeight } from './keyboard';

const listeners = new Map<string, KeyboardEventListener>();
const tell = (event: string, height: number) =>
  act(() => listeners.get(event)?.({ endCoordinates: { height } } as never));

beforeEach(() => {
  listeners.clear();
  jest.spyOn(Keyboard, 'addListener').mockImplementation((event, listener) => {
    listeners.set(event, listener);
    return { remove: () => {} } as never;
  });
});
afterEach(() => jest.restoreAllMocks());

test('the keyboard tells its height when it comes, and nothing when it goes', () => {
  const { result } = renderHook(useKeyboardHeight);
  tell('keyboardWillShow', 300);
  expect(result.current).toBe(300);
  // The event of a closing keyboard has a height, too, but not the keyboard's.
  tell('keyboardWillHide', 72);
  expect(result.current).toBe(0);
});

/** The keyboard of a hosted page, for one, over which the application opens a sheet. */
test.each([
  ['ios', 336],
  ['android', 0],
] as const)('a keyboard that is there already covers a new window on %s: %d', (system, covered) => {
  jest.replaceProperty(Platform, 'OS', system);
  jest.spyOn(Keyboard, 'metrics').mockReturnValue({ height: 336 } as never);
  const { result } = renderHook(useKeyboardHeight);
  expect(result.current).toBe(covered);
  // If the keyboard was closing by then, only the end of that is told.
  tell('keyboardDidHide', 72);
  expect(result.current).toBe(0);
});

test('a keyboard that is on its way to a new window covers it without moving anything along', () => {
  const moving = jest.spyOn(Keyboard, 'scheduleLayoutAnimation');
  const { result } = renderHook(useKeyboardHeight);
  tell('keyboardDidShow', 336);
  expect(result.current).toBe(336);
  tell('keyboardDidHide', 72);
  expect(result.current).toBe(0);
  expect(moving).not.toHaveBeenCalled();
  tell('keyboardWillShow', 336);
  expect(moving).toHaveBeenCalledTimes(1);
});
