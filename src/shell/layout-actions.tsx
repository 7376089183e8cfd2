import { uuidv4 } from '@/core/uuid';
import { AppDynamicsMannager } from '@/kit/context/quorvane-context';
import type { HostKey } from '@/web-apps/bridge';
import { useAlertStore } from './alert-store';
import {
  type Interruption,
  interruptUntilGone,
  type Moment,
  showUntilGone,
  useBottomSheetStore,
} from './bottom-sheet-store';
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

function draw(notice: PropsModal) {
  AppDynamicsMannager.setSessionFrame(`NMB Modal open title: ${notice.title || notice.titulo}`);
  // A notice that replaces another one in the open sheet starts afresh.
  return <GeneralOpenBottomSheet key={uuidv4()} propsModal={notice} />;
}

/** The way to everything that the layout draws over the screens. */
export const LayoutActions = {
  /**
   * Shows a notice in the bottom sheet. One that has a handler can't be dismissed from outside. The
   * promise settles when it shows, or would have. A notice whose `titulo` is "Error Interno" becomes the
   * general alert, so its own text is never read.
   */
  notifyModal(
    notice: PropsModal | (() => PropsModal) | undefined,
    closeOnOverlay = true,
    moment?: Moment,
  ): Promise<void> {
    const propsModal = typeof notice === 'function' ? notice() : notice;
    if (!propsModal) throw new Error('No hay un aviso con ese nombre');
    if (propsModal.titulo === SERVICE_ERROR_TITLE) {
      useAlertStore.getState().showAlert({ messageId: 'error', onClose: alertClosing(propsModal) });
      return Promise.resolve();
    }
    const { onGoBack, onPressBtn, onPressClose, onPressAction } = propsModal;
    const hasHandler = [onGoBack, onPressBtn, onPressClose, onPressAction].some(Boolean);
    return useBottomSheetStore
      .getState()
      .openBottomSheet(draw(propsModal), !hasHandler && closeOnOverlay, moment);
  },

  /** For the last word of a flow, which goes on when the notice has gone, however it went. */
  notifyUntilGone: (notice: PropsModal, isWanted?: () => boolean): Promise<void> =>
    showUntilGone(draw(notice), isWanted),

  /** Shows at once, over any sheet, what the member may not miss. */
  interrupt(kind: Interruption, notice: PropsModal): void {
    useBottomSheetStore.getState().interrupt(kind, draw(notice));
  },

  /** The same. Ends when the notice has gone. */
  interruptUntilGone: (kind: Interruption, notice: PropsModal): Promise<void> =>
    interruptUntilGone(kind, draw(notice)),

  /** Hosted pages may name a side that doesn't exist. */
  notifySideBar(side: 'left' | 'right', open?: boolean): void {
    const flag = SIDE_FLAGS.get(side);
    if (!flag) return;
    useLayoutStatus.setState((status) => ({ [flag]: open ?? !status[flag] }));
  },

  /** Covers a hosted page with the loader, which goes when the page does. */
  notifyLoader(isOn: boolean, host: HostKey): void {
    if (isOn) useLayoutStatus.setState({ pageLoader: host });
    else if (useLayoutStatus.getState().pageLoader === host) {
      useLayoutStatus.setState({ pageLoader: undefined });
    }
  },

  notifyProfileImageChange(profileImage: string): void {
    useLayoutStatus.setState({ profileImage });
  },
};
