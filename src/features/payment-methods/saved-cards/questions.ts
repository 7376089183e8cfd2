import type { ReactElement } from 'react';
import { useBottomSheetStore } from '@/core/bottom-sheet-store';
import { LayoutActions } from '@/shell/layout-actions';
import type { PropsModal } from '@/shell/notice-types';
import { runTask } from '@/shell/screen/run-task';

/* The loader stands until a sheet shows: a second press of the same button can't ask again. */

export const closeSheet = () => useBottomSheetStore.getState().closeBottomSheet();

export const openSheet = (content: () => ReactElement | Promise<ReactElement>) =>
  runTask(async () => useBottomSheetStore.getState().openBottomSheet(await content(), false));

/** What each button of the notice does, by its action. The notice has gone by then. */
export const ask = (notice: PropsModal, answers: Record<string, () => unknown>) =>
  runTask(() =>
    LayoutActions.notifyModal({
      ...notice,
      onPressAction: (_, key) => {
        closeSheet();
        answers[key]?.();
      },
    }),
  );
