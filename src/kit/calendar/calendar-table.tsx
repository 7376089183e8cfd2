import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '../context/quorvane-context';
import { Control } from '../control/control';
import { Text } from '../text/text';
import { CalendarContext } from './calendar-context';
import {
  type CalendarCell,
  convertToEpoch,
  days,
  getCalendarDays,
  isWithin,
  months,
  shortDays,
} from './dates';

export function CalendarTable() {
  const { primaryColors } = useTheme().colors;
  const { selectMonthYear } = useContext(CalendarContext);
  return (
    <View>
      <View aria-hidden style={styles.week}>
        {shortDays.map((letter, column) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two days share a letter.
          <View key={column} style={styles.column}>
            <Text bold style={{ color: primaryColors.supplementary }}>
              {letter}
            </Text>
          </View>
        ))}
      </View>
      {getCalendarDays(selectMonthYear.month, selectMonthYear.year).map((week) => (
        <View key={`${week[0].month}-${week[0].day}`} style={styles.week}>
          {week.map((cell) => (
            <Day key={cell.day} {...cell} />
          ))}
        </View>
      ))}
    </View>
  );
}

function Day(cell: CalendarCell) {
  const { commonColors, neutralColors, secondaryColors } = useTheme().colors;
  const { selectMonthYear, selectDate, changeSelectedDate, minDate, maxDate } =
    useContext(CalendarContext);
  const { day, month, year } = cell;
  const midnight = convertToEpoch(day, month, year);
  const inMonth = month === selectMonthYear.month && year === selectMonthYear.year;
  const selected =
    day === selectDate?.day && month === selectDate.month && year === selectDate.year;
  const disabled = !inMonth || !isWithin(midnight, { minDate, maxDate });
  const filled = selected && !disabled;
  return (
    <Control
      aria-label={`${days[new Date(midnight).getDay()]} ${day} de ${months[month]} de ${year}`}
      aria-selected={selected}
      aria-hidden={!inMonth}
      disabled={disabled}
      onPress={() => changeSelectedDate(cell)}
      style={styles.column}
    >
      <View
        style={[
          styles.circle,
          { backgroundColor: filled ? secondaryColors.main : neutralColors[100] },
        ]}
      >
        <Text
          bold={filled}
          style={[
            filled && { color: commonColors.white },
            disabled && { color: neutralColors[500] },
          ]}
        >
          {day}
        </Text>
      </View>
    </Control>
  );
}

const styles = StyleSheet.create({
  week: { flexDirection: 'row' },
  // A day takes presses in its whole column and row.
  column: { flex: 1, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  circle: {
    minWidth: 34,
    minHeight: 34,
    borderRadius: 50,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
