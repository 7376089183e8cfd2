/*
 * Renders a throwing child inside the boundary and a text beside it: the text has to survive.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ScreenBoundary } from './screen-boundary';

function Broken(): never {
  throw new Error('x');
}

test('a screen that breaks says so and offers the way home', () => {
  // React reports a caught render error on the console; this keeps it quiet.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  render(
    <>
      <Text>Menú</Text>
      <ScreenBoundary>
        <Broken />
      </ScreenBoundary>
    </>,
  );
  expect(screen.getByText('Menú')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: /volver al inicio/i })).toBeOnTheScreen();
});
