import type { TextStyle, ViewStyle } from 'react-native';
import { namesTable } from '../theme/names-table';
import type { Theme } from '../theme/theme';

export const BottomNavigationVariant = namesTable('BottomNavigation', 'BottomNavigationV2');
export type BottomNavigationVariant = keyof typeof BottomNavigationVariant;

type NavigationStyles = {
  bar: ViewStyle;
  action: ViewStyle;
  label: TextStyle;
  selectedLabel: TextStyle;
  icon: string;
  selectedIcon: string;
};

const BLUE = '#002F87';
const WHITE = '#FFFFFF';

export function navigationStyles(
  { colors }: Theme,
  variant: BottomNavigationVariant,
  windowWidth: number,
): NavigationStyles {
  if (variant === 'BottomNavigation') {
    return {
      bar: {
        justifyContent: 'space-around',
        backgroundColor: colors.neutralColors[400],
        padding: 8,
      },
      action: {},
      label: { marginTop: 4 },
      selectedLabel: { color: BLUE },
      icon: BLUE,
      selectedIcon: BLUE,
    };
  }
  return {
    bar: {
      justifyContent: 'space-between',
      backgroundColor: '#CDDEE5',
      borderRadius: 40,
      elevation: 12,
      bottom: 10,
      margin: 5,
      marginBottom: -4,
      paddingHorizontal: 6,
      paddingVertical: 9,
    },
    action: { gap: windowWidth < 450 ? 2 : 4 },
    label: { textAlign: 'left', fontWeight: '400', color: colors.primaryColors.main },
    selectedLabel: { color: WHITE },
    icon: BLUE,
    selectedIcon: WHITE,
  };
}
