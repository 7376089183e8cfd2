import { useState } from 'react';
import { Validator } from '@/core/validator';
import { SHIPPING_RULES, type ShippingData } from './shipping';

type Field = keyof ShippingData;

const FIELDS = Object.keys(SHIPPING_RULES) as Field[];

/** The form for where cards are sent: what stands in it, what is wrong with it, and its lists. */
export function useDataCarnet(received: ShippingData) {
  const [values, setValues] = useState(received);
  const [checked, setChecked] = useState<readonly Field[]>([]);

  const errorOf = (name: Field) => Validator.validate(values[name], SHIPPING_RULES[name]);
  const check = (names: readonly Field[]) => setChecked((held) => [...held, ...names]);

  /** What the member has changed is checked at once, the rest when he saves. */
  function change(changed: Partial<ShippingData>) {
    setValues((held) => ({ ...held, ...changed }));
    check(Object.keys(changed) as Field[]);
  }

  return {
    values,
    change,
    check,
    field: (name: Field) => ({
      variant: 'outlined' as const,
      required: true,
      value: values[name],
      errorText: checked.includes(name) ? errorOf(name).errorMessage : undefined,
    }),
    /** Whether everything is right; what isn't says so from now on. */
    isRight() {
      check(FIELDS);
      return !FIELDS.some((name) => errorOf(name).error);
    },
  };
}
