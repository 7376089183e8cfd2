import { useBottomSheetStore } from '@/core/bottom-sheet-store';
import { uuidv4 } from '@/core/uuid';
import { AppDynamicsMannager } from '@/kit/context/quorvane-context';
import { useAlertStore } from './alert-store';
import { useLayoutStatus } from './layout-status';
import { goToHome } from './navigation';
import { GeneralOpenBottomSheet } from './notice';
import type { PropsModal } from './notice-types';

const SERVICE_ERROR_TITLE = 'Error Interno';

const SIDE_FLAGS = new Map([
  ['left', 'sideBarLeftOpen'],
  ['right', 'sideBarRightOpen'],
] as const);

/** What closing the error alert does when it stands in for a notice that had handlers. */
function alertClosing(notice: PropsModal): (() => void) | undefined {
  const handler = notice.onGoBack ?? notice.onPressBtn ?? notice.onPressClose;
  if (!handler) return undefined;
  return notice.leavesScreen ? () => void handler() : goToHome;
}

/** The way to everything that the layout draws over the screens. */
export const LayoutActions = {
  /**
   * Shows a notice in the bottom sheet. One that has a handler can't be dismissed from outside. The
   * promise settles when it shows.
   */
  notifyModal(
    notice: PropsModal | (() => PropsModal) | undefined,
    closeOnOverlay = true,
  ): Promise<void> {
    const propsModal = typeof notice === 'function' ? notice() : notice;
    if (!propsModal) throw new Error('No hay un aviso con ese nombre');
    if (propsModal.titulo === SERVICE_ERROR_TITLE) {
      useAlertStore.getState().showAlert({ messageId: 'error', onClose: alertClosing(propsModal) });
      return Promise.resolve();
    }
    const { onGoBack, onPressBtn, onPressClose, onPressAction } = propsModal;
    const hasHandler = [onGoBack, onPressBtn, onPressClose, onPressAction].some(Boolean);
    AppDynamicsMannager.setSessionFrame(
      `NMB Modal open title: ${propsModal.title || propsModal.titulo}`,
    );
    return useBottomSheetStore.getState().openBottomSheet(
      // A notice that replaces another one in the open sheet starts afresh.
      <GeneralOpenBottomSheet key={uuidv4()} propsModal={propsModal} />,
      !hasHandler && closeOnOverlay,
    );
  },

  /** Pages name a side as well, and not always one that there is. */
  notifySideBar(side: 'left' | 'right', open?: boolean): void {
    const flag = SIDE_FLAGS.get(side);
    if (!flag) return;
    useLayoutStatus.setState((status) => ({ [flag]: open ?? !status[flag] }));
  },

  notifyLoader(loader: boolean): void {
    useLayoutStatus.setState({ loader });
  },

  notifyProfileImageChange(profileImage: string): void {
    useLayoutStatus.setState({ profileImage });
  },
};
