import { act, render, screen } from '@testing-library/react-native';
import { Keyboard, Text } from 'react-native';
import { InactivityDetector, lookAtClock, tellOfLife } from './inactivity-detector';

const onAction = jest.fn();
const detector = (idleTime: number) => (
  <InactivityDetector idleTime={idleTime} onAction={onAction} onTouch={() => {}}>
    <Text>Contenido</Text>
  </InactivityDetector>
);
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
function touch(): void {
  const view = screen.getByText('Contenido').parent?.parent;
  let isTaken: boolean | undefined;
  act(() => {
    isTaken = view?.props.onStartShouldSetResponderCapture();
  });
  expect(isTaken).toBe(false);
}

beforeEach(() => {
  jest.useFakeTimers();
  onAction.mockClear();
});
afterEach(() => jest.useRealTimers());

it('tells once that nobody is there, and once that somebody is back', () => {
  render(detector(1000));
  pass(900);
  touch();
  pass(900);
  expect(onAction).not.toHaveBeenCalled();
  pass(5000);
  expect(onAction.mock.calls).toEqual([[false]]);
  touch();
  touch();
  expect(onAction.mock.calls).toEqual([[false], [true]]);
  pass(1000);
  expect(onAction).toHaveBeenCalledTimes(3);
});

it('is misled neither by a phone that slept nor by a clock that was set back', () => {
  const setClock = (change: number) => jest.setSystemTime(Date.now() + change);
  render(detector(1000));
  setClock(1000);
  touch();
  expect(onAction.mock.calls).toEqual([[false]]);
  touch();
  setClock(-5000);
  pass(1000);
  setClock(1000);
  act(lookAtClock);
  expect(onAction.mock.calls).toEqual([[false], [true], [false]]);
});

it('waits anew with each new time, also when nobody has touched anything since', () => {
  const { rerender } = render(detector(1000));
  pass(1000);
  for (const time of [2000, 3000, 4000]) {
    rerender(detector(time));
    pass(1000);
  }
  expect(onAction).toHaveBeenCalledTimes(1);
  rerender(detector(1000));
  pass(1000);
  expect(onAction.mock.calls).toEqual([[false], [false]]);
});

it('takes the keyboard, and what a screen reader presses and scrolls, for signs of life', () => {
  const listen = jest.spyOn(Keyboard, 'addListener');
  render(detector(1000));
  const view = screen.getByText('Contenido').parent?.parent;
  const signs = [
    () => listen.mock.calls[0][1]({} as never),
    () => view?.props.onClickCapture(),
    tellOfLife,
  ];
  for (const sign of signs) {
    pass(900);
    act(sign);
  }
  pass(900);
  expect(onAction).not.toHaveBeenCalled();
});
