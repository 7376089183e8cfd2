/*
 * Shows a time picker in a bottom sheet and gives the chosen hour to whoever opened it. The choice
 * stays inside the sheet until "Guardar" is pressed; "Cancelar" closes the sheet and drops it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/kit/button/button';
import { ModalActions } from '@/kit/modal/modal-actions';
import { TimePicker } from '@/kit/time-picker/time-picker';
import { useBottomSheetStore } from '@/shell/bottom-sheet-store';
import { useScreenSheets } from '@/shell/screen/use-screen-sheets';
import { SheetTitle } from '@/shell/sheet-title';

interface HourSheetProps {
  /** "09:30 PM", or empty. */
  value: string;
  /**
   * Gets the hour in capitals, in the form that value takes, so it can be passed in again.
   */
  onAccept: (hour: string) => void;
}

function HourSheet({ value, onAccept }: HourSheetProps) {
  // Starts from the given value, so accepting before the picker reports a change returns that
  // value, even an empty one.
  const [chosen, choose] = useState(value);
  const close = useBottomSheetStore.getState().closeBottomSheet;
  // "09:30 PM" becomes "09", "30" and "pm"; an empty value leaves all three undefined.
  const [hour, minute, timeGroup] = value ? value.toLowerCase().split(/[: ]/) : [];

  function accept() {
    // Closed before the hour is handed over, so this can't close a sheet that onAccept might open.
    close();
    onAccept(chosen);
  }

  return (
    <View style={styles.sheet}>
      <SheetTitle title="Selecciona la hora" />
      <TimePicker
        hour={hour}
        minute={minute}
        timeGroup={timeGroup}
        onChange={({ stringHour }) => choose(stringHour.toUpperCase())}
      />
      <ModalActions>
        <Button text="Cancelar" variant="outlined" onPress={close} />
        <Button text="Guardar" onPress={accept} />
      </ModalActions>
    </View>
  );
}

/** Lets the member choose a time of day. Only its buttons close it. */
export function useHourSheet() {
  const { openSheet } = useScreenSheets();
  return (hour: HourSheetProps) => openSheet(<HourSheet {...hour} />, false);
}

const styles = StyleSheet.create({ sheet: { gap: 16 } });
