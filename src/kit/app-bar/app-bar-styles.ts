import type { TextStyle, ViewStyle } from 'react-native';
import { namesTable } from '../theme/names-table';
import type { Theme } from '../theme/theme';

export const AppBarVariant = namesTable('AppBarSelector', 'AppBarSelectorV2');
export type AppBarVariant = keyof typeof AppBarVariant;

export type AppBarStyles = { text: TextStyle; subTitle?: TextStyle } & Partial<
  Record<
    | 'container'
    | 'containerText'
    | 'containerChildren'
    | 'containerSelector'
    | 'icon'
    | 'inMiddle'
    | 'chevronDown',
    ViewStyle
  >
>;

/** The look of the green band, with the logo beside the title. */
function styles({ colors }: Theme): AppBarStyles {
  return {
    container: { backgroundColor: colors.primaryColors.supplementary },
    containerText: { marginHorizontal: 10 },
    containerChildren: { marginBottom: 10 },
    containerSelector: { flexDirection: 'row' },
    icon: { flex: 1 },
    inMiddle: { flex: 5 },
    chevronDown: { flex: 1, alignItems: 'center', alignSelf: 'center' },
    text: { color: '#FFFFFF' },
  };
}

/** The look of the dark pill. */
function stylesV2(): AppBarStyles {
  return {
    containerSelector: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      alignItems: 'center',
      backgroundColor: '#005a82',
      // Round ends around two lines. A larger radius would cut letters off when text is enlarged.
      borderRadius: 25,
      paddingLeft: 15,
    },
    inMiddle: { flex: 1, justifyContent: 'center' },
    chevronDown: { alignItems: 'center', justifyContent: 'center', marginRight: 10 },
    text: { paddingTop: 6, color: '#fff' },
    subTitle: { paddingBottom: 6, color: '#fff' },
  };
}

export const appBarStyles: Record<AppBarVariant, (theme: Theme) => AppBarStyles> = {
  AppBarSelector: styles,
  AppBarSelectorV2: stylesV2,
};
