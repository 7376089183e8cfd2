import type { ReactNode } from 'react';
import { create } from 'zustand';

const OPENING_DELAY_MS = 1300;

interface BottomSheetState {
  isVisible: boolean;
  content: ReactNode;
  /** The member may dismiss the sheet himself. */
  closeInOverlay: boolean;
  openBottomSheet: (content: ReactNode, closeInOverlay?: boolean) => void;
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
  openBottomSheet: (content, closeInOverlay = true) => {
    setTimeout(() => set({ isVisible: true, content, closeInOverlay }), OPENING_DELAY_MS);
  },
  closeBottomSheet: () => set({ isVisible: false, content: null, closeInOverlay: true }),
}));
