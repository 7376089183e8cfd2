import { type RefObject, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { straightApostrophes } from '@/core/names';
import { readText } from '@/core/read';
import { type ValidationRules, Validator } from '@/core/validator';

/** Tells what is wrong with a value, if anything. `form` has all values. */
interface FieldCheck {
  (value: string, form: Record<string, string>): string | null;
  isPhone?: boolean;
  isName?: boolean;
}
type FieldChecks<Name extends string> = Partial<Record<Name, FieldCheck>>;

/** Some messages have non-breaking spaces: under a field, words would break in the middle. */
export const byRules =
  (rules: ValidationRules) =>
  (value: string): string | null =>
    Validator.validate(value, rules).errorMessage?.replaceAll('\u00A0', ' ') ?? null;

/** For a telephone number: the field gets the keyboard for it, and takes it however it is written. */
export const byPhoneRules = (rules: ValidationRules) =>
  Object.assign(byRules(rules), { isPhone: true });

/** For the name of a person or an institution, which is sent with straight apostrophes. */
export const ofName = (check: FieldCheck): FieldCheck => Object.assign(check, { isName: true });

/** The phone itself offers "+573105551234"; a copied number may hold signs that nobody sees. */
export const phoneNumber = (text: string) =>
  text.replace(/[\s.()[\]\p{Pd}\p{Cf}]/gu, '').replace(/^\+57/, '');

/**
 * The texts of a form. A field shows what was typed; its value, which is checked and sent, is without
 * the blanks around it. Each is checked as it changes, and once more before the form is sent, then by
 * `finalChecks` where they differ.
 */
export function useFields<Name extends string>(
  initial: Record<Name, string>,
  checks: FieldChecks<Name>,
  finalChecks = checks,
) {
  const [texts, setTexts] = useState(initial);
  const [errors, setErrors] = useState<Partial<Record<Name, string | null>>>({});
  const inputs = useRef<Partial<Record<Name, RefObject<TextInput | null>>>>({});
  const focus = (name: Name) => inputs.current[name]?.current?.focus();

  function read(name: Name, text: string): string {
    const { isPhone, isName } = checks[name] ?? {};
    if (isPhone) return phoneNumber(text);
    return isName ? straightApostrophes(readText(text)) : readText(text);
  }
  const names = Object.keys(texts) as Name[];
  const values = Object.fromEntries(names.map((name) => [name, read(name, texts[name])])) as Record<
    Name,
    string
  >;

  function change(name: Name, text: string) {
    setTexts((held) => ({ ...held, [name]: text }));
    setErrors((held) => ({ ...held, [name]: checks[name]?.(read(name, text), values) }));
  }

  /** Empties fields without a word about it. */
  function clear(...names: Name[]) {
    const all = <Value>(value: Value) => Object.fromEntries(names.map((name) => [name, value]));
    setTexts((held) => ({ ...held, ...all('') }));
    setErrors((held) => ({ ...held, ...all(undefined) }));
  }

  /** Leads the member to the first of these fields that is wrong. Without names all are looked at. */
  function areRight(names: readonly Name[] = Object.keys(finalChecks) as Name[]): boolean {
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
      value: texts[name],
      errorText: errors[name],
      inputMode: checks[name]?.isPhone ? 'tel' : undefined,
      returnKeyType: next ? 'next' : 'done',
      submitBehavior: next ? 'submit' : 'blurAndSubmit',
      onChangeText: (text: string) => change(name, text),
      onSubmitEditing: () => next && focus(next),
      onRef: (holder: RefObject<TextInput | null>) => {
        inputs.current[name] = holder;
      },
    }) as const;

  const hasErrors = (names: readonly Name[]) => names.some((name) => errors[name]);
  return { values, errors, hasErrors, change, clear, areRight, picked, typed };
}
