import { fireEvent, render, screen } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { WindowPlace } from '@/platform/modal-window';
import { DayChoice } from './day-choice';

/** The midnight that begins the day. */
const inDays = (count: number) => dayjs().startOf('day').add(count, 'day').valueOf();
const today = inDays(0);

test.each([
  ['today, as nothing else is marked', {}, [[today]]],
  ['the day chosen before, without its hour', { initialDate: inDays(40) + 5000 }, [[inDays(40)]]],
  ['today as the last day there is', { maxDate: Date.now() }, [[today]]],
  ['no day that is over', { initialDate: inDays(-1), minDate: today }, []],
  ['no day when none is marked', { initialDate: null }, []],
])('untouched, "aceptar" takes %s; "cancelar" takes none', (_, days, expected) => {
  const onAccept = jest.fn();
  render(<DayChoice {...days} title="Fecha" onAccept={onAccept} onClose={jest.fn()} />, {
    wrapper: WindowPlace,
  });
  fireEvent.press(screen.getByRole('button', { name: 'Cancelar' }));
  expect(onAccept).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button', { name: 'Aceptar' }));
  expect(onAccept.mock.calls).toEqual(expected);
});
