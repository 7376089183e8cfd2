import { fireEvent, render, screen } from '@testing-library/react-native';
import { AppBarSelector } from './app-bar';

const contract = { title: 'Plan Esmeralda', subtitle: 'Contrato 1020304' };

test('is one button that says the contract, or mere text when there is nothing to choose', () => {
  const onPress = jest.fn();
  render(<AppBarSelector {...contract} variant="AppBarSelectorV2" onPress={onPress} />);
  fireEvent.press(screen.getByRole('button', { name: /Contrato 1020304/ }));
  expect(onPress).toHaveBeenCalledTimes(1);

  screen.rerender(<AppBarSelector {...contract} />);
  expect(screen.queryByRole('button')).toBeNull();
  expect(screen.getByText('Plan Esmeralda')).toBeOnTheScreen();
});
