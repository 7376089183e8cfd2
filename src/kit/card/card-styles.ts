import type { TextStyle, ViewStyle } from 'react-native';
import type { Theme } from '../theme/theme';

const row = {
  flexDirection: 'row',
  justifyContent: 'space-between',
  alignItems: 'center',
} as const;

export function cardStyles({ colors, opacities }: Theme) {
  return {
    container: {
      minHeight: 20,
      backgroundColor: '#fff',
      borderWidth: 1,
      borderStyle: 'solid',
      borderColor: colors.primaryColors.main + opacities[30].hex,
      borderRadius: 10,
      overflow: 'hidden',
      shadowColor: '#000',
      shadowOffset: { width: 0, height: 6 },
      shadowOpacity: 0.37,
      shadowRadius: 7.49,
      elevation: 12,
    },
    cardContent: { padding: 15 },
    row,
    center: { justifyContent: 'center', alignItems: 'center' },
    tagContainer: { marginBottom: 8 },
    flex1: { flex: 1 },
  } as const;
}

export function headerStyles(
  { colors }: Theme,
  overrides?: { container?: ViewStyle; title?: TextStyle },
) {
  return {
    container: {
      ...row,
      padding: 14,
      backgroundColor: colors.primaryColors.supplementary,
      ...overrides?.container,
    },
    title: { color: '#fff', ...overrides?.title },
  };
}
