import { namesTable } from './names-table';

const primaryColors = { main: '#002F87', supplementary: '#008767' };
const secondaryColors = { main: '#0071CE', supplementary: '#4E9D2D' };

/** What colours are for. Whoever draws something asks for its role; the scales below only have names. */
export const roles = {
  /** What can be pressed, and what is chosen. */
  action: '#0071A3',
  /** Words and drawings on a colour. */
  onColour: '#FFFFFF',
  /** Cards and sheets, and the panel that they lie on. */
  paper: '#FFFFFF',
  panel: '#F1F1F1',
  /** Between the parts of a card. */
  line: '#C4C4C4',
  /** Behind the titles of screens, from above to below. */
  frame: ['#0071A3', '#002E58'],
  /** Dims what lies behind a sheet or menu, and what a tour doesn't point at. */
  veil: '#00000080',
  thinVeil: '#00000040',
} as const;

/** The scales have gaps and are not ordered by lightness. */
export const colors = {
  primaryColors,
  secondaryColors,
  tonalitys: {
    main: {
      100: '#00B4E3',
      200: secondaryColors.main,
      400: roles.action,
      500: '#00527B',
      600: primaryColors.main,
      800: '#002E58',
      900: '#0069A7',
    },
    supplementary: {
      100: '#49C3B1',
      200: '#00B18A',
      300: primaryColors.supplementary,
      400: '#8CC63F',
      500: secondaryColors.supplementary,
      600: '#2E7300',
      700: '#245B03',
      900: '#00615C',
    },
  },
  neutralColors: {
    100: '#E4E4E4',
    200: '#FAFAFA',
    300: '#DBDBDB',
    400: '#B4B4B4',
    500: '#757575',
    600: '#212121',
  },
  semanticColors: {
    error: '#B50303',
    success: '#407F06',
    warning: '#E7A304',
    notification: '#006AF5',
  },
  backgroundColors: { paper: '#fff', default: roles.panel },
  commonColors: { black: '#000', white: '#fff' },
  otherColors: { statusBar: '#0071A3', backgroundInfo: '#CBEAFE' },
};

/** `hex` follows a six-digit colour directly; a three-digit one takes no opacity. */
export const opacities = {
  0: { rgba: 0, hex: '00' },
  5: { rgba: 0.05, hex: '0D' },
  10: { rgba: 0.1, hex: '1A' },
  20: { rgba: 0.2, hex: '33' },
  25: { rgba: 0.25, hex: '40' },
  30: { rgba: 0.3, hex: '4D' },
  40: { rgba: 0.4, hex: '66' },
  50: { rgba: 0.5, hex: '80' },
  60: { rgba: 0.6, hex: '99' },
  70: { rgba: 0.7, hex: 'B3' },
  75: { rgba: 0.75, hex: 'BF' },
  80: { rgba: 0.8, hex: 'CC' },
  90: { rgba: 0.9, hex: 'E6' },
  95: { rgba: 0.95, hex: 'F2' },
  100: { rgba: 1, hex: 'FF' },
};

function textVariant(
  [sizeMovil, lineHeightMovil]: [number, number],
  [sizeTablet, lineHeightTablet]: [number, number],
  normal: { web: string; app: string } = { web: 'regular', app: 'normal' },
) {
  return {
    fontWeight: { bold: 'bold', normal },
    lineHeight: { lineHeightMovil, lineHeightTablet },
    fontSize: { sizeMovil, sizeTablet },
  };
}

const typography = {
  fontFamily: { web: 'Figtree', app: 'Figtree' },
  h1: textVariant([26, 31], [35, 42]),
  h2: textVariant([24, 29], [32, 38]),
  h3: textVariant([20, 24], [28, 33]),
  h4: textVariant([16, 19], [18, 21]),
  subtitle: textVariant([14, 16], [16, 19]),
  body: textVariant([14, 16], [16, 19]),
  button: {
    ...textVariant([16, 16], [16, 16], { web: 'bold', app: 'bold' }),
    letterSpacing: 0.48,
  },
};

const faceSuffixes = {
  100: 'Thin',
  300: 'Light',
  400: 'Regular',
  600: 'SemiBold',
  700: 'Bold',
  800: 'ExtraBld',
  900: 'Black',
};

/** What follows "Figtree-" in a face's name. */
export const typographyWeights = {
  ...faceSuffixes,
  normal: faceSuffixes[400],
  undefined: faceSuffixes[400],
  bold: faceSuffixes[700],
};

const spacing = {
  paddignButton: {
    Little: { paddingVertical: 8, paddingHorizontal: 16 },
    Medium: { paddingVertical: 14, paddingHorizontal: 30 },
    Big: { paddingVertical: 14, paddingHorizontal: 30 },
  },
  paddinglabel: { paddingVertical: 15, paddingHorizontal: 34 },
  borderButton: { borderRadius: 15 },
};

export const IconSizes = namesTable('ExtraSmall', 'Little', 'Medium', 'Big');
export type IconSizes = keyof typeof IconSizes;

const sizes = {
  icon: {
    ExtraSmall: { height: 16, width: 16 },
    Little: { height: 24, width: 24 },
    Medium: { height: 30, width: 30 },
    Big: { height: 48, width: 48 },
  },
  button: { borderRadius: 32, gap: 8 },
};

export const theme = { colors, opacities, typography, spacing, sizes };
export type Theme = typeof theme;
