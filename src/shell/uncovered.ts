import { alertLayer, useAlertStore } from './alert-store';
import { useBottomSheetStore } from './bottom-sheet-store';
import { isMenuOpen, useLayoutStatus } from './layout-status';

/** Whether the member has the screens before him, without an alert, sheet, notice or menu over them. */
export function useUncovered(): boolean {
  const isUnderAlert = useAlertStore((state) => state.show);
  const isUnderSheet = useBottomSheetStore((sheets) => alertLayer(sheets) !== 'screens');
  const isUnderMenu = useLayoutStatus(isMenuOpen);
  return !isUnderAlert && !isUnderSheet && !isUnderMenu;
}
