import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBottomSheetStore } from '@/core/bottom-sheet-store';
import { epochTo_DD_MM_YYYY2, readDate } from '@/core/dates';
import { Button } from '@/kit/button/button';
import { Calendar } from '@/kit/calendar/calendar';
import { Icon } from '@/kit/icon/icon';
import { ModalActions } from '@/kit/modal/modal-actions';
import { Input } from '@/kit/text-input/text-input';
import { SheetTitle } from '@/shell/sheet-title';

interface BirthDate {
  /** "DD/MM/YYYY" */
  value: string;
  onChange: (day: string) => void;
}

function BirthDateSheet({ value, onChange }: BirthDate) {
  const [day, setDay] = useState(value);
  const close = useBottomSheetStore.getState().closeBottomSheet;

  function accept() {
    onChange(day);
    close();
  }

  return (
    <View style={styles.sheet}>
      <SheetTitle title="Selecciona la fecha de nacimiento" />
      <Calendar
        initialDate={readDate(value)?.valueOf()}
        maxDate={Date.now()}
        onSelectDate={(midnight) => setDay(epochTo_DD_MM_YYYY2(midnight))}
      />
      <ModalActions>
        <Button text="cancelar" variant="outlined" onPress={close} />
        <Button text="aceptar" onPress={accept} />
      </ModalActions>
    </View>
  );
}

export function BirthDateField({ isReadOnly, ...date }: BirthDate & { isReadOnly: boolean }) {
  const open = () => useBottomSheetStore.getState().openBottomSheet(<BirthDateSheet {...date} />);
  return (
    <Input
      variant="outlined"
      required
      editable={false}
      label="Fecha de nacimiento"
      value={date.value}
      endIcon={<Icon type="regular" name="Calendar" width={16} height={16} />}
      onPressContainer={isReadOnly ? undefined : open}
    />
  );
}

const styles = StyleSheet.create({ sheet: { gap: 16 } });
