import dayjs from 'dayjs';
import { DD_MM_YYToEpoch, epochTo_DD_MM_YYYY } from '@/core/dates';
import { useDaySheet } from '@/shell/pickers/day-sheet';

/** "DD-MM-YYYY", as the insurer writes days. */
export const today = () => epochTo_DD_MM_YYYY(Date.now());

/** Lets the member choose when a journey begins, today or later. It opens on the day chosen before. */
export function useStartDay() {
  const openDaySheet = useDaySheet();
  return (title: string, chosen: string, onAccept: (day: string) => void) =>
    openDaySheet({
      title,
      initialDate: DD_MM_YYToEpoch(chosen),
      minDate: dayjs().startOf('day').valueOf(),
      onAccept: (midnight) => onAccept(epochTo_DD_MM_YYYY(midnight)),
    });
}
