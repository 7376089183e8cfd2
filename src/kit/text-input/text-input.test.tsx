import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { AppDynamicsMannager, Config, QuorvaneProvider } from '../context/quorvane-context';
import { Icon } from '../icon/icon';
import { theme } from '../theme/theme';
import { Input } from './text-input';

const icon = <Icon type="regular" name="User" />;

const names = Array.from({ length: 30 }, (_, index) => `Campo ${index + 1}`);

function Form() {
  const [values, setValues] = useState<Record<string, string>>({});
  const [handlers] = useState(() =>
    names.map((name) => (text: string) => setValues((last) => ({ ...last, [name]: text }))),
  );
  return names.map((name, index) => (
    <Input
      key={name}
      label={name}
      startIcon={icon}
      value={values[name] ?? ''}
      onChangeText={handlers[index]}
    />
  ));
}

test('typing in one of thirty fields draws one again', () => {
  let reads = 0;
  const countingTheme = Object.defineProperty({ ...theme }, 'sizes', {
    get: () => {
      reads++;
      return theme.sizes;
    },
  });
  render(
    <QuorvaneProvider config={Config} theme={countingTheme}>
      <Form />
    </QuorvaneProvider>,
  );
  const readsOfOne = reads / names.length;
  reads = 0;

  fireEvent.changeText(screen.getByLabelText('Campo 7'), 'Ana');

  expect(screen.getByLabelText('Campo 7')).toHaveDisplayValue('Ana');
  expect(readsOfOne).toBeGreaterThan(0);
  expect(reads).toBe(readsOfOne);
});

test('every part of a field reports its presses, and the field as a whole after it', () => {
  const calls: string[] = [];
  render(
    <Input
      variant="outlined"
      label="Clave"
      inputMode="password"
      errorText="No es válida"
      startIcon={icon}
      endIcon={icon}
      onPressDecorators={(_event, decoration) => calls.push(decoration)}
      onPressContainer={() => calls.push('container')}
      onPressIn={() => calls.push('pressIn')}
    />,
  );
  const callsOf = (press: () => void) => {
    calls.length = 0;
    press();
    return [...calls];
  };

  expect(callsOf(() => fireEvent.press(screen.getByText('Clave')))).toEqual(['label', 'container']);
  expect(callsOf(() => fireEvent.press(screen.getByText('No es válida')))).toEqual(['errorText']);
  expect(
    callsOf(() => fireEvent.press(screen.getByRole('button', { name: 'Mostrar contraseña' }))),
  ).toEqual(['endIcon', 'container']);
  expect(callsOf(() => fireEvent(screen.getByLabelText('Clave'), 'pressIn'))).toEqual([
    'container',
    'pressIn',
  ]);
});

test.each([{ editable: false }, { disabled: true }])(
  'a field with %o that opens something is one control, pressed once',
  (state) => {
    const open = jest.fn();
    render(<Input {...state} label="Ciudad" value="Cali" endIcon={icon} onPressContainer={open} />);

    const picker = screen.getByRole('combobox', { name: 'Ciudad' });
    expect(picker).toHaveAccessibilityValue({ text: 'Cali' });
    expect(screen.getAllByLabelText('Ciudad')).toHaveLength(1);

    fireEvent.press(picker);
    fireEvent.press(screen.getByText('Ciudad'));
    expect(open).toHaveBeenCalledTimes(2);
  },
);

test.each([
  { secureTextEntry: undefined, hidden: true, button: 'Mostrar contraseña' },
  { secureTextEntry: false, hidden: false, button: 'Ocultar contraseña' },
])('a password is hidden: $hidden', ({ secureTextEntry, hidden, button }) => {
  render(
    <Input
      label="Clave"
      inputMode="password"
      secureTextEntry={secureTextEntry}
      endIcon={icon}
      onPressDecorators={jest.fn()}
    />,
  );
  expect(screen.getByLabelText('Clave').props).toMatchObject({
    secureTextEntry: hidden,
    inputMode: 'text',
    autoCorrect: false,
  });
  expect(screen.getByRole('button', { name: button })).toBeOnTheScreen();
});

test('a standard label makes room for the text and comes back', () => {
  const { rerender } = render(<Input label="Nombre" value="" />);
  const field = screen.getByLabelText('Nombre');
  const size = () => screen.getByText('Nombre').props.style.fontSize;
  expect(size()).toBe(16);

  fireEvent(field, 'focus');
  expect(size()).toBe(14);
  fireEvent(field, 'blur');
  expect(size()).toBe(16);

  rerender(<Input label="Nombre" value="Ana" />);
  expect(size()).toBe(14);
});

test('without a label no empty text takes its line on phones', () => {
  render(<Input variant="outlined" placeholder="Buscar..." />);
  expect(screen.UNSAFE_queryByType(Text)).toBeNull();
});

test('an error takes the place of the help', () => {
  const { rerender } = render(<Input label="Celular" helperText="Diez dígitos" errorText="" />);
  expect(screen.getByText('Diez dígitos')).toBeOnTheScreen();

  rerender(<Input label="Celular" helperText="Diez dígitos" errorText="Faltan dígitos" />);
  expect(screen.getByText('Faltan dígitos')).toBeOnTheScreen();
  expect(screen.queryByText('Diez dígitos')).toBeNull();
});

test('focus is always reported, a submit only with its handler', () => {
  const report = jest.spyOn(AppDynamicsMannager, 'setSessionFrame');
  const { rerender } = render(<Input label="Correo" />);
  const field = screen.getByLabelText('Correo');

  fireEvent(field, 'focus');
  fireEvent(field, 'submitEditing');
  expect(report.mock.calls).toEqual([['NMB Input onFocus label: Correo']]);

  rerender(<Input label="Correo" onSubmitEditing={jest.fn()} />);
  fireEvent(field, 'submitEditing');
  expect(report).toHaveBeenLastCalledWith('NMB Input onSubmitEditing label: Correo');
});
