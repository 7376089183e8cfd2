import { type StyleProp, type TextStyle, useWindowDimensions } from 'react-native';

/** How many times larger than normal the member reads texts. */
export function useTextScale() {
  return useWindowDimensions().fontScale;
}

/** Phones enlarge texts by themselves. */
export function enlargeText(style: StyleProp<TextStyle>, _scale: number) {
  return style;
}
