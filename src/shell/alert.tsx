import { type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useTheme } from '@/kit/context/quorvane-context';
import { Control } from '@/kit/control/control';
import { ComingUp, DoublePressShield } from '@/kit/control/double-press-shield';
import { Icon } from '@/kit/icon/icon';
import { Live } from '@/kit/live/live';
import { Text } from '@/kit/text/text';
import { colors } from '@/kit/theme/theme';
import { TouchArea } from '@/kit/touch-area/touch-area';
import { Backdrop } from '@/kit/window/backdrop';
import { Dialog } from '@/kit/window/dialog';
import { alertLayer, useAlertStore } from './alert-store';
import { useBottomSheetStore } from './bottom-sheet-store';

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

interface AlertPlaceProps {
  layer: NonNullable<ReturnType<typeof alertLayer>>;
  /** The sheet or notice that the member sees here, unless an alert covers it. */
  notice?: ReactNode;
  children?: ReactNode;
}

/**
 * Holds what an alert covers and makes unreachable. Only the uppermost place draws the alert. Whatever
 * comes up here, or comes back, takes no press that was meant for something else.
 */
export function AlertPlace({ layer, notice, children }: AlertPlaceProps) {
  const isOnTop = useBottomSheetStore((state) => alertLayer(state) === layer);
  const { show, request } = useAlertStore();
  const isShown = show && isOnTop;
  const seen = isShown ? request : notice;
  return (
    <>
      <View
        // Without this, phones add the view only when it hides something, and move all content into it.
        collapsable={false}
        style={styles.covered}
        aria-hidden={isShown}
        // Hides it from a browser's keyboard, too.
        {...{ inert: isShown }}
      >
        {children}
      </View>
      {isShown && <Alert />}
      {Boolean(seen) && (
        <ComingUp value={seen}>
          <DoublePressShield />
        </ComingUp>
      )}
    </>
  );
}

/** Stays until the member presses anywhere; the press does not reach what lies below. */
function Alert() {
  const { title, message, type, closeAlert } = useAlertStore();
  const { semanticColors, commonColors } = useTheme().colors;
  const barHeight = useContext(SafeAreaInsetsContext)?.top ?? 0;
  const look = LOOKS[type];
  const own = {
    marginTop: Math.max(PLACE, barHeight),
    backgroundColor: look.background,
    borderColor: look.border,
    shadowColor: look.shadow,
  };
  const says = `${title}. ${message}`;
  return (
    <Backdrop onPress={closeAlert}>
      <Dialog aria-label={says} onClose={closeAlert} style={[styles.card, own]}>
        <Icon
          type="solid"
          name={look.icon}
          width={30}
          height={30}
          fill={type === 'error' ? semanticColors.error : semanticColors.success}
        />
        {/* The dialog reads the first alert. One that takes its place is announced here. */}
        <Live changesOnly says={says} accessible style={styles.texts}>
          <Text variant="h3" bold wholeWords style={{ color: look.title }}>
            {title}
          </Text>
          <Text>{message}</Text>
        </Live>
        <View style={styles.divider} />
        <Control
          aria-label="Cerrar"
          onPress={closeAlert}
          style={[styles.close, { borderColor: commonColors.black }]}
        >
          <TouchArea />
          <Icon type="regular" name="Close" width={10} height={10} fill={commonColors.black} />
        </Control>
      </Dialog>
    </Backdrop>
  );
}

const styles = StyleSheet.create({
  covered: { flex: 1 },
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
