import type { ReactNode } from 'react';
import { create } from 'zustand';

const OPENING_DELAY_MS = 1300;

interface BottomSheetState {
  isVisible: boolean;
  content: ReactNode;
  /** The member may dismiss the sheet himself. */
  closeInOverlay: boolean;
  /** Settles when the sheet shows: until then the screen below still takes presses. */
  openBottomSheet: (content: ReactNode, closeInOverlay?: boolean) => Promise<void>;
  closeBottomSheet: () => void;
}

/**
 * An opening asked for is never cancelled, neither by a close nor by another opening: a button may
 * ask for the next sheet and close its own right after.
 */
export const useBottomSheetStore = create<BottomSheetState>()((set) => ({
  isVisible: false,
  content: null,
  closeInOverlay: true,
  openBottomSheet: (content, closeInOverlay = true) =>
    new Promise((resolve) => {
      setTimeout(() => {
        set({ isVisible: true, content, closeInOverlay });
        resolve();
      }, OPENING_DELAY_MS);
    }),
  closeBottomSheet: () => set({ isVisible: false, content: null, closeInOverlay: true }),
}));
