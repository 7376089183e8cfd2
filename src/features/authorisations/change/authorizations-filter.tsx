import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/kit/button/button';
import { Icon } from '@/kit/icon/icon';
import { ModalActions } from '@/kit/modal/modal-actions';
import { Text } from '@/kit/text/text';
import { Input } from '@/kit/text-input/text-input';
import { useBottomSheetStore } from '@/shell/bottom-sheet-store';
import { DayFields, FilterCalendar } from '@/shell/forms/day-fields';
import type { DayRange } from '@/shell/forms/day-range';
import { byRules, useFields } from '@/shell/forms/use-fields';
import { SheetTitle } from '@/shell/sheet-title';
import { authorizationRangeErrors } from '../day-range';
import { type ChangeFilter, NO_FILTER } from './change-filter';

const CHECKS = { number: byRules({ numbers: true, maxlength: 9 }) };

/** Both are missing where a notice shows the filter: there is no list to be filtered. */
interface AuthorizationsFilterProps {
  /** The filter in force. */
  filter?: ChangeFilter;
  onApply?: (filter: ChangeFilter) => void;
}

/** Filters by a number or, without one, by days. The calendar opens in the filter's place. */
export function AuthorizationsFilter({ filter = NO_FILTER, onApply }: AuthorizationsFilterProps) {
  const { values, areRight, typed } = useFields({ number: filter.number }, CHECKS);
  const [range, setRange] = useState<DayRange>(filter);
  const [errors, setErrors] = useState<Partial<DayRange>>({});
  const [choosing, choose] = useState<keyof DayRange>();

  function close(next: ChangeFilter) {
    useBottomSheetStore.getState().closeBottomSheet();
    onApply?.(next);
  }

  function apply() {
    if (!areRight()) return;
    if (values.number) return close({ ...NO_FILTER, ...values });
    const found = authorizationRangeErrors(range);
    if (found) setErrors(found);
    else close({ ...range, number: '' });
  }

  if (choosing) {
    return (
      <FilterCalendar
        day={choosing}
        range={range}
        onSelect={(day) => {
          setRange({ ...range, [choosing]: day });
          setErrors({});
        }}
        onClose={() => choose(undefined)}
      />
    );
  }
  return (
    <View style={styles.sheet}>
      <SheetTitle title="Filtrar autorizaciones" />
      <Text>Puedes filtrar los resultados por un rango de fecha.</Text>
      <Input
        {...typed('number')}
        label="Número de autorización"
        inputMode="numeric"
        endIcon={<Icon type="regular" name="Search" width={16} height={16} />}
      />
      <DayFields range={range} errors={errors} onPress={choose} />
      <ModalActions>
        <Button text="Cancelar" variant="outlined" onPress={() => close(NO_FILTER)} />
        <Button text="Aplicar" onPress={apply} />
      </ModalActions>
    </View>
  );
}

const styles = StyleSheet.create({ sheet: { gap: 20 } });
