import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useBottomSheetStore } from '@/core/bottom-sheet-store';
import { useTheme } from '@/kit/context/quorvane-context';
import { Control } from '@/kit/control/control';
import { Icon } from '@/kit/icon/icon';
import { Live } from '@/kit/live/live';
import { Text } from '@/kit/text/text';
import { colors } from '@/kit/theme/theme';
import { TouchArea } from '@/kit/touch-area/touch-area';
import { Backdrop } from '@/kit/window/backdrop';
import { mustWait, useAlertStore } from './alert-store';

const LOOKS = {
  error: {
    icon: 'Circleexclamation',
    background: '#FBDAC9',
    border: '#7F3D79',
    shadow: '#FF4842',
    title: colors.semanticColors.error,
  },
  success: {
    icon: 'Circlecheck',
    background: '#E9F8C9',
    border: colors.semanticColors.success,
    shadow: '#54D62C',
    title: colors.semanticColors.success,
  },
} as const;

/** From the top, unless the system's bar is higher. */
const PLACE = 45;

/** Stays until the member presses anywhere; the press does not reach what lies below. */
export function Alert() {
  const show = useAlertStore((state) => state.show);
  const waits = useBottomSheetStore(mustWait);
  const title = useAlertStore((state) => state.title);
  const message = useAlertStore((state) => state.message);
  const type = useAlertStore((state) => state.type);
  const closeAlert = useAlertStore((state) => state.closeAlert);
  const { semanticColors, commonColors } = useTheme().colors;
  const barHeight = useContext(SafeAreaInsetsContext)?.top ?? 0;
  if (!show || waits) return null;
  const look = LOOKS[type];
  const own = {
    marginTop: Math.max(PLACE, barHeight),
    backgroundColor: look.background,
    borderColor: look.border,
    shadowColor: look.shadow,
  };
  return (
    <Backdrop style={styles.cover} onPress={closeAlert}>
      <Live isUrgent says={`${title}. ${message}`} style={[styles.card, own]}>
        <Icon
          type="solid"
          name={look.icon}
          width={30}
          height={30}
          fill={type === 'error' ? semanticColors.error : semanticColors.success}
        />
        <View style={styles.texts}>
          <Text variant="h3" bold wholeWords style={{ color: look.title }}>
            {title}
          </Text>
          <Text>{message}</Text>
        </View>
        <View style={styles.divider} />
        <Control
          aria-label="Cerrar"
          onPress={closeAlert}
          style={[styles.close, { borderColor: commonColors.black }]}
        >
          <TouchArea />
          <Icon type="regular" name="Close" width={10} height={10} fill={commonColors.black} />
        </Control>
      </Live>
    </Backdrop>
  );
}

const styles = StyleSheet.create({
  cover: { zIndex: 2000, elevation: 2000 },
  card: {
    marginHorizontal: 15,
    minHeight: 100,
    padding: 12,
    borderRadius: 10,
    borderWidth: 2,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    shadowOpacity: 0.3,
    shadowRadius: 6,
    shadowOffset: { width: 0, height: 2 },
  },
  texts: { flex: 1 },
  divider: { width: 1, height: 50, backgroundColor: colors.neutralColors[400] },
  close: {
    width: 24,
    height: 24,
    borderRadius: 12,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
