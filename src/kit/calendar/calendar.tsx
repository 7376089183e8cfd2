import { useState } from 'react';
import { View } from 'react-native';
import { CalendarContext } from './calendar-context';
import { CalendarTable } from './calendar-table';
import { type CalendarCell, convertToEpoch, type DayBounds, months, toCell } from './dates';
import { SliderCalendar } from './slider-calendar';

/** All times are epoch milliseconds; days are the phone's local days. */
export type CalendarProps = DayBounds & {
  /** The day marked at first: without it today, with null none. Later changes are ignored. */
  initialDate?: number | null;
  withHeaderComponentInYears?: boolean;
  onSelectDate?: (midnight: number) => void;
};

const firstDay = (initialDate?: number | null) => toCell(new Date(initialDate || Date.now()));

export function Calendar({
  initialDate,
  minDate,
  maxDate,
  withHeaderComponentInYears = true,
  onSelectDate,
}: CalendarProps) {
  const [selectMonthYear, setSelectMonthYear] = useState<Pick<CalendarCell, 'year' | 'month'>>(() =>
    firstDay(initialDate),
  );
  const [selectDate, setSelectDate] = useState(() =>
    initialDate === null ? undefined : firstDay(initialDate),
  );
  const [openButtonSelectMonth, setOpenButtonSelectMonth] = useState(false);
  const [openButtonSelectYear, setOpenButtonSelectYear] = useState(false);
  return (
    <CalendarContext
      value={{
        initialDate,
        minDate,
        maxDate,
        withHeaderComponentInYears,
        selectMonthYear,
        changeSelectMonthYear: ({ year, month }) =>
          setSelectMonthYear({
            year: year || selectMonthYear.year,
            month: month ?? selectMonthYear.month,
          }),
        months,
        openButtonSelectMonth,
        setOpenButtonSelectMonth,
        openButtonSelectYear,
        setOpenButtonSelectYear,
        selectDate,
        changeSelectedDate: (date) => {
          setSelectDate(date);
          onSelectDate?.(convertToEpoch(date.day, date.month, date.year));
        },
      }}
    >
      <View>
        <SliderCalendar />
        <CalendarTable />
      </View>
    </CalendarContext>
  );
}
