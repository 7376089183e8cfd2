/*
 * Lets the member choose a time on three wheels. The wheels don't keep the choice: each passes its
 * value to `select`, which stores the whole time and reports it. Properties that change later
 * overwrite what was chosen.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '../context/quorvane-context';
import { Text } from '../text/text';
import { hours, minutes, timeGroups } from './time-values';
import { BAND_COLOR, Wheel } from './wheel';

type Selection = { hour: string; minute: string; timeGroup: string };

export type TimePickerProps = Partial<Selection> & {
  onChange?: (report: Selection & { stringHour: string }) => void;
};

export function TimePicker({
  hour = '01',
  minute = '00',
  timeGroup = 'am',
  onChange,
}: TimePickerProps) {
  const { primaryColors } = useTheme().colors;
  const [selection, setSelection] = useState<Selection>({ hour, minute, timeGroup });

  // Reports from `next`, because `selection` still holds the old time until the next render.
  const select = (next: Selection) => {
    setSelection(next);
    onChange?.({ ...next, stringHour: `${next.hour}:${next.minute} ${next.timeGroup}` });
  };

  // Reports the starting time on mount, before anything is chosen. A caller that feeds a report
  // back as properties gets one more report but no endless loop, since equal strings don't run the
  // effect again.
  useEffect(() => select({ hour, minute, timeGroup }), [hour, minute, timeGroup]);

  return (
    <View style={styles.row}>
      <Wheel
        name="Hora"
        values={hours}
        selected={selection.hour}
        onSelect={(value) => select({ ...selection, hour: value })}
      />
      <Text variant="h3" style={[styles.colon, { color: primaryColors.main }]}>
        :
      </Text>
      <Wheel
        name="Minutos"
        values={minutes}
        selected={selection.minute}
        onSelect={(value) => select({ ...selection, minute: value })}
      />
      <Wheel
        name="Jornada"
        values={timeGroups}
        selected={selection.timeGroup}
        onSelect={(value) => select({ ...selection, timeGroup: value })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  colon: { minHeight: 26, backgroundColor: BAND_COLOR },
});
