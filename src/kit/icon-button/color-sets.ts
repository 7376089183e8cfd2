/*
 * Turns the theme's palette into the background, ring and glyph colours of an icon button in its
 * normal, pressed and disabled states. A colour name picks one row of five colours, and the
 * outlined flag decides whether they paint a background or a ring. The round shape is kept apart,
 * so it stays the same whichever colours are used.
 */
import type { ViewStyle } from 'react-native';
import { namesTable } from '../theme/names-table';
import type { Theme } from '../theme/theme';

export const BgColors = namesTable(
  'primary',
  'secondary',
  'main',
  'neutral',
  'suplementary',
  'white',
  'dark',
  'gradient',
  'transparent',
);
export type BgColors = keyof typeof BgColors;

type Look = ViewStyle & { fill?: string };

/**
 * The pressed state has no fill because IconButton takes the glyph colour from icon or disabled
 * alone.
 */
export type IconButtonColorSet = { icon: Look; pressed: ViewStyle; disabled: Look };

export const roundStyle = { padding: 8, borderRadius: 100 };

export function iconButtonStyles({ colors }: Theme, name: BgColors, outlined: boolean) {
  const { neutralColors: grey, tonalitys } = colors;
  const { main: blue, supplementary: green } = tonalitys;
  const clear = 'transparent';

  // The columns follow the order of the names on the left. A name without a row would give
  // undefined, and the destructuring would throw.
  const [color, iconColor, pressed, disabled, disabledIcon] = {
    primary: [blue[600], grey[200], blue[800], grey[600], grey[300]],
    secondary: [green[300], grey[200], green[900], grey[600], grey[300]],
    main: [blue[400], grey[200], blue[800], grey[300], grey[600]],
    neutral: [grey[100], blue[600], grey[400], grey[300], grey[600]],
    suplementary: [green[500], grey[200], green[600], grey[300], grey[600]],
    white: [grey[200], blue[600], grey[300], grey[200], grey[500]],
    dark: [green[900], grey[200], green[900], grey[200], grey[500]],
    gradient: [blue[500], grey[200], blue[500], grey[200], grey[500]],
    transparent: [clear, grey[200], clear, clear, grey[600]],
  }[name];

  const painted = (paint: string) =>
    outlined ? { borderWidth: 2, borderColor: paint } : { backgroundColor: paint };
  // An outlined glyph takes the ring's colour: primary gives blue[600] for both, where contained
  // gives a blue[600] ground and a grey[200] glyph. For transparent that would hide the glyph, so
  // it keeps grey[200].
  const outlinedIcon = color === clear ? iconColor : color;
  return {
    icon: { ...painted(color), fill: outlined ? outlinedIcon : iconColor },
    pressed: painted(pressed),
    disabled: { ...painted(disabled), fill: disabledIcon },
  };
}
