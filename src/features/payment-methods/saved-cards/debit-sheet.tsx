/*
 * Gives the sheets about debits one frame: title, description, a fixed note, the caller's content
 * and two buttons. The content keeps its own state, and the frame learns only whether it may be
 * saved. Cancelling closes the sheet and calls nothing else.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { Button } from '@/kit/button/button';
import { Icon } from '@/kit/icon/icon';
import { ModalActions } from '@/kit/modal/modal-actions';
import { Text } from '@/kit/text/text';
import { FormatBoldText, formatBold } from '@/shell/rich-text';
import { press } from '@/shell/screen/press';
import { useCloseSheet } from '@/shell/sheet-closing';
import { SheetTitle } from '@/shell/sheet-title';

interface DebitSheetProps {
  title: string;
  description: string;
  /**
   * Allowed when missing, which suits a sheet that opens with a usable value, as the one for
   * instalments does.
   */
  canSave?: boolean;
  /** Runs once the sheet has gone. */
  onSave: () => Promise<void>;
  children: ReactNode;
}

/** How plans are debited to a card, in the bottom sheet. */
export function DebitSheet({
  title,
  description,
  canSave = true,
  onSave,
  children,
}: DebitSheetProps) {
  const { MSG_INFO_PAYMENT_TYPE, MSG_INFO_PAYMENT_TYPE_2 } = GlobalData.StringConstants;
  const close = useCloseSheet();

  // Closing comes first, as `onSave` counts on the sheet being out of the way. The promise is
  // returned so that `press` gets hold of the whole work; without the `return` it could neither
  // wait for it nor notice a failure.
  function save() {
    close();
    return onSave();
  }

  return (
    <View style={styles.sheet}>
      <SheetTitle title={title} />
      <FormatBoldText text={description} />
      <View style={styles.note}>
        <Icon type="regular" name="Circleinfo" width={20} height={20} />
        <View style={styles.grow}>
          <Text bold>{MSG_INFO_PAYMENT_TYPE}</Text>
          {formatBold(MSG_INFO_PAYMENT_TYPE_2, 0)}
        </View>
      </View>
      {children}
      <ModalActions>
        <Button text="Cancelar" variant="outlined" onPress={close} />
        <Button text="Guardar" disabled={!canSave} onPress={press(save)} />
      </ModalActions>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 16 },
  note: { flexDirection: 'row', gap: 12, padding: 12, borderRadius: 8, backgroundColor: '#E6F1FA' },
  grow: { flex: 1 },
});
