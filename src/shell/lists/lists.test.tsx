import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text, TextInput } from 'react-native';
import { useBottomSheetStore } from '../bottom-sheet-store';
import { CardUser } from './card-user';
import { ListButtons } from './list-buttons';
import { Pager } from './pager';

const people = (count: number) => Array.from({ length: count }, (_, at) => `Persona ${at + 1}`);

const shown = () => screen.queryAllByText(/^Persona/).map(({ props }) => props.children);

test('a pager shows one page at a time, follows new data and stays within the pages', () => {
  const heard: unknown[] = [];
  const pager = (count: number) => (
    <Pager
      data={people(count)}
      numItems={10}
      renderItem={({ item }) => <Text>{item}</Text>}
      onPageChange={(_, page, pages) => heard.push([page, pages])}
    />
  );
  render(pager(23));
  expect(shown()).toEqual(people(10));
  fireEvent.press(screen.getByRole('button', { name: 'Última página' }));
  expect(shown()).toEqual(['Persona 21', 'Persona 22', 'Persona 23']);
  screen.rerender(pager(12));
  expect(shown()).toEqual(['Persona 11', 'Persona 12']);
  screen.rerender(pager(10));
  expect(shown()).toEqual(people(10));
  screen.rerender(pager(23));
  expect(shown()).toEqual(people(10));
  expect(heard).toEqual([
    [1, 3],
    [3, 3],
    [2, 2],
    [1, 1],
    [1, 3],
  ]);
});

test('another choice begins on its first page, and what it was made with stays', () => {
  const pager = (choice: string) => (
    <Pager
      data={people(23)}
      choice={choice}
      numItems={10}
      renderItem={({ item }) => <Text>{item}</Text>}
      ListHeaderComponent={<TextInput aria-label="Buscar" />}
    />
  );
  render(pager('Servicios'));
  const field = screen.getByLabelText('Buscar');
  fireEvent.press(screen.getByRole('button', { name: 'Última página' }));
  screen.rerender(pager('Medicamentos'));
  expect(shown()).toEqual(people(10));
  // One that was built anew would have lost the keyboard.
  expect(screen.getByLabelText('Buscar')).toBe(field);
});

test('a menu draws what it may and leads on, or tells what is out of service', () => {
  jest.useFakeTimers();
  const callbackAction = jest.fn();
  render(
    <ListButtons
      callbackAction={callbackAction}
      data={[
        { id: '1', titulo: 'COMPRAR VALES', action: 'ComprarVales', params: { from: 'home' } },
        { id: '2', titulo: 'Orientación', action: 'OpenModal' },
        { id: '3', titulo: 'Citas', action: 'Citas', hide: true },
        { id: '4', titulo: 'Seguros', action: 'Seguros', loading: true },
      ]}
    />,
  );
  expect(screen.getAllByRole('button')).toHaveLength(2);
  fireEvent.press(screen.getByRole('button', { name: 'Comprar vales' }));
  fireEvent.press(screen.getByRole('button', { name: 'Orientación' }));
  act(() => jest.advanceTimersByTime(1300));
  expect(callbackAction.mock.calls).toEqual([['ComprarVales', { from: 'home' }]]);
  expect(useBottomSheetStore.getState().isVisible).toBe(true);
  jest.useRealTimers();
});

test.each([
  ['MORALES_PEÑA,ELENA_SOFÍA', 'Elena Sofía Morales Peña'],
  ['MORALES_PEÑA,ELENA_', 'Elena Morales Peña'],
  ["GARCÍA-PEÑA_O'BYRNE,ANA", "Ana García-Peña O'Byrne"],
  ['Elena Morales', 'Elena Morales'],
])('a card reads %s as %s', (NameUser, name) => {
  render(<CardUser NameUser={NameUser} typoDocument="CC" numDocument={10100001} />);
  expect(screen.getByText(name)).toBeOnTheScreen();
});

test("the card's box shows what the screen decides, and the button waits for it", () => {
  const onPressCheckbox = jest.fn();
  const card = (checked?: boolean) => (
    <CardUser
      NameUser="Elena"
      withCheckBox
      checked={checked}
      onPressCheckbox={onPressCheckbox}
      textButtton="Fecha"
      onPressButton={() => {}}
      enableDate={checked}
    />
  );
  render(card());
  const box = () => screen.getByRole('checkbox', { name: 'Elena' });
  fireEvent.press(box());
  expect(onPressCheckbox).toHaveBeenCalledTimes(1);
  expect(box()).not.toBeChecked();
  expect(screen.getByRole('button', { name: 'Fecha, Elena' })).toBeDisabled();
  screen.rerender(card(true));
  expect(box()).toBeChecked();
  expect(screen.getByRole('button', { name: 'Fecha, Elena' })).toBeEnabled();
});
