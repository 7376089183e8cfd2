import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { BottomSelectRadioList } from './bottom-select-radio-list';
import { useBottomSelectRadioListStore } from './radio-list-store';

const CITIES = [
  { cod: 11001, nombre: 'BOGOTA' },
  { cod: 15001, nombre: 'Tunja' },
  { cod: 25175, nombre: 'Chía' },
];

const list = () => useBottomSelectRadioListStore.getState();
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const accept = () => screen.getByRole('button', { name: 'Aceptar' });

beforeEach(() => {
  jest.useFakeTimers();
  list().setHeader('Elige tu ciudad');
  list().setSearch(true);
  list().setRadioValue('', '');
  list().setRadioDataItems(CITIES);
});
afterEach(() => jest.useRealTimers());

function open(onSelect = jest.fn(), onClosed = jest.fn()) {
  render(
    <BottomSelectRadioList
      customRadioKeys={{ label: 'nombre', value: 'cod' }}
      onSelect={onSelect}
      onClosed={onClosed}
      othersButton
    />,
  );
  return { onSelect, onClosed };
}

test('the options show three seconds after their last change', () => {
  open();
  wait(2000);
  act(() => list().setRadioDataItems(CITIES.slice(1)));
  wait(2999);
  expect(screen.queryAllByRole('radio')).toHaveLength(0);
  wait(1);
  expect(screen.getAllByRole('radio')).toHaveLength(2);
});

test('a choice stands while the search hides it, and is told once', () => {
  const { onSelect, onClosed } = open();
  wait(3000);
  expect(accept()).toBeDisabled();
  fireEvent.press(screen.getByRole('radio', { name: 'Tunja' }));
  fireEvent.changeText(screen.getByPlaceholderText('Buscar...'), 'Bogotá ');
  expect(screen.getAllByRole('radio')).toHaveLength(1);
  fireEvent.press(accept());
  expect(onSelect.mock.calls).toEqual([[{ label: 'Tunja', value: 15001 }]]);
  expect(onClosed).toHaveBeenCalledTimes(1);
  expect([list().searchValue, list().selectedRadio]).toEqual(['', 15001]);
});

test('of a thousand towns only the first are drawn; a search finds the others', () => {
  list().setRadioDataItems(
    Array.from({ length: 1100 }, (_, cod) => ({ cod, nombre: `Pueblo ${cod}` })),
  );
  const { onSelect } = open();
  wait(3000);
  expect(screen.getAllByRole('radio').length).toBeLessThan(50);
  wait(500);
  fireEvent.changeText(screen.getByPlaceholderText('Buscar...'), '1099');
  // The next press counts at once.
  expect(screen.queryByTestId('shield')).toBeNull();
  fireEvent.press(screen.getByRole('radio', { name: 'Pueblo 1099' }));
  fireEvent.press(accept());
  expect(onSelect.mock.calls).toEqual([[{ label: 'Pueblo 1099', value: 1099 }]]);
});

test('what an earlier list left selected can only be accepted when it is an option here', () => {
  list().setRadioValue('Cédula', 'CC');
  open();
  wait(3000);
  expect(accept()).toBeDisabled();
  act(() => list().setRadioValue('Chía', '25175'));
  expect(accept()).toBeEnabled();
  expect(screen.getByRole('radio', { name: 'Chía' })).toBeChecked();
});

test('"Cerrar" forgets the choice', () => {
  const { onSelect, onClosed } = open();
  wait(3000);
  fireEvent.press(screen.getByRole('radio', { name: 'Tunja' }));
  fireEvent.press(screen.getByRole('button', { name: 'Cerrar' }));
  expect(list().selectedRadio).toBe('');
  expect(onSelect).not.toHaveBeenCalled();
  expect(onClosed).toHaveBeenCalledTimes(1);
});
