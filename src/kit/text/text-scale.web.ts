import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

const BROWSER_DEFAULT = 16;

const browserScale =
  Number.parseFloat(getComputedStyle(document.documentElement).fontSize) / BROWSER_DEFAULT;

/** How many times larger than normal the member reads texts, by the browser's own setting. */
export function useTextScale() {
  return browserScale;
}

/** Sizes are drawn in pixels, which a browser's text setting leaves alone. */
export function enlargeText(style: StyleProp<TextStyle>, scale: number): StyleProp<TextStyle> {
  if (scale === 1) return style;
  const { fontSize, lineHeight } = StyleSheet.flatten(style);
  return [
    style,
    fontSize !== undefined && { fontSize: fontSize * scale },
    lineHeight !== undefined && { lineHeight: lineHeight * scale },
  ];
}
