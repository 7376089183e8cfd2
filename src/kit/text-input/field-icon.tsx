import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import { type GestureResponderEvent, Pressable, type StyleProp, View } from 'react-native';
import { TouchArea } from '../touch-area/touch-area';

type FieldIconProps = {
  /** Without a name the icon is decoration: it still takes presses, but no screen reader stops there. */
  name?: string;
  onPress?: (event: GestureResponderEvent) => void;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** An icon in a field; without a handler a press on it is a press on the field. */
export function FieldIcon({ name, onPress, style, children }: FieldIconProps) {
  if (!onPress) return <View style={style}>{children}</View>;
  const spoken = name
    ? ({ role: 'button', 'aria-label': name } as const)
    : ({ accessible: false, tabIndex: -1 } as const);
  return (
    <Pressable {...spoken} onPress={onPress} style={style}>
      <TouchArea />
      {children}
    </Pressable>
  );
}
