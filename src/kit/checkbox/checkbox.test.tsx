import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AppDynamicsMannager } from '../context/quorvane-context';
import { Checkbox } from './checkbox';
import { CheckboxGroup } from './checkbox-group';

const box = (name: string) => screen.getByRole('checkbox', { name });

test('the group tells its list at first and after every press', () => {
  const onChange = jest.fn();
  const onPress = jest.fn();
  render(
    <CheckboxGroup value={['es', 'fr', 'es']} onChange={onChange}>
      <Checkbox value="es" label="Español" onPress={(_event, value) => onPress(value)} />
      <Checkbox value="en" label="Inglés" />
      <Checkbox label="Sin valor" />
    </CheckboxGroup>,
  );
  expect(box('Español')).toBeChecked();

  fireEvent.press(box('Inglés'));
  fireEvent.press(box('Español'));
  fireEvent.press(box('Sin valor'));

  expect(onChange.mock.calls).toEqual([
    [['es', 'fr', 'es']],
    [['es', 'fr', 'es', 'en']],
    [['fr', 'en']],
  ]);
  expect(box('Español')).not.toBeChecked();
  expect(onPress).toHaveBeenCalledWith('es');
});

type AnewProps = { value: string[]; tell: (list?: string[]) => void };

function ListMadeAnew({ value, tell }: AnewProps) {
  const [, setLast] = useState({});
  return (
    <CheckboxGroup
      value={[...value]}
      onChange={(list) => {
        tell(list);
        setLast({});
      }}
    >
      <Checkbox value="es" label="Español" />
    </CheckboxGroup>
  );
}

test('a list and a callback made anew at every drawing are no news, another list is', () => {
  const tell = jest.fn();
  const { rerender } = render(<ListMadeAnew value={['es']} tell={tell} />);
  expect(tell.mock.calls).toEqual([[['es']]]);

  rerender(<ListMadeAnew value={[]} tell={tell} />);
  expect(tell.mock.calls).toEqual([[['es']], [[]]]);
  expect(box('Español')).not.toBeChecked();
});

const ON = ['true'];

function Switch({ list }: { list: () => string[] }) {
  const [accepted, setAccepted] = useState(false);
  return (
    <CheckboxGroup value={list()}>
      <Checkbox value={String(accepted)} label="Acepto" onPress={() => setAccepted(!accepted)} />
    </CheckboxGroup>
  );
}

test.each([
  ['the same at every drawing', () => ON],
  ['made anew', () => ['true']],
])('a single switch kept by the screen, with a list %s', (_list, list) => {
  render(<Switch list={list} />);
  expect(box('Acepto')).not.toBeChecked();
  for (const checked of [true, false, true]) {
    fireEvent.press(box('Acepto'));
    expect(screen.queryByRole('checkbox', { checked })).not.toBeNull();
  }
});

test('outside a group a box is never checked, but tells its presses', () => {
  const report = jest.spyOn(AppDynamicsMannager, 'setSessionFrame');
  const onPress = jest.fn();
  render(<Checkbox value="es" label="Español" onPress={onPress} />);

  fireEvent.press(box('Español'));

  expect(box('Español')).not.toBeChecked();
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(report).toHaveBeenCalledWith('NMB Checkbox onPress label: Español');
});
