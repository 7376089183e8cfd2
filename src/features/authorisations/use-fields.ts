import { type RefObject, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { type ValidationRules, Validator } from '@/core/validator';

/** What is wrong with a value; nothing when it is right. */
type FieldCheck = (value: string) => string | null;

export const byRules =
  (rules: ValidationRules): FieldCheck =>
  (value) =>
    Validator.validate(value, rules).errorMessage;

/** The texts of a form. Each is checked as it changes, and once more before the form is sent. */
export function useFields<Name extends string>(
  initial: Record<Name, string>,
  checks: Partial<Record<Name, FieldCheck>>,
) {
  const [values, setValues] = useState(initial);
  const [errors, setErrors] = useState<Partial<Record<Name, string | null>>>({});
  const inputs = useRef<Partial<Record<Name, RefObject<TextInput | null>>>>({});
  const focus = (name: Name) => inputs.current[name]?.current?.focus();
  const errorOf = (name: Name, value: string) => checks[name]?.(value);

  function change(name: Name, value: string) {
    setValues((held) => ({ ...held, [name]: value }));
    setErrors((held) => ({ ...held, [name]: errorOf(name, value) }));
  }

  /** Leads the member to the first of these fields that is wrong. */
  function areRight(names: readonly Name[]): boolean {
    const wrong = names.filter((name) => errorOf(name, values[name]));
    setErrors((held) => ({
      ...held,
      ...Object.fromEntries(wrong.map((name) => [name, errorOf(name, values[name])])),
    }));
    if (wrong.length > 0) focus(wrong[0]);
    return wrong.length === 0;
  }

  /** A field that a list fills. */
  const picked = (name: Name) =>
    ({
      variant: 'outlined',
      editable: false,
      value: values[name],
      errorText: errors[name],
    }) as const;

  /** A field to type in; the keyboard's key goes on to the next one. */
  const typed = (name: Name, next?: Name) =>
    ({
      variant: 'outlined',
      value: values[name],
      errorText: errors[name],
      returnKeyType: next ? 'next' : 'done',
      submitBehavior: next ? 'submit' : 'blurAndSubmit',
      onChangeText: (value: string) => change(name, value),
      onSubmitEditing: () => next && focus(next),
      onRef: (holder: RefObject<TextInput | null>) => {
        inputs.current[name] = holder;
      },
    }) as const;

  const hasErrors = (names: readonly Name[]) => names.some((name) => errors[name]);
  return { values, hasErrors, change, areRight, picked, typed };
}
