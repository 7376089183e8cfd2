import { fireEvent, render, screen } from '@testing-library/react-native';
import { Select } from './select';

test('a choice is reported, shown and closes the list', () => {
  const onChange = jest.fn();
  const select = (value: string) => (
    <Select
      label="Motivo"
      value={value}
      options={['Costo', 'Otro']}
      onChange={(_event, option) => onChange(option)}
    />
  );
  const { rerender } = render(select('Costo'));
  const field = screen.getByRole('combobox', { name: 'Motivo', expanded: false });

  fireEvent.press(field);
  expect(field).toBeExpanded();
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('Costo');

  fireEvent.press(screen.getByRole('radio', { name: 'Otro' }));
  expect(onChange.mock.calls).toEqual([['Otro']]);
  expect(field).toHaveAccessibilityValue({ text: 'Otro' });
  expect(screen.queryByRole('radio')).toBeNull();

  rerender(select('Costo del plan'));
  expect(field).toHaveAccessibilityValue({ text: 'Costo del plan' });
});
