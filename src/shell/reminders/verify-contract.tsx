import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { create } from 'zustand';
import { GlobalData } from '@/core/global-data';
import { getValueFromAsyncStorage, setValueFromAsyncStorage } from '@/core/stored-values';
import { Button } from '@/kit/button/button';
import { useTheme } from '@/kit/context/quorvane-context';
import { Icon } from '@/kit/icon/icon';
import { Text } from '@/kit/text/text';
import { roles } from '@/kit/theme/theme';
import { Dialog } from '@/kit/window/dialog';
import { ObserverContracts } from '@/session/observer-contracts';
import { useFrameRoom, useFrameSizes } from '../frame-sizes';
import { hideMessageInfoPay, useVerifyViewMessagePay } from './new-method-pay';

const MARGIN = 24;
const TRIANGLE_HEIGHT = 24;
const SHOWN_KEY = 'alreadyShowVerifyMessageContracts';

interface VerifyContract {
  visible: boolean;
  /** The private home's reminders, one after the other: the contract, then the payment methods. */
  open: () => Promise<void>;
  /** The same once the offer of biometric access, which goes first, is settled. */
  open_term: () => Promise<void>;
  close: () => void;
}

export const useVerifyContract = create<VerifyContract>()((set, get) => ({
  visible: false,
  open: async () => {
    const { KEY_ACTIVE_BIOMETRICS } = GlobalData.StringConstants;
    if (!(await getValueFromAsyncStorage(KEY_ACTIVE_BIOMETRICS))) await get().open_term();
  },
  open_term: async () => {
    const isShown = await getValueFromAsyncStorage(SHOWN_KEY);
    // The home may load again before the member has read it.
    if (get().visible) return;
    if (isShown || ObserverContracts.contracts.length <= 1) {
      await useVerifyViewMessagePay.getState().openMessageInfoPay();
      return;
    }
    setValueFromAsyncStorage(SHOWN_KEY, true).catch(() => {});
    set({ visible: true });
  },
  close: () => {
    set({ visible: false });
    useVerifyViewMessagePay.getState().openMessageInfoPay();
  },
}));

/** For the end of a session: unread reminders would lie over the next one. */
export function hideReminders(): void {
  useVerifyContract.setState({ visible: false });
  hideMessageInfoPay();
}

/** A bubble that points at the contract's name in the header. */
export function VerifyContractModal() {
  const visible = useVerifyContract((state) => state.visible);
  const close = useVerifyContract((state) => state.close);
  const { width } = useWindowDimensions();
  const { main } = useTheme().colors.primaryColors;
  const header = useFrameSizes((sizes) => sizes.header);
  const maxHeight = useFrameRoom() - MARGIN - TRIANGLE_HEIGHT - 10;
  const texts = GlobalData.StringConstants;
  const title = texts.MSG_COMPRAR_VALES_TEXTBOLD_CONTRATO_RECORDAR;
  if (!visible) return null;
  return (
    <Dialog aria-label={title} style={[styles.place, { top: header + MARGIN }]}>
      <View
        style={[styles.triangle, { borderLeftWidth: width * 0.2, borderRightWidth: width * 0.2 }]}
      />
      <ScrollView style={[styles.bubble, { maxHeight }]} contentContainerStyle={styles.content}>
        <Icon type="regular" name="Circleexclamation" width={40} height={40} fill={main} />
        <Text variant="h3" bold role="heading" align="center">
          {title}
        </Text>
        <Text variant="h4" align="center">
          {texts.MSG_SHOW_MODAL_MESSAGE_REMEMBER_CONTRACT_BODY}
        </Text>
        <Button text="Continuar" onPress={close} />
      </ScrollView>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 15, right: 15, zIndex: 2 },
  triangle: {
    alignSelf: 'center',
    borderBottomWidth: TRIANGLE_HEIGHT,
    borderBottomColor: '#FFFFFF',
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  bubble: { borderRadius: 20, backgroundColor: roles.paper },
  content: { alignItems: 'center', gap: 16, padding: 20 },
});
