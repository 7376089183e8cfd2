import { Platform, StyleSheet, type TextStyle } from 'react-native';
import { fontFace } from '../text/font-face';
import { namesTable } from '../theme/names-table';
import type { Theme } from '../theme/theme';

export const InputVariants = namesTable('outlined', 'standard');
export type InputVariants = keyof typeof InputVariants;

/** Every look but the default one stands on a dark background and is drawn in white. */
function tint({ colors }: Theme, inputStyle: string) {
  return (color: string) => (inputStyle === 'default' ? color : colors.commonColors.white);
}

/** What both variants share. */
export function inputStyles(theme: Theme, inputStyle = 'default') {
  const { neutralColors, semanticColors } = theme.colors;
  const onDark = tint(theme, inputStyle);
  return StyleSheet.create({
    requiredDot: { color: onDark(semanticColors.error) },
    borderError: { borderColor: semanticColors.error },
    borderDisabled: { borderColor: neutralColors[500] },
    inputInside: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10, padding: 5 },
    icon: {
      ...theme.sizes.icon.Little,
      alignItems: 'center',
      justifyContent: 'center',
      zIndex: 1,
    },
    input: {
      width: '100%',
      minHeight: theme.sizes.icon.Little.height,
      padding: 0,
      borderWidth: 0,
      fontSize: 14,
      color: onDark(neutralColors[600]),
    },
    // iPhones write several lines from the field's top: spare height would all lie below them.
    pickedLines: { minHeight: 0 },
    placeholder: { color: onDark(neutralColors[500]) },
    inputDisabled: { color: neutralColors[500] },
    rightIconError: {
      alignSelf: 'stretch',
      alignItems: 'center',
      justifyContent: 'center',
      padding: 8,
      backgroundColor: semanticColors.error,
    },
    errorText: { fontSize: 14, fontWeight: '400', color: onDark(semanticColors.error) },
    helperText: { fontSize: 14, fontWeight: '400', color: onDark(neutralColors[600]) },
  });
}

export function standardStyles(theme: Theme, inputStyle: string) {
  const onDark = tint(theme, inputStyle);
  return StyleSheet.create({
    label: {
      ...fontFace(theme, 700),
      alignSelf: 'flex-start',
      left: 4,
      maxWidth: '90%',
      zIndex: 1,
      color: onDark(theme.colors.neutralColors[600]),
    },
    input: fontFace(theme, 700),
    inputContainer: {
      flexDirection: 'row',
      marginVertical: 5,
      borderBottomWidth: 1,
      borderBottomColor: onDark(theme.colors.neutralColors[500]),
    },
    errorText: { textAlign: 'left' },
  });
}

export function outlinedStyles(theme: Theme, inputStyle: string) {
  return StyleSheet.create({
    label: {
      ...fontFace(theme, 400),
      fontWeight: Platform.OS === 'android' ? 'normal' : 700,
      fontSize: 14,
      color: tint(theme, inputStyle)(theme.colors.primaryColors.main),
    },
    input: fontFace(theme, 400),
    inputContainer: {
      flexDirection: 'row',
      marginVertical: 5,
      borderWidth: 1,
      borderRadius: 5,
      borderColor: '#B4B4B4',
      backgroundColor: theme.colors.backgroundColors.paper,
    },
    errorText: { textAlign: 'left' },
  });
}

const noFrame = { outlineStyle: 'none' } as unknown as TextStyle;

/** A browser draws a frame around the focused text, inside ours. */
export function useWebStyles() {
  return Platform.OS === 'web' ? noFrame : undefined;
}

const LABEL_LINE = 19;

/**
 * Where the standard label lies: over the empty text line, or just above the box. Larger letters
 * push the text line further down.
 */
export function labelPositions(theme: Theme, inputStyle: string, scale: number) {
  const { neutralColors, primaryColors } = theme.colors;
  const onDark = tint(theme, inputStyle);
  return {
    down: {
      offset: 28 + LABEL_LINE * (scale - 1),
      text: { fontSize: 16, lineHeight: LABEL_LINE, color: onDark(neutralColors[600]) },
    },
    up: {
      offset: 8,
      text: { fontSize: 14, lineHeight: LABEL_LINE, color: onDark(primaryColors.supplementary) },
    },
  };
}
