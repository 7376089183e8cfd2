import { fireEvent, render, screen } from '@testing-library/react-native';
import { Menu } from './menu';

test('opens and closes by its button alone', () => {
  const onPress = jest.fn();
  render(<Menu items={[{ title: 'Editar', onPress }]} />);
  expect(screen.queryByRole('menuitem')).toBeNull();

  fireEvent.press(screen.getByRole('button', { name: 'Abrir menú', expanded: false }));
  fireEvent.press(screen.getByRole('menuitem', { name: 'Editar' }));
  expect(onPress).toHaveBeenCalledTimes(1);

  fireEvent.press(screen.getByRole('button', { name: 'Cerrar menú', expanded: true }));
  expect(screen.queryByRole('menuitem')).toBeNull();
});
