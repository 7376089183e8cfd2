import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '../icon-button/icon-button';
import { ButtonSelectMonth } from './button-select-month';
import { ButtonSelectYear } from './button-select-year';
import { CalendarContext } from './calendar-context';
import { toCell } from './dates';

/** Moves through the months, past the bounds too. */
export function SliderCalendar() {
  const { selectMonthYear, changeSelectMonthYear } = useContext(CalendarContext);
  const moveBy = (count: number) => () =>
    changeSelectMonthYear(toCell(new Date(selectMonthYear.year, selectMonthYear.month + count)));
  const arrow = { type: 'regular', size: 'ExtraSmall', bgColor: 'neutral' } as const;
  return (
    <View style={styles.row}>
      <IconButton {...arrow} name="Chevronleft" aria-label="Mes anterior" onPress={moveBy(-1)} />
      <View style={styles.lists}>
        <ButtonSelectMonth />
        <ButtonSelectYear />
      </View>
      <IconButton {...arrow} name="Chevronright" aria-label="Mes siguiente" onPress={moveBy(1)} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
  // Large letters put the year below the month.
  lists: {
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: 5,
  },
});
