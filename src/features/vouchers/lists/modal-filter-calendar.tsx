import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { readDate } from '@/core/dates';
import { GlobalData } from '@/core/global-data';
import { Button } from '@/kit/button/button';
import { ModalActions } from '@/kit/modal/modal-actions';
import { Text } from '@/kit/text/text';
import { useBottomSheetStore } from '@/shell/bottom-sheet-store';
import { DayFields, FilterCalendar } from '@/shell/forms/day-fields';
import { type DayRange, rangeErrors } from '@/shell/forms/day-range';
import { SheetTitle } from '@/shell/sheet-title';

export const NO_RANGE: DayRange = { initialDate: '', finalyDate: '' };

/** Counting both ends. */
const MOST_DAYS = 30;

export function filterErrors(range: DayRange): Partial<DayRange> | undefined {
  const texts = GlobalData.StringConstants;
  const required = texts.MSG_AUTORIZACIONES_CAMPO_REQUERIDO;
  const found = rangeErrors(range, {
    missing: { initialDate: required, finalyDate: required },
    reversed: { initialDate: texts.MSG_PERIODO_INITIAL, finalyDate: texts.MSG_PERIODO_FINALY },
  });
  if (found) return found;
  const days = readDate(range.finalyDate)?.diff(readDate(range.initialDate), 'day') ?? 0;
  return days < MOST_DAYS ? undefined : { finalyDate: texts.MSG_MAX_30_DAYS };
}

/** Narrows the list to the vouchers bought on certain days. The calendar opens in the filter's place. */
export function ModalFilterCalendar({ onApply }: { onApply: (range: DayRange) => void }) {
  const [range, setRange] = useState(NO_RANGE);
  const [errors, setErrors] = useState<Partial<DayRange>>({});
  const [choosing, choose] = useState<keyof DayRange>();
  const close = useBottomSheetStore.getState().closeBottomSheet;

  function apply() {
    const found = filterErrors(range);
    if (found) return setErrors(found);
    close();
    onApply(range);
  }

  if (choosing) {
    return (
      <FilterCalendar
        day={choosing}
        range={range}
        bounds={{ maxDate: Date.now() }}
        onSelect={(day) => {
          setRange({ ...range, [choosing]: day });
          setErrors({ ...errors, [choosing]: undefined });
        }}
        onClose={() => choose(undefined)}
      />
    );
  }
  return (
    <View style={styles.sheet}>
      <SheetTitle title="Filtrar vales consumidos" />
      <Text align="center">Puedes filtrar los resultados por un rango de fecha.</Text>
      <DayFields range={range} errors={errors} required onPress={choose} />
      <ModalActions>
        <Button text="Cancelar" variant="outlined" onPress={close} />
        <Button text="Aplicar" onPress={apply} />
      </ModalActions>
    </View>
  );
}

const styles = StyleSheet.create({ sheet: { gap: 20 } });
