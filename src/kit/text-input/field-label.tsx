import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, type GestureResponderEvent, Platform } from 'react-native';
import { useTheme } from '../context/quorvane-context';
import { Text } from '../text/text';
import { enlargeText, useTextScale } from '../text/text-scale';
import {
  type InputVariants,
  inputStyles,
  labelPositions,
  outlinedStyles,
  standardStyles,
} from './input-styles';

type FieldLabelProps = {
  variant: InputVariants;
  inputStyle: string;
  /** A standard label rises to make room for what stands in the field. */
  isUp: boolean;
  required: boolean;
  onPress: (event: GestureResponderEvent) => void;
  children: ReactNode;
};

export function FieldLabel({
  variant,
  inputStyle,
  isUp,
  required,
  onPress,
  children,
}: FieldLabelProps) {
  const theme = useTheme();
  const scale = useTextScale();
  const { offset, text } = labelPositions(theme, inputStyle, scale)[isUp ? 'up' : 'down'];
  const [translateY] = useState(() => new Animated.Value(offset));

  useEffect(() => {
    Animated.timing(translateY, {
      toValue: offset,
      duration: 200,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: Platform.OS !== 'web',
    }).start();
  }, [translateY, offset]);

  const look =
    variant === 'outlined'
      ? enlargeText(outlinedStyles(theme, inputStyle).label, scale)
      : [
          enlargeText([standardStyles(theme, inputStyle).label, text], scale),
          { transform: [{ translateY }] },
        ];
  return (
    // The field itself says its name to a screen reader.
    <Animated.Text accessible={false} importantForAccessibility="no" onPress={onPress} style={look}>
      {children}
      {required && <Text style={inputStyles(theme, inputStyle).requiredDot}>*</Text>}
    </Animated.Text>
  );
}
