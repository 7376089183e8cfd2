import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { epochTo_DD_MM_YYYY2, readDate } from '@/core/dates';
import { useTextScale } from '@/kit/text/text-scale';
import { PickedField } from '@/shell/forms/picked-field';
import type { useFields } from '@/shell/forms/use-fields';
import { useDaySheet } from '@/shell/pickers/day-sheet';
import type { ChangeField } from './change-form-data';
import { useHourSheet } from './hour-sheet';

/** In a narrower field the label would take two lines. */
const NARROWEST_FIELD = 230;

interface AppointmentFieldsProps {
  fields: ReturnType<typeof useFields<ChangeField>>;
  asks: (name: ChangeField) => boolean;
}

/** The day and the hour of an appointment that the member has made already. */
export function AppointmentFields({ fields, asks }: AppointmentFieldsProps) {
  const openDaySheet = useDaySheet();
  const openHourSheet = useHourSheet();
  const { values, change, picked } = fields;
  const fieldStyle = [styles.field, { flexBasis: NARROWEST_FIELD * useTextScale() }];

  const chooseDate = () =>
    openDaySheet({
      title: 'Fecha',
      text: 'Elije la fecha en la que programó la cita',
      initialDate: readDate(values.date)?.valueOf(),
      minDate: dayjs().startOf('day').valueOf(),
      onAccept: (midnight) => change('date', epochTo_DD_MM_YYYY2(midnight)),
    });

  const chooseHour = () =>
    openHourSheet({ value: values.hour, onAccept: (hour) => change('hour', hour) });

  if (!asks('date')) return null;
  return (
    <View style={styles.row}>
      <View style={fieldStyle}>
        <PickedField
          {...picked('date')}
          required
          label="Fecha en la que programó la cita"
          placeholder="Ingresa la fecha"
          icon="CalendarDay"
          onPress={chooseDate}
        />
      </View>
      {asks('hour') && (
        <View style={fieldStyle}>
          <PickedField
            {...picked('hour')}
            required
            label="Hora"
            placeholder="00:00"
            icon="Clock"
            onPress={chooseHour}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 20 },
  field: { flexGrow: 1, flexShrink: 1 },
});
