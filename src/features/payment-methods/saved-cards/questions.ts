import type { ReactElement } from 'react';
import { useBottomSheetStore } from '@/shell/bottom-sheet-store';
import type { PropsModal } from '@/shell/notice-types';
import { run } from '@/shell/screen/press';
import { useScreenSheets } from '@/shell/screen/use-screen-sheets';

/** What the member is asked about his cards. */
export function useQuestions() {
  const { openSheet, openNotice } = useScreenSheets();
  return {
    /** Settles when the sheet shows; until then the press that asked for it isn't over. */
    open: async (content: ReactElement | Promise<ReactElement>) => openSheet(await content, false),

    /** What each button of the notice does, by its action. The notice has gone by then. */
    ask: (notice: PropsModal, answers: Record<string, () => unknown>) =>
      openNotice({
        ...notice,
        onPressAction(_, key) {
          useBottomSheetStore.getState().closeBottomSheet();
          const answer = answers[key];
          return answer && run(answer);
        },
      }),
  };
}

export type Questions = ReturnType<typeof useQuestions>;
