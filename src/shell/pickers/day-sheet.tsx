import { useBottomSheetStore } from '@/core/bottom-sheet-store';
import { DayChoice, type DayChoiceProps } from './day-choice';

/** Lets the member choose a day. */
export function openDaySheet(day: Omit<DayChoiceProps, 'onTouch' | 'onClose'>) {
  const { openBottomSheet, closeBottomSheet } = useBottomSheetStore.getState();
  return openBottomSheet(<DayChoice {...day} onClose={closeBottomSheet} />);
}
