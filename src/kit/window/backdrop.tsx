import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface BackdropProps {
  /** For the only way out. It names a button on iPhones, which have no other key for that. */
  closeLabel?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: React.ReactNode;
}

/**
 * What lies around a sheet, a menu or a notice: a press there sends it away. Keyboards and screen
 * readers have a button for that, and would stop at an area without a name.
 */
export function Backdrop({ closeLabel, onPress, style, children }: BackdropProps) {
  const press = () => onPress?.();
  const feels =
    Platform.OS === 'web'
      ? { onClick: press }
      : { onStartShouldSetResponder: () => true, onResponderRelease: press };
  const button = Platform.OS === 'ios' &&
    closeLabel && {
      accessible: true,
      role: 'button' as const,
      'aria-label': closeLabel,
      // Without this, an iPhone touches the middle of the area, where something else lies.
      onAccessibilityTap: press,
    };
  return (
    <View testID="backdrop" {...feels} {...button} style={[StyleSheet.absoluteFill, style]}>
      {children}
    </View>
  );
}
