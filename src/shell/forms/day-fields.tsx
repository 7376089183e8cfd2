import { StyleSheet, View } from 'react-native';
import { epochTo_DD_MM_YYYY2, readDate } from '@/core/dates';
import { addOrSubtractDays, type DayBounds } from '@/kit/calendar/dates';
import { Icon } from '@/kit/icon/icon';
import { useTextScale } from '@/kit/text/text-scale';
import { DayChoice } from '../pickers/day-choice';
import type { DayRange } from './day-range';
import { PickedField } from './picked-field';

const LABELS: DayRange = { initialDate: 'Fecha desde', finalyDate: 'Fecha hasta' };

const FIELDS = [
  ['initialDate', 'Desde'],
  ['finalyDate', 'Hasta'],
] as const;

const NARROWEST_FIELD = 120;
const EARLIEST_DAYS_AGO = 366;

interface DayFieldsProps {
  range: DayRange;
  errors: Partial<DayRange>;
  required?: boolean;
  onPress: (day: keyof DayRange) => void;
}

/** The two days of a filter; a press on one is answered with the calendar. */
export function DayFields({ range, errors, required, onPress }: DayFieldsProps) {
  const field = [styles.field, { flexBasis: NARROWEST_FIELD * useTextScale() }];
  return (
    <View style={styles.fields}>
      {FIELDS.map(([day, placeholder]) => (
        <View key={day} style={field}>
          <PickedField
            label={LABELS[day]}
            placeholder={placeholder}
            value={range[day]}
            errorText={errors[day]}
            required={required}
            startIcon={<Icon type="regular" name="CalendarDay" width={16} height={16} />}
            icon={null}
            onPress={() => onPress(day)}
          />
        </View>
      ))}
    </View>
  );
}

interface FilterCalendarProps {
  /** Which of the two is chosen. */
  day: keyof DayRange;
  range: DayRange;
  /** The days to choose from; without it those of the last year and all to come. */
  bounds?: DayBounds;
  onSelect: (day: string) => void;
  onClose: () => void;
}

/** Takes the place of the filter that it is for. A touched day counts at once. */
export function FilterCalendar({
  day,
  range,
  bounds = { minDate: addOrSubtractDays(Date.now(), EARLIEST_DAYS_AGO, '-') },
  onSelect,
  onClose,
}: FilterCalendarProps) {
  const select = (midnight: number) => onSelect(epochTo_DD_MM_YYYY2(midnight));
  return (
    <DayChoice
      {...bounds}
      title={LABELS[day]}
      initialDate={readDate(range[day])?.valueOf()}
      onTouch={select}
      onAccept={select}
      onClose={onClose}
    />
  );
}

const styles = StyleSheet.create({
  fields: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  field: { flexGrow: 1, flexShrink: 1 },
});
