import { StyleSheet, View } from 'react-native';
import { create } from 'zustand';
import { GlobalData } from '@/core/global-data';
import { getValueFromAsyncStorage, setValueFromAsyncStorage } from '@/core/stored-values';
import { Button } from '@/kit/button/button';
import { useTheme } from '@/kit/context/quorvane-context';
import { Image } from '@/kit/image/image';
import { useBottomSheetStore } from '../bottom-sheet-store';
import { FormatBoldText } from '../rich-text';

interface ViewMessagePay {
  /** The notice's own sheet is open or about to open. */
  visibleMessageInfoPay: boolean;
  /** Tells the member once where the payment methods now are. */
  openMessageInfoPay: () => Promise<void>;
  closeMessageInfoPay: () => Promise<void>;
}

const sheet = <NewMethodPay />;

const acknowledgedKey = async () =>
  `showNewMethodPay-${await getValueFromAsyncStorage('user_id')}` as const;

export const useVerifyViewMessagePay = create<ViewMessagePay>()((set, get) => ({
  visibleMessageInfoPay: false,
  openMessageInfoPay: async () => {
    const isAcknowledged = await getValueFromAsyncStorage(await acknowledgedKey());
    if (await getValueFromAsyncStorage('isDeletingAccount')) return;
    if (GlobalData.StringConstants.IS_ENABLED_MODAL_METHODS_PAYMENTS !== 'true') return;
    if (isAcknowledged) hideMessageInfoPay();
    else if (!get().visibleMessageInfoPay) {
      set({ visibleMessageInfoPay: true });
      useBottomSheetStore.getState().openBottomSheet(sheet, false);
    }
  },
  closeMessageInfoPay: async () => {
    try {
      await setValueFromAsyncStorage(await acknowledgedKey(), true);
    } finally {
      hideMessageInfoPay();
    }
  },
}));

/** Closes this notice, and no other sheet. */
export function hideMessageInfoPay(): void {
  useVerifyViewMessagePay.setState({ visibleMessageInfoPay: false });
  const { content, closeBottomSheet } = useBottomSheetStore.getState();
  if (content === sheet) closeBottomSheet();
}

// Ends the notice when another sheet replaces it, or when it opens after the logout.
useBottomSheetStore.subscribe(({ content }, before) => {
  const isWanted = useVerifyViewMessagePay.getState().visibleMessageInfoPay;
  if (content === sheet ? !isWanted : before.content === sheet) hideMessageInfoPay();
});

function NewMethodPay() {
  const texts = GlobalData.StringConstants;
  const { primaryColors } = useTheme().colors;
  const close = () => useVerifyViewMessagePay.getState().closeMessageInfoPay();
  return (
    <View style={styles.notice}>
      <FormatBoldText
        text={texts.MSG_TITLE_INFO_METODOS_PAGO}
        variant="h3"
        isBold
        colorCustom={primaryColors.main}
        colorDefault={primaryColors.supplementary}
      />
      <FormatBoldText text={texts.MSG_INFO_METODOS_PAGO_1} variant="h4" />
      <FormatBoldText text={texts.MSG_INFO_METODOS_PAGO_2} variant="h4" />
      <Image
        src={texts.NEW_IMAGE_METHOD_PAY}
        width={245}
        height={248}
        resizeMode="contain"
        style={styles.picture}
      />
      <FormatBoldText text={texts.MSG_INFO_METODOS_PAGO_3} variant="h4" />
      <Button text="Entendido" onPress={close} />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { gap: 16 },
  picture: { alignSelf: 'center' },
});
