import { act, render, screen } from '@testing-library/react-native';
import { Timer } from './timer';

test('another code may be asked for after a minute and the second that reads 0, once', () => {
  jest.useFakeTimers();
  const timeout = jest.fn();
  render(<Timer timeout={timeout} />);
  const pass = (seconds: number) => {
    for (let at = 0; at < seconds; at += 1) act(() => jest.advanceTimersByTime(1000));
  };
  expect(screen.getByText('Solicítalo nuevamente en 60 segundos')).toBeOnTheScreen();
  pass(60);
  expect(screen.getByText('Solicítalo nuevamente en 0 segundos')).toBeOnTheScreen();
  expect(timeout).not.toHaveBeenCalled();
  pass(5);
  expect(timeout).toHaveBeenCalledTimes(1);
});
