import dayjs from 'dayjs';
import { epochTo_DD_MM_YYYY } from '@/core/dates';
import { openDaySheet } from '@/shell/pickers/day-sheet';

/** "DD-MM-YYYY", as the insurer writes days. */
export const today = () => epochTo_DD_MM_YYYY(Date.now());

/** Lets the member choose when a journey begins: today or later. */
export const chooseStartDay = (
  title: string,
  initialDate: number,
  onAccept: (day: string) => void,
) =>
  openDaySheet({
    title,
    initialDate,
    minDate: dayjs().startOf('day').valueOf(),
    onAccept: (midnight) => onAccept(epochTo_DD_MM_YYYY(midnight)),
  });
