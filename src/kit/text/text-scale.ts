import {
  PixelRatio,
  Platform,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
} from 'react-native';

/** How many times larger than normal the member reads texts. */
export function useTextScale() {
  return useWindowDimensions().fontScale;
}

/**
 * Phones enlarge texts by themselves. Where letters have a limit, Android needs one for the lines, too.
 */
export function enlargeText(style: StyleProp<TextStyle>, scale: number): StyleProp<TextStyle> {
  const whole = PixelRatio.getFontScale();
  if (Platform.OS !== 'android' || scale >= whole) return style;
  const { lineHeight } = StyleSheet.flatten(style);
  return [style, lineHeight !== undefined && { lineHeight: (lineHeight * scale) / whole }];
}
