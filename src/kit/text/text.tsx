/*
 * Draws a text in the theme's typography for the current window class, with optional change of
 * case, bold letters and underline. The styles pass through enlargeText with the member's text
 * scale. Where words must stay whole, the first layout reports the room, and the next drawing caps
 * the scale by it.
 */
import { type Ref, useContext } from 'react';
import { Text as PlatformText, type TextProps as PlatformTextProps } from 'react-native';
import { QuorvaneContext } from '../context/quorvane-context';
import { namesTable } from '../theme/names-table';
import type { Theme } from '../theme/theme';
import { type CaseTypes, getCaseType } from './case-types';
import { type DevicesResolutions, useDeviceResolution } from './devices';
import { fontFace } from './font-face';
import { enlargeText, useTextScale } from './text-scale';
import { useWholeWords } from './whole-words';

export const VariantText = namesTable('h1', 'h2', 'h3', 'h4', 'subtitle', 'body', 'button');
export type VariantText = keyof typeof VariantText;

export const TextAligns = namesTable('left', 'center', 'right');
export type TextAligns = keyof typeof TextAligns;

export type TextProps = PlatformTextProps & {
  ref?: Ref<PlatformText>;
  variant?: VariantText;
  align?: TextAligns;
  caseType?: CaseTypes;
  bold?: boolean;
  decorationLine?: boolean;
  /** Large letters shrink before a word is broken; in headings they always do. */
  wholeWords?: boolean;
};

/** A browser's keys press links of its own, but not texts. */
function pressByKey(event: { key: string; currentTarget: { click: () => void } }): void {
  // The click takes the usual way to `onPress`, so keys and pointer share one handler.
  if (event.key === 'Enter') event.currentTarget.click();
}

/**
 * `rest` is spread after the defaults, so a caller's role or onLayout replaces the one set here.
 * The caller's `style` stands last in its list and wins over the variant.
 */
export function Text({
  variant = 'body',
  align = 'left',
  caseType,
  bold = false,
  decorationLine = false,
  wholeWords,
  children,
  style,
  ...rest
}: TextProps) {
  const { theme } = useContext(QuorvaneContext);
  const { device } = useDeviceResolution();
  const scale = useTextScale();
  const styles = Styles({ variant, bold, align }, theme, device);
  const text = getCaseType(children, caseType);
  // At normal size there is nothing to shrink. Above it `wholeWords` decides, and the heading role
  // counts only if that is left out, so an explicit `false` holds in headings too.
  const keepsWords = scale > 1 && (wholeWords ?? rest.role === 'heading');
  // Called at every render, as hooks must be, even if the result goes unused. With 150 points of
  // room and a widest word of 5 at font size 20, `largest` is 150 / (5 * 20) = 1.5.
  const words = useWholeWords(typeof text === 'string' ? text : '', styles.text.fontSize);
  return (
    <PlatformText
      // Within a text, screen readers find links only.
      role={rest.onPress ? 'link' : undefined}
      {...(rest.onPress && { onKeyDown: pressByKey })}
      {...(keepsWords && { onLayout: words.onLayout, maxFontSizeMultiplier: words.largest })}
      {...rest}
      style={enlargeText(
        [styles.text, styles.align, decorationLine && styles.decorationLine, style],
        keepsWords ? Math.min(scale, words.largest) : scale,
      )}
    >
      {text}
    </PlatformText>
  );
}

type Look = { variant: VariantText; bold: boolean; align: TextAligns };

/**
 * Sizes are found by composed keys: 'Tablet' reads `sizeTablet` and `lineHeightTablet`, so the
 * class names must match the keys of the typography table.
 */
function Styles({ variant, bold, align }: Look, theme: Theme, device: DevicesResolutions) {
  const metrics = theme.typography[variant];
  // The variant's own weight counts too, so `bold={false}` doesn't make a button's letters
  // lighter.
  const isBold = bold || metrics.fontWeight.normal.app === 'bold';
  return {
    text: {
      ...fontFace(theme, isBold ? 'bold' : 'normal'),
      color: theme.colors.neutralColors[600],
      fontSize: metrics.fontSize[`size${device}`],
      lineHeight: metrics.lineHeight[`lineHeight${device}`],
    },
    align: { textAlign: align },
    decorationLine: { textDecorationLine: 'underline' },
  } as const;
}
