import { useContext } from 'react';
import { ScrollView } from 'react-native';
import { CalendarContext } from './calendar-context';
import { DropDown, Option } from './drop-down';

export function ButtonSelectMonth() {
  const {
    months,
    selectMonthYear,
    changeSelectMonthYear,
    openButtonSelectMonth,
    setOpenButtonSelectMonth,
  } = useContext(CalendarContext);
  return (
    <DropDown
      name="Mes"
      text={months[selectMonthYear.month]}
      open={openButtonSelectMonth}
      setOpen={setOpenButtonSelectMonth}
    >
      <ScrollView>
        {months.map((name, month) => (
          <Option
            key={name}
            text={name}
            selected={month === selectMonthYear.month}
            onPress={() => {
              changeSelectMonthYear({ month });
              setOpenButtonSelectMonth(false);
            }}
          />
        ))}
      </ScrollView>
    </DropDown>
  );
}
