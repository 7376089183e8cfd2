import { fireEvent, render, screen } from '@testing-library/react-native';
import { Radio } from './radio';
import { RadioGroup } from './radio-group';

test('one choice, of any kind of value, by a press or by the caller', () => {
  const onChange = jest.fn();
  const onPress = jest.fn();
  const group = (value: string | number | boolean) => (
    <RadioGroup value={value} onChange={(selected) => onChange(selected)}>
      <Radio label="Uno" value={1} onPress={(_event, value) => onPress(value)} />
      <Radio label="Texto" value="1" />
      <Radio label="No" value={false} disabled />
    </RadioGroup>
  );
  const checked = () => screen.getByRole('radio', { checked: true });
  const { rerender } = render(group('1'));
  expect(checked()).toHaveAccessibleName('Texto');

  fireEvent.press(screen.getByRole('radio', { name: 'Uno' }));
  fireEvent.press(screen.getByRole('radio', { name: 'Uno' }));
  fireEvent.press(screen.getByRole('radio', { name: 'No' }));
  expect(checked()).toHaveAccessibleName('Uno');
  expect(onPress.mock.calls).toEqual([[1], [1]]);

  rerender(group(false));
  expect(checked()).toHaveAccessibleName('No');
  expect(onChange.mock.calls).toEqual([['1'], [1], [false]]);
});
