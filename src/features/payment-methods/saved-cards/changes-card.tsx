/*
 * Offers the given cards, and a row for a new one, as radios and reports the choice to the caller.
 * One string of state holds either the id of a card or the marker for a new one, and is turned
 * back into a record only on confirming. No card is saved or changed here; that is left to
 * `onConfirm`.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { PayCardsImages } from '@/core/pictures';
import { Button } from '@/kit/button/button';
import { Image } from '@/kit/image/image';
import { ModalActions } from '@/kit/modal/modal-actions';
import { Radio } from '@/kit/radio/radio';
import { RadioGroup } from '@/kit/radio/radio-group';
import { Text } from '@/kit/text/text';
import { roles } from '@/kit/theme/theme';
import type { MetodoPagoRecord } from '@/services/payment-methods';
import { press } from '@/shell/screen/press';
import { useCloseSheet } from '@/shell/sheet-closing';
import { SheetTitle } from '@/shell/sheet-title';

/**
 * Shares the state and the radio group with the card ids, so it must differ from each of them. As
 * it matches no card, `find` yields undefined for it.
 */
const NEW_CARD = 'ADD_NEW_CARD';

interface ChangesCardProps {
  /**
   * Shown as given: a card that must not be chosen has to be left out by the caller. With an empty
   * list the row for a new card remains.
   */
  cards: readonly MetodoPagoRecord[];
  /** `card` is missing when the member wants to save a new one. */
  onConfirm: (card?: MetodoPagoRecord) => Promise<void>;
}

/** Lets the member choose the card that takes over what another one pays. */
export function ChangesCard({ cards, onConfirm }: ChangesCardProps) {
  // Undefined until a row is pressed, which keeps the confirming button disabled. So a missing
  // card in `onConfirm` means a new one, not that nothing was chosen.
  const [chosen, choose] = useState<string>();
  const { height } = useWindowDimensions();
  const close = useCloseSheet();
  const { MSG_TITLE_MODAL_CONFIRM_CHANGE_CARD, MSG_MODAL_CONFIRM_CHANGE_CARD } =
    GlobalData.StringConstants;

  // Asks the sheet to close before the work starts, so progress and failures have to be shown
  // elsewhere. With cards "55" and "57" and "57" chosen, the caller gets the record of "57".
  function confirm() {
    close();
    return onConfirm(cards.find(({ idMetodoPago }) => idMetodoPago === chosen));
  }

  return (
    <View style={styles.sheet}>
      <SheetTitle title={MSG_TITLE_MODAL_CONFIRM_CHANGE_CARD} />
      <Text>{MSG_MODAL_CONFIRM_CHANGE_CARD}</Text>
      <ScrollView
        nestedScrollEnabled
        style={{ maxHeight: height / 2 }}
        contentContainerStyle={styles.rows}
      >
        <RadioGroup value={chosen}>
          {cards.map(({ idMetodoPago, nombreFranquicia, numMetodo }) => (
            <View key={idMetodoPago} style={styles.row}>
              <Radio
                aria-label={`${nombreFranquicia} terminada en ${numMetodo}`}
                label={`**** **** **** ${numMetodo || '****'}`}
                value={idMetodoPago}
                style={styles.card}
                onPress={() => choose(idMetodoPago)}
              />
              <Image src={PayCardsImages(nombreFranquicia)} alt="" style={styles.brand} />
            </View>
          ))}
          <View style={styles.row}>
            <Radio
              label="Agregar nueva tarjeta"
              value={NEW_CARD}
              style={styles.card}
              onPress={() => choose(NEW_CARD)}
            />
          </View>
        </RadioGroup>
      </ScrollView>
      <ModalActions>
        <Button text="Cancelar" variant="outlined" onPress={close} />
        <Button
          text={GlobalData.StringConstants.MSG_BTN_CHANGES_CARD}
          caseType="Capitalize"
          disabled={!chosen}
          onPress={press(confirm)}
        />
      </ModalActions>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 16 },
  rows: { gap: 8 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: roles.panel,
  },
  card: { flex: 1, minHeight: 44 },
  brand: { width: 40, height: 26, resizeMode: 'contain' },
});
