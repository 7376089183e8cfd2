import { createContext, useContext } from 'react';
import { useBottomSheetStore } from './bottom-sheet-store';

/** What closes the sheet that a component stands in, and no other one. */
export const SheetClosing = createContext(() => useBottomSheetStore.getState().closeBottomSheet());

export const useCloseSheet = () => useContext(SheetClosing);
