import { Platform, StyleSheet, View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface SafeAreaViewAllProps extends ViewProps {
  whitoutPaddingBottom?: boolean;
  allowModalOverlay?: boolean;
}

/** Keeps what it holds out of the system's bars and the screen's corners. */
export function SafeAreaViewAll(props: SafeAreaViewAllProps) {
  const { whitoutPaddingBottom = false, allowModalOverlay = true, style, ...rest } = props;
  const { top, left, right, bottom } = useSafeAreaInsets();
  const insets = {
    paddingTop: top,
    paddingLeft: left,
    paddingRight: right,
    paddingBottom: whitoutPaddingBottom ? 0 : bottom,
  };
  const onIphones = Platform.OS === 'ios' && [styles.whole, allowModalOverlay && styles.raised];
  return <View {...rest} style={[insets, onIphones, style]} />;
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  raised: { zIndex: 1, position: 'relative' },
});
