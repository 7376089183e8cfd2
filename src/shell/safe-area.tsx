import {
  Platform,
  StatusBar,
  type StyleProp,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface SafeAreaViewAllProps extends ViewProps {
  whitoutPaddingBottom?: boolean;
  allowModalOverlay?: boolean;
}

/** Older Android versions keep the application out of the system bars by themselves. */
const EDGE_TO_EDGE_LEVEL = 35;

export function SafeAreaViewAll(props: SafeAreaViewAllProps) {
  const { whitoutPaddingBottom = false, allowModalOverlay = true, style, ...rest } = props;
  const { top, left, right, bottom } = useSafeAreaInsets();
  const paddingBottom = whitoutPaddingBottom ? 0 : bottom;
  const own: StyleProp<ViewStyle> =
    Platform.OS === 'android'
      ? Number(Platform.Version) >= EDGE_TO_EDGE_LEVEL && {
          paddingTop: StatusBar.currentHeight,
          paddingBottom,
        }
      : [
          { flex: 1, paddingTop: top, paddingLeft: left, paddingRight: right, paddingBottom },
          allowModalOverlay && { zIndex: 1, position: 'relative' },
        ];
  return <View {...rest} style={[own, style]} />;
}
