import { StyleSheet, View } from 'react-native';
import { epochTo_DD_MM_YYYY2, readDate } from '@/core/dates';
import { Button } from '@/kit/button/button';
import { Calendar, type CalendarProps } from '@/kit/calendar/calendar';
import { addOrSubtractDays } from '@/kit/calendar/dates';
import { ModalActions } from '@/kit/modal/modal-actions';
import { useTextScale } from '@/kit/text/text-scale';
import type { DayRange } from './day-range';
import { PickedField } from './picked-field';

const FIELDS = [
  ['initialDate', 'Fecha desde', 'Desde'],
  ['finalyDate', 'Fecha hasta', 'Hasta'],
] as const;

const NARROWEST_FIELD = 120;
const EARLIEST_DAYS_AGO = 366;

interface DayFieldsProps {
  range: DayRange;
  errors: Partial<DayRange>;
  onPress: (day: keyof DayRange) => void;
}

/** The two days of a filter; a press on one is answered with the calendar. */
export function DayFields({ range, errors, onPress }: DayFieldsProps) {
  const field = [styles.field, { flexBasis: NARROWEST_FIELD * useTextScale() }];
  return (
    <View style={styles.fields}>
      {FIELDS.map(([day, label, placeholder]) => (
        <View key={day} style={field}>
          <PickedField
            label={label}
            placeholder={placeholder}
            value={range[day]}
            errorText={errors[day]}
            icon="Calendar"
            onPress={() => onPress(day)}
          />
        </View>
      ))}
    </View>
  );
}

interface FilterCalendarProps {
  value: string;
  /** The days to choose from; without it those of the last year and all to come. */
  bounds?: Pick<CalendarProps, 'minDate' | 'maxDate'>;
  onSelect: (day: string) => void;
  onClose: () => void;
}

/** Takes the place of the filter that it is for. A touched day counts at once. */
export function FilterCalendar({
  value,
  bounds = { minDate: addOrSubtractDays(Date.now(), EARLIEST_DAYS_AGO, '-') },
  onSelect,
  onClose,
}: FilterCalendarProps) {
  return (
    <View style={styles.calendar}>
      <Calendar
        {...bounds}
        initialDate={readDate(value)?.valueOf()}
        onSelectDate={(midnight) => onSelect(epochTo_DD_MM_YYYY2(midnight))}
      />
      <ModalActions>
        <Button text="cancelar" variant="outlined" onPress={onClose} />
        <Button text="aceptar" onPress={onClose} />
      </ModalActions>
    </View>
  );
}

const styles = StyleSheet.create({
  calendar: { gap: 16 },
  fields: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  field: { flexGrow: 1, flexShrink: 1 },
});
