import { Platform, type TextStyle } from 'react-native';
import { type Theme, typographyWeights } from '../theme/theme';

type FontFace = Pick<TextStyle, 'fontFamily' | 'fontWeight'>;

/** Phones know a file by its face's name, a browser one family with its weights. */
export function fontFace(
  { typography: { fontFamily } }: Theme,
  weight: 'normal' | 'bold' | 400 | 700,
): FontFace {
  if (Platform.OS === 'web') return { fontFamily: fontFamily.web, fontWeight: weight };
  return {
    fontFamily: `${fontFamily.app}-${typographyWeights[weight]}`,
    // Android would embolden the bold face a second time.
    fontWeight: Platform.OS === 'android' ? 'normal' : weight,
  };
}
