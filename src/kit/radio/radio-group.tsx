import { createContext, type ReactNode, useEffect } from 'react';
import { useFollowedState } from '../state/followed-state';

/** The selected value of the group around a radio, and how to select another one. */
export const RadioContext = createContext<[unknown, (value: unknown) => void]>([
  undefined,
  () => undefined,
]);

type RadioGroupProps<Value> = {
  value?: Value;
  onChange?: (value: Value | undefined) => void;
  children?: ReactNode;
};

export function RadioGroup<Value extends string | number | boolean | null>({
  value,
  onChange,
  children,
}: RadioGroupProps<Value>) {
  const [selected, setSelected] = useFollowedState(value);

  useEffect(() => {
    onChange?.(selected);
  }, [selected]);

  return (
    <RadioContext value={[selected, setSelected as (value: unknown) => void]}>
      {children}
    </RadioContext>
  );
}
