import { fireEvent, render, screen } from '@testing-library/react-native';
import { Icon } from '../icon/icon';
import { theme } from '../theme/theme';
import { Button } from './button';

const { tonalitys, neutralColors } = theme.colors;

test('shows its label in title case and answers a press', () => {
  const onPress = jest.fn();
  render(<Button text="cancelar pago" onPress={onPress} />);
  fireEvent.press(screen.getByRole('button', { name: 'Cancelar Pago' }));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('disabled, it looks and acts so, but for what the caller styles', () => {
  const onPress = jest.fn();
  render(<Button text="pagar" disabled onPress={onPress} style={{ borderWidth: 3 }} />);
  const button = screen.getByRole('button', { name: 'Pagar', disabled: true });
  fireEvent.press(button);
  expect(onPress).not.toHaveBeenCalled();
  expect(button).toHaveStyle({ backgroundColor: neutralColors[300], borderWidth: 3 });
  expect(screen.getByText('Pagar')).toHaveStyle({ color: neutralColors[600] });
});

test.each([
  { variant: 'contained', disabled: false, fill: neutralColors[200] },
  { variant: 'outlined', disabled: false, fill: tonalitys.main[400] },
  { variant: 'text', disabled: true, fill: neutralColors[500] },
] as const)('paints its icons: $variant, disabled $disabled', ({ fill, ...look }) => {
  const own = render(<Icon name="Heart" fill={fill} />).toJSON();
  render(<Button text="x" {...look} startIcon={<Icon name="Heart" fill="red" />} />);
  expect(JSON.stringify(screen.toJSON())).toContain(JSON.stringify(own));
});
