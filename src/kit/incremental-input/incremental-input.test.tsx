/*
 * Drives the counter through its two buttons, found by the names built from its label, and checks
 * the value, the disabled states and the calls to onChange.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { IncrementalInput } from './incremental-input';

const less = () => screen.getByRole('button', { name: 'Disminuir Cuotas' });
const more = () => screen.getByRole('button', { name: 'Aumentar Cuotas' });

test('it counts between its bounds and tells each step', () => {
  const onChange = jest.fn();
  render(<IncrementalInput label="Cuotas" initialValue={1} maxValue={3} onChange={onChange} />);
  expect(less()).toBeDisabled();

  fireEvent.press(more());
  fireEvent.press(more());
  expect(more()).toBeDisabled();
  fireEvent.press(less());

  // The start value of 1 is not reported, only the three steps after it.
  expect(onChange.mock.calls).toEqual([[2], [3], [2]]);
});

// The 9 is not pulled down to 3: only the way up is closed, and one step down gives 8.
test('a start outside the bounds stays, and a later one changes nothing', () => {
  const { rerender } = render(<IncrementalInput label="Cuotas" initialValue={9} maxValue={3} />);
  expect(more()).toBeDisabled();
  rerender(<IncrementalInput label="Cuotas" initialValue={2} maxValue={3} />);
  fireEvent.press(less());
  expect(screen.getByText('8')).toBeOnTheScreen();
});
