import { useContext, useEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  RefreshControl,
  ScrollView,
  StyleSheet,
} from 'react-native';
import { Control } from '../control/control';
import { Icon } from '../icon/icon';
import { TouchArea } from '../touch-area/touch-area';
import { CalendarContext } from './calendar-context';
import { getYears, getYearsCalendar } from './dates';
import { DropDown, OPTION_HEIGHT, Option } from './drop-down';

const MORE = 8;

export function ButtonSelectYear() {
  const calendar = useContext(CalendarContext);
  const { selectMonthYear, openButtonSelectYear, setOpenButtonSelectYear } = calendar;
  const [years, setYears] = useState(() => getYears(selectMonthYear.year));
  return (
    <DropDown
      name="Año"
      text={selectMonthYear.year}
      open={openButtonSelectYear}
      setOpen={setOpenButtonSelectYear}
      maxHeight={200}
    >
      {/* The list lies in a window, which gets none of the contexts around the button. */}
      <CalendarContext value={calendar}>
        <YearList years={years} setYears={setYears} />
      </CalendarContext>
    </DropDown>
  );
}

type YearListProps = { years: number[]; setYears: (years: number[]) => void };

/** Adds earlier years on request, and later ones when scrolled to its end. */
function YearList({ years, setYears }: YearListProps) {
  const {
    selectMonthYear,
    changeSelectMonthYear,
    setOpenButtonSelectYear,
    withHeaderComponentInYears,
  } = useContext(CalendarContext);
  const list = useRef<ScrollView>(null);

  useEffect(() => {
    const rowsAbove = years.indexOf(selectMonthYear.year) - 1;
    list.current?.scrollTo({ y: rowsAbove * OPTION_HEIGHT, animated: false });
  }, []);

  const addEarlier = () => {
    list.current?.scrollTo({ y: 0, animated: false });
    setYears([...getYearsCalendar(years[0], -MORE), ...years]);
  };
  const addLaterAtEnd = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    if (contentOffset.y + layoutMeasurement.height < contentSize.height - 1) return;
    setYears([...years, ...getYearsCalendar(years[years.length - 1], MORE)]);
  };

  return (
    <ScrollView
      ref={list}
      refreshControl={
        <RefreshControl refreshing={false} onRefresh={addEarlier} progressViewOffset={-200} />
      }
      stickyHeaderIndices={withHeaderComponentInYears ? [0] : []}
      scrollEventThrottle={16}
      onScroll={addLaterAtEnd}
    >
      {withHeaderComponentInYears && (
        <Control aria-label="Años anteriores" onPress={addEarlier} style={styles.head}>
          <TouchArea />
          <Icon type="regular" name="ChevronUp" width={20} height={10} />
        </Control>
      )}
      {years.map((year) => (
        <Option
          key={year}
          text={year}
          selected={year === selectMonthYear.year}
          onPress={() => {
            changeSelectMonthYear({ year });
            setOpenButtonSelectYear(false);
          }}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', paddingVertical: 4, backgroundColor: '#fff' },
});
