/*
 * Shows the text fields, pickers, password helpers and counters of the kit. Samples that need a
 * value fed back to them use a small component with its own state, which stores what the callback
 * brings and draws from it. State is kept per mounted component, so what is typed in one sample
 * does not reach another.
 */
import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { View } from 'react-native';
import { Button } from '../button/button';
import { Calendar } from '../calendar/calendar';
import { addOrSubtractDays } from '../calendar/dates';
import { Icon } from '../icon/icon';
import { IncrementalInput } from '../incremental-input/incremental-input';
import { PasswordLabels } from '../password-strength/password-labels';
import { PasswordStrength } from '../password-strength/password-strength';
import { Select } from '../select/select';
import { Text } from '../text/text';
import { Input, type InputProps } from '../text-input/text-input';
import { TimePicker } from '../time-picker/time-picker';
import {
  VerificationCode,
  type VerificationCodeHandle,
} from '../verification-code/verification-code';
import type { Section } from './section';

const userIcon = <Icon type="regular" name="User" fill="#757575" />;
const chevron = <Icon type="regular" name="ChevronDown" width={16} height={16} />;

/**
 * Makes an Input typeable from a starting value. The value prop seeds the state at mount and later
 * changes to it are ignored; without one the field starts as an empty string. The state props come
 * after the spread, so an onChangeText passed in would be overridden.
 */
function Field({ value: first = '', ...rest }: InputProps) {
  const [value, setValue] = useState(first);
  return <Input {...rest} value={value} onChangeText={setValue} />;
}

function Password() {
  const [password, setPassword] = useState('');
  // Drives both the masking and the icon: Eye while the text is hidden, EyeSlash while it is
  // shown. The handler checks the decoration's name, so a press on another decoration changes
  // nothing.
  const [hidden, setHidden] = useState(true);
  return (
    <>
      <Input
        variant="outlined"
        label="Nueva contraseña"
        inputMode="password"
        secureTextEntry={hidden}
        value={password}
        onChangeText={setPassword}
        endIcon={<Icon type="regular" name={hidden ? 'Eye' : 'EyeSlash'} />}
        onPressDecorators={(_event, decoration) => decoration === 'endIcon' && setHidden(!hidden)}
      />
      <PasswordLabels passwordString={password} />
    </>
  );
}

function Code() {
  // Filled through onRef and read when the button is pressed. A ref is enough because nothing
  // drawn depends on it; while it is null the optional call does nothing.
  const handle = useRef<VerificationCodeHandle>(null);
  // Empty until a code is complete, and an empty string stands for no error. onComplete brings an
  // array, so ['1', '2'] becomes '12'; any non-empty result shows the error, as the sample accepts
  // no code.
  const [result, setResult] = useState('');
  return (
    <>
      <VerificationCode
        errorText={result && 'El código no es válido'}
        onRef={(next) => {
          handle.current = next;
        }}
        onComplete={(code) => setResult(code.join(''))}
      />
      <Button variant="text" text="borrar el código" onPress={() => handle.current?.clear()} />
    </>
  );
}

function Day() {
  // Undefined until a day is picked, when the prompt gives way to the date. The number is read as
  // a timestamp in milliseconds and written in Spanish form, in the device's time zone.
  const [day, setDay] = useState<number>();
  return (
    <>
      <Calendar minDate={addOrSubtractDays(Date.now(), 0, '-')} onSelectDate={setDay} />
      <Text align="center">{day ? new Date(day).toLocaleDateString('es') : 'Elige un día'}</Text>
    </>
  );
}

function Hour() {
  const [text, setText] = useState('');
  return (
    <>
      <TimePicker onChange={({ stringHour }) => setText(stringHour)} />
      <Text align="center">{text}</Text>
    </>
  );
}

export const inputSections: Section[] = [
  {
    title: 'Input outlined',
    // Calls a hook, so it has to be rendered as a component, as the gallery does; called as a
    // plain function it would add its hook to the caller's.
    Example: () => {
      const field = useRef<TextInput>(null);
      return (
        <>
          <Field variant="outlined" label="Nombre" required startIcon={userIcon} />
          <Field
            variant="outlined"
            label="Correo"
            inputMode="email"
            value="ana@"
            startIcon={<Icon type="regular" name="Envelope" />}
            errorText="Escribe un correo válido"
          />
          <Field variant="outlined" label="Celular" helperText="Diez dígitos" inputMode="numeric" />
          <Input variant="outlined" label="Documento" value="1020304" disabled />
          <Input
            variant="outlined"
            label="Departamento"
            placeholder="Selecciona"
            editable={false}
            endIcon={chevron}
            onPressContainer={() => field.current?.focus()}
          />
        </>
      );
    },
  },
  {
    title: 'Input standard',
    // The values are only starting points, since Field keeps its own state. The last field sits on
    // a dark panel because its white style would be lost on a light page.
    Example: () => (
      <>
        <Field label="Nombre" />
        <Field label="Apellido" value="Rojas" required endIcon={userIcon} />
        <Field label="Correo" value="ana@" errorText="Escribe un correo válido" />
        <View style={{ padding: 12, backgroundColor: '#00527B' }}>
          <Field label="Ciudad" inputStyle="white" value="Bogotá" helperText="Donde vives" />
        </View>
      </>
    ),
  },
  {
    title: 'Select',
    Example: () => (
      <Select
        label="Motivo"
        value="Otro"
        options={[
          'Cambio de ciudad',
          'Costo del plan',
          'Mala atención',
          'Otro',
          'Prefiero no decir',
        ]}
      />
    ),
  },
  { title: 'PasswordLabels', Example: Password },
  {
    title: 'PasswordStrength',
    Example: () => (
      <>
        <PasswordStrength stateStrong={0} />
        <PasswordStrength stateStrong={1} />
        <PasswordStrength stateStrong={2} />
        <PasswordStrength stateStrong={3} />
      </>
    ),
  },
  { title: 'VerificationCode', Example: Code },
  { title: 'Calendar', Example: Day },
  { title: 'TimePicker', Example: Hour },
  {
    title: 'IncrementalInput',
    Example: () => (
      <>
        <IncrementalInput initialValue={1} maxValue={12} label="Cuotas" />
        <IncrementalInput variant="IncrementalInput" initialValue={3} label="Carnés" />
      </>
    ),
  },
];
