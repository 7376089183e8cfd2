import { create } from 'zustand';
import { leaveSession } from '@/core/current-session';
import { GlobalData } from '@/core/global-data';
import { removeEntriesEndedBy, removeValueFromAsyncStorage } from '@/core/stored-values';
import { removeCopies } from '@/platform/files';
import { removeUserData } from '@/platform/monitoring';
import { storedTicket } from '@/services/tickets';
import { deleteTgtAndPrivateToken } from '@/services/tokens';
import { useAuthStore } from '@/session/auth-store';
import { forgetLogin } from '@/session/login';
import { forgetAccount, isDeletingAccount } from '@/session/stored-account';
import { endErrorAlert } from '@/shell/alert-store';
import { useBottomSheetStore } from '@/shell/bottom-sheet-store';
import { useCameraStore } from '@/shell/file-picker/camera-store';
import { LayoutActions } from '@/shell/layout-actions';
import { withLoader } from '@/shell/loader';
import { eliminarDatosPagosEnStorage } from '@/shell/payments/payment-entries';
import { usePhotoUserStore } from '@/shell/photo-user-store';
import { hideReminders } from '@/shell/reminders/verify-contract';
import { useNavGuide } from '@/shell/tour/nav-guide';
import { getMicrofrontUrl } from '@/web-apps/addresses';
import { useMicroFront, useMicroFrontPublicStore } from '@/web-apps/hosts-store';
import { stopCountDown } from './inactivity-store';

/**
 * The last logout, under way or over. A start-up run waits for it, or it would find the tickets that
 * are being removed; the public pages begin anew with it.
 */
export const useLastLogout = create<{ ended: Promise<void> }>()(() => ({
  ended: Promise.resolve(),
}));

export const lastLogout = () => useLastLogout.getState().ended;

/** Each step is tried whatever became of the others: a ticket left behind would log in again. */
async function tryAll(steps: (() => unknown)[]): Promise<void> {
  for (const step of steps) {
    try {
      await step();
    } catch {
      // the next step counts all the same
    }
  }
}

/** Keeps the company's key: without it the phone could not tell whose finger it knows. */
function forgetItems(): void {
  const key = GlobalData.getItem('SERVICES_EN');
  GlobalData.clear();
  if (key) GlobalData.setItem('SERVICES_EN', key);
}

async function logOut(isAccountDeletion: boolean): Promise<void> {
  const isDeletion = isAccountDeletion || (await isDeletingAccount());
  const publicPage = isDeletion ? 'onBoarding' : 'inactivity';
  await tryAll([
    // Not waited for: the phone forgets the session whatever the server says, and however late.
    async () => void deleteTgtAndPrivateToken(await storedTicket()),
    stopCountDown,
    forgetLogin,
    hideReminders,
    leaveSession,
    useBottomSheetStore.getState().closeBottomSheet,
    endErrorAlert,
    useNavGuide.getState().close,
    () => useCameraStore.getState().hideCamera(),
    () => LayoutActions.notifySideBar('left', false),
    () => LayoutActions.notifySideBar('right', false),
    ...(isDeletion ? [forgetAccount] : []),
    () => usePhotoUserStore.getState().setPhoto(''),
    () => useMicroFront.getState().changeUri(getMicrofrontUrl('private')),
    () => useMicroFrontPublicStore.getState().changeUri(getMicrofrontUrl(publicPage)),
    () => useAuthStore.getState().setUserLoggin(false),
    forgetItems,
    eliminarDatosPagosEnStorage,
    removeCopies,
    () => removeEntriesEndedBy('logout'),
    // Last: if the application is closed during a deletion, its next start goes on with that.
    () => removeValueFromAsyncStorage('isDeletingAccount'),
    () => removeUserData('userId'),
  ]);
}

/** The one way out of a private session. It never fails. */
export function exitUserfromApp(isAccountDeletion = false): Promise<void> {
  const ended = withLoader(() => logOut(isAccountDeletion));
  useLastLogout.setState({ ended });
  return ended;
}
