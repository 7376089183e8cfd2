import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/kit/button/button';
import { Calendar, type CalendarProps } from '@/kit/calendar/calendar';
import { isWithin } from '@/kit/calendar/dates';
import { ModalActions } from '@/kit/modal/modal-actions';
import { Text } from '@/kit/text/text';
import { SheetTitle } from '../sheet-title';

/** All times are epoch milliseconds. */
export interface DayChoiceProps extends Pick<CalendarProps, 'initialDate' | 'minDate' | 'maxDate'> {
  title: string;
  text?: string;
  /** Hears each day that the member touches, also when he cancels then. */
  onTouch?: (midnight: number) => void;
  /** Hears the marked day, touched or not, when it is one that may be chosen. */
  onAccept: (midnight: number) => void;
  onClose: () => void;
}

/** A calendar in a sheet, and what the member makes of it. */
export function DayChoice({
  title,
  text,
  onTouch,
  onAccept,
  onClose,
  ...calendar
}: DayChoiceProps) {
  const [marked, mark] = useState(() => firstMarked(calendar.initialDate));

  function touch(midnight: number) {
    mark(midnight);
    onTouch?.(midnight);
  }

  function accept() {
    onClose();
    if (marked !== undefined && isWithin(marked, calendar)) onAccept(marked);
  }

  return (
    <View style={styles.choice}>
      <SheetTitle title={title} />
      {text && <Text align="center">{text}</Text>}
      <Calendar {...calendar} onSelectDate={touch} />
      <ModalActions>
        <Button text="cancelar" variant="outlined" onPress={onClose} />
        <Button text="aceptar" onPress={accept} />
      </ModalActions>
    </View>
  );
}

/** The day that the calendar marks at first. */
const firstMarked = (day: CalendarProps['initialDate']) =>
  day === null ? undefined : dayjs(day).startOf('day').valueOf();

const styles = StyleSheet.create({ choice: { gap: 16 } });
