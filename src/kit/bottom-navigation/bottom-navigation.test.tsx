import { fireEvent, render, screen } from '@testing-library/react-native';
import { BottomNavigation, BottomNavigationAction } from './bottom-navigation';

const onSelected = jest.fn();
const HISTORY = ['Microfront:/historialSalud', 'GenericWebView'];

function bar(selected: string | string[]) {
  return (
    <BottomNavigation selected={selected}>
      <BottomNavigationAction label="Inicio" value="Home" onSelected={onSelected} />
      <BottomNavigationAction label="Vales" value="GenericWebView" />
      <BottomNavigationAction label="Historial salud" value={HISTORY} onSelected={onSelected} />
    </BottomNavigation>
  );
}

test.each([
  ['Home', ['Inicio']],
  ['Microfront:/historialSalud', ['Historial salud']],
  ['GenericWebView', ['Vales', 'Historial salud']],
  [['Home', 'GenericWebView'], ['Historial salud']],
])('%j selects %j', (selected, labels) => {
  render(bar(selected));
  for (const name of ['Inicio', 'Vales', 'Historial salud']) {
    const tab = screen.getByRole('tab', { name });
    if (labels.includes(name)) expect(tab).toBeSelected();
    else expect(tab).not.toBeSelected();
  }
});

test('a press selects at once, and the next word of the owner counts again', () => {
  render(bar('Home'));
  fireEvent.press(screen.getByRole('tab', { name: 'Historial salud' }));
  expect(onSelected.mock.calls).toEqual([[HISTORY]]);
  expect(screen.getByRole('tab', { name: 'Historial salud' })).toBeSelected();

  screen.rerender(bar('Home'));
  expect(screen.getByRole('tab', { name: 'Inicio' })).not.toBeSelected();
  screen.rerender(bar('GenericWebView'));
  screen.rerender(bar('Home'));
  expect(screen.getByRole('tab', { name: 'Inicio' })).toBeSelected();
});
