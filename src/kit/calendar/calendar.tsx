import { useState } from 'react';
import { View } from 'react-native';
import { CalendarContext } from './calendar-context';
import { CalendarTable } from './calendar-table';
import { convertToEpoch, months, toCell } from './dates';
import { SliderCalendar } from './slider-calendar';

/** All times are epoch milliseconds; days are the phone's local days. */
export type CalendarProps = {
  /** Only the first one counts. */
  initialDate?: number;
  minDate?: number;
  maxDate?: number;
  withHeaderComponentInYears?: boolean;
  onSelectDate?: (midnight: number) => void;
};

export function Calendar({
  initialDate,
  minDate,
  maxDate,
  withHeaderComponentInYears = true,
  onSelectDate,
}: CalendarProps) {
  const [selectDate, setSelectDate] = useState(() => toCell(new Date(initialDate || Date.now())));
  const [selectMonthYear, setSelectMonthYear] = useState({
    year: selectDate.year,
    month: selectDate.month,
  });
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
