import type { RefObject } from 'react';
import type { TextInput } from 'react-native';
import { type ValidationRules, Validator } from '@/core/validator';
import { Icon } from '@/kit/icon/icon';
import type { RegularIcons } from '@/kit/icon/icon-names';
import { Input, type InputProps } from '@/kit/text-input/text-input';

export const TEXT_FIELDS = [
  {
    name: 'direccion',
    label: 'Dirección',
    autoComplete: 'street-address',
    icon: 'Locationdot',
    rules: { required: true, maxlength: 120 },
  },
  {
    name: 'celular',
    label: 'Teléfono celular',
    icon: 'Mobile',
    rules: { required: true, onlynumbers: true, maxlength: 20 },
    inputMode: 'tel',
  },
  {
    name: 'telFijo',
    label: 'Teléfono fijo',
    icon: 'Phone',
    rules: { required: true, onlynumbers: true, maxlength: 20 },
    inputMode: 'tel',
  },
  {
    name: 'correo',
    label: 'Correo electrónico',
    icon: 'Envelope',
    rules: { required: true, maxlength: 50, email: true },
    inputMode: 'email',
  },
] as const satisfies {
  name: string;
  label: string;
  icon: RegularIcons;
  rules: ValidationRules;
  inputMode?: InputProps['inputMode'];
  autoComplete?: InputProps['autoComplete'];
}[];

type Field = (typeof TEXT_FIELDS)[number];

interface LettersInputProps {
  field: Field;
  value: string;
  isReadOnly: boolean;
  onRef: (holder: RefObject<TextInput | null>) => void;
  onChange: (changed: { [Name in Field['name']]?: string }) => void;
  /** The keyboard goes on to the next field; without one it sends the form. */
  onNext?: () => void;
  onSend: InputProps['onSubmitEditing'];
}

export function LettersInput({ field, value, isReadOnly, ...on }: LettersInputProps) {
  const { name, label, icon, rules, ...mode } = field;
  return (
    <Input
      {...mode}
      variant="outlined"
      required
      label={label}
      editable={!isReadOnly}
      startIcon={<Icon type="regular" name={icon} width={18} height={18} />}
      value={value}
      errorText={Validator.validate(value, rules).errorMessage}
      returnKeyType={on.onNext ? 'next' : 'send'}
      submitBehavior={on.onNext ? 'submit' : 'blurAndSubmit'}
      onRef={on.onRef}
      onChangeText={(text) => on.onChange({ [name]: text })}
      onSubmitEditing={on.onNext ?? on.onSend}
    />
  );
}
