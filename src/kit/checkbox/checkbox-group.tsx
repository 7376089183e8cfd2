import { createContext, type ReactNode, useEffect } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useFollowedState } from '../state/followed-state';

type CheckedValues = string[] | undefined;

/** The checked values of the group around a checkbox, and how to replace them. */
export const CheckBoxContext = createContext<[CheckedValues, (values: CheckedValues) => void]>([
  undefined,
  () => undefined,
]);

type CheckboxGroupProps = {
  /** A new list, even an equal one, replaces what the member checked. */
  value?: string[];
  onChange?: (values: CheckedValues) => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export function CheckboxGroup({ value, onChange, style, children }: CheckboxGroupProps) {
  const [checked, setChecked] = useFollowedState(value);

  // Compares the entries, since callers build a new list and callback at every drawing.
  useEffect(() => {
    onChange?.(checked);
  }, [JSON.stringify(checked)]);

  return (
    <CheckBoxContext value={[checked, setChecked]}>
      <View style={style}>{children}</View>
    </CheckBoxContext>
  );
}
