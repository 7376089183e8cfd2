import { StyleSheet } from 'react-native';
import type { Theme } from '../theme/theme';

const CARD_COLOR = '#f1f1f1';

export function modalStyles({ colors, opacities }: Theme) {
  return StyleSheet.create({
    container: {
      flex: 1,
      justifyContent: 'center',
      padding: 24,
      backgroundColor: colors.neutralColors[600] + opacities[60].hex,
    },
    containerFullscreen: { padding: 0 },
    modalContainer: {
      maxHeight: '100%',
      padding: 20,
      borderRadius: 10,
      overflow: 'hidden',
      backgroundColor: CARD_COLOR,
    },
    modalContainerFullScreen: { flex: 1, padding: 0, borderRadius: 0 },
    modalHeaderContainer: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
    },
    modalHeaderContainerFullScreen: { paddingHorizontal: 24, paddingVertical: 20 },
    modalHeaderSubtitleContainer: {
      paddingHorizontal: 24,
      paddingVertical: 16,
      backgroundColor: colors.primaryColors.supplementary,
    },
    textAlignCenter: { textAlign: 'center' },
    modalHeaderTitle: { color: colors.primaryColors.main },
    modalHeaderTitleFullScreen: { color: colors.neutralColors[600] },
    modalContent: { flexShrink: 1, marginVertical: 25 },
    modalContentFullScreen: { flex: 1 },
    modalContentContainer: {},
    modalContentContainerFullScreen: { paddingHorizontal: 24 },
    modalActionsContainer: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'space-evenly',
      gap: 8,
      overflow: 'hidden',
    },
    flex1: { flex: 1 },
    icon: { alignItems: 'center' },
  });
}

/** What a half-screen modal draws in place of the entries of the same name. */
export function stylesV2(theme: Theme) {
  return StyleSheet.create({
    container: {
      flex: 1,
      justifyContent: 'flex-end',
      backgroundColor: modalStyles(theme).container.backgroundColor,
    },
    modalContainer: {
      maxHeight: '50%',
      padding: 20,
      borderTopLeftRadius: 20,
      borderTopRightRadius: 20,
      overflow: 'hidden',
      backgroundColor: CARD_COLOR,
    },
  });
}
