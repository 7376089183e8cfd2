/*
 * Drives the wheels with made-up scroll events and presses, then compares all reports in order.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { TimePicker } from './time-picker';

test('wheels and presses choose a time, and every choice is reported', () => {
  const onChange = jest.fn();
  render(<TimePicker hour="05" onChange={({ stringHour }) => onChange(stringHour)} />);

  const scroll = (row: RegExp, y: number) =>
    fireEvent(screen.getByRole('radio', { name: row }), 'scroll', {
      nativeEvent: { contentOffset: { y } },
    });
  // With rows of 70, an offset of 150 rounds to row 2, '30'. Row 11 is the hour '12'; row 12
  // doesn't exist and reports nothing.
  scroll(/Minutos 00/, 150);
  scroll(/Hora 01/, 11 * 70);
  scroll(/Hora 01/, 12 * 70);
  fireEvent.press(screen.getByRole('radio', { name: 'Jornada pm' }));
  fireEvent.press(screen.getByRole('radio', { name: 'Jornada pm' }));

  // The first report comes from mounting, the last from pressing 'pm' again.
  expect(onChange.mock.calls.flat()).toEqual([
    '05:00 am',
    '05:30 am',
    '12:30 am',
    '12:30 pm',
    '12:30 pm',
  ]);
});
