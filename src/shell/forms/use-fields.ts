import { type RefObject, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { type ValidationRules, Validator } from '@/core/validator';

/** What is wrong with a value, beside the form's others; nothing when it is right. */
type FieldCheck = (value: string, form: Record<string, string>) => string | null;
type FieldChecks<Name extends string> = Partial<Record<Name, FieldCheck>>;

/** Some messages hold their words together, which under a field would break them in the middle. */
export const byRules =
  (rules: ValidationRules) =>
  (value: string): string | null =>
    Validator.validate(value, rules).errorMessage?.replaceAll('\u00A0', ' ') ?? null;

/**
 * The texts of a form. Each is checked as it changes, and once more before the form is sent, then by
 * `finalChecks` where they differ.
 */
export function useFields<Name extends string>(
  initial: Record<Name, string>,
  checks: FieldChecks<Name>,
  finalChecks = checks,
) {
  const [values, setValues] = useState(initial);
  const [errors, setErrors] = useState<Partial<Record<Name, string | null>>>({});
  const inputs = useRef<Partial<Record<Name, RefObject<TextInput | null>>>>({});
  const focus = (name: Name) => inputs.current[name]?.current?.focus();

  function change(name: Name, value: string) {
    setValues((held) => ({ ...held, [name]: value }));
    setErrors((held) => ({ ...held, [name]: checks[name]?.(value, values) }));
  }

  /** Empties fields without a word about it. */
  function clear(...names: Name[]) {
    const all = <Value>(value: Value) => Object.fromEntries(names.map((name) => [name, value]));
    setValues((held) => ({ ...held, ...all('') }));
    setErrors((held) => ({ ...held, ...all(undefined) }));
  }

  /** Leads the member to the first of these fields that is wrong. */
  function areRight(names: readonly Name[]): boolean {
    const found = names.map((name) => [name, finalChecks[name]?.(values[name], values)] as const);
    setErrors((held) => ({ ...held, ...Object.fromEntries(found) }));
    const wrong = found.find(([, error]) => error);
    if (wrong) focus(wrong[0]);
    return !wrong;
  }

  /** What a `PickedField` shows. */
  const picked = (name: Name) => ({ value: values[name], errorText: errors[name] });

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
  return { values, errors, hasErrors, change, clear, areRight, picked, typed };
}
