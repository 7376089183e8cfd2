import { useBottomSheetStore } from '../bottom-sheet-store';
import { useScreenSheets } from '../screen/use-screen-sheets';
import { DayChoice, type DayChoiceProps } from './day-choice';

export function useDaySheet() {
  const { openSheet } = useScreenSheets();
  const { closeBottomSheet } = useBottomSheetStore.getState();
  return (day: Omit<DayChoiceProps, 'onTouch' | 'onClose'>) =>
    openSheet(<DayChoice {...day} onClose={closeBottomSheet} />);
}
