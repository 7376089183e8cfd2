import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface BackdropProps {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: React.ReactNode;
}

/**
 * What lies around a sheet, a menu or a notice: a press there sends it away. Keyboards and screen
 * readers have a button for that, and would stop at an area without a name.
 */
export function Backdrop({ onPress, style, children }: BackdropProps) {
  const press = () => onPress?.();
  const feels =
    Platform.OS === 'web'
      ? { onClick: press }
      : { onStartShouldSetResponder: () => true, onResponderRelease: press };
  return (
    <View testID="backdrop" {...feels} style={[StyleSheet.absoluteFill, style]}>
      {children}
    </View>
  );
}
