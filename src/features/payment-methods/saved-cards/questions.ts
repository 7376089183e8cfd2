import type { ReactElement } from 'react';
import { useBottomSheetStore } from '@/core/bottom-sheet-store';
import { LayoutActions } from '@/shell/layout-actions';
import type { PropsModal } from '@/shell/notice-types';
import { run } from '@/shell/screen/press';

/** Settles when the sheet shows; until then the press that asked for it isn't over. */
export const openSheet = async (content: ReactElement | Promise<ReactElement>) =>
  useBottomSheetStore.getState().openBottomSheet(await content, false);

/** What each button of the notice does, by its action. The notice has gone by then. */
export const ask = (notice: PropsModal, answers: Record<string, () => unknown>) =>
  LayoutActions.notifyModal({
    ...notice,
    onPressAction(_, key) {
      useBottomSheetStore.getState().closeBottomSheet();
      const answer = answers[key];
      return answer && run(answer);
    },
  });
