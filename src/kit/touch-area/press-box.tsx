import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Control } from '../control/control';
import type { ControlProps } from '../control/control-props';

type PressBoxProps = Omit<ControlProps, 'style' | 'children'> & {
  style?: StyleProp<ViewStyle>;
  children?: React.ReactNode;
};

/**
 * A box that is a button only while it has something to do. A pressable area is read as one thing,
 * which would hide the controls in a box that is merely a frame.
 */
export function PressBox({ onPress, ...rest }: PressBoxProps) {
  if (!onPress) return <View {...rest} />;
  return <Control onPress={onPress} {...rest} />;
}
