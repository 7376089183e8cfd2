import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBottomSheetStore } from '@/core/bottom-sheet-store';
import { Button } from '@/kit/button/button';
import { Calendar } from '@/kit/calendar/calendar';
import { ModalActions } from '@/kit/modal/modal-actions';
import { Text } from '@/kit/text/text';
import { SheetTitle } from '../sheet-title';

/** All times are epoch milliseconds. */
interface DaySheetProps {
  title: string;
  text?: string;
  /** The day that is marked at first. Without it nothing is accepted before the member marks one. */
  initialDate?: number;
  minDate?: number;
  maxDate?: number;
  onAccept: (midnight: number) => void;
}

function DaySheet({ title, text, initialDate, minDate, maxDate, onAccept }: DaySheetProps) {
  const [day, setDay] = useState(initialDate);
  const close = useBottomSheetStore.getState().closeBottomSheet;

  function accept() {
    close();
    if (day !== undefined) onAccept(day);
  }

  return (
    <View style={styles.sheet}>
      <SheetTitle title={title} />
      {text && <Text align="center">{text}</Text>}
      <Calendar
        initialDate={initialDate}
        minDate={minDate}
        maxDate={maxDate}
        onSelectDate={setDay}
      />
      <ModalActions>
        <Button text="cancelar" variant="outlined" onPress={close} />
        <Button text="aceptar" onPress={accept} />
      </ModalActions>
    </View>
  );
}

/** Lets the member choose a day. */
export const openDaySheet = (day: DaySheetProps) =>
  useBottomSheetStore.getState().openBottomSheet(<DaySheet {...day} />);

const styles = StyleSheet.create({ sheet: { gap: 16 } });
