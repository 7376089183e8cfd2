import { GlobalData } from '@/core/global-data';
import { getValueFromAsyncStorage, removeValueFromAsyncStorage } from '@/core/stored-values';
import { removeUserData } from '@/platform/monitoring';
import { useAuthStore } from '@/session/auth-store';
import { forgetLogin } from '@/session/login';
import { LayoutActions } from '@/shell/layout-actions';
import { withLoader } from '@/shell/loader';
import { hideReminders } from '@/shell/reminders/verify-contract';
import { getMicrofrontUrl } from '@/web-apps/addresses';
import { useMicroFront, useMicroFrontPublicStore } from '@/web-apps/hosts-store';
import { stopCountDown } from './inactivity-store';

const SESSION_ENTRIES = [
  'alreadyShowVerifyMessageContracts',
  'KeyPSE',
  'ticket_tgt',
  'ticket_st',
  'tourStart',
];

let underWay: Promise<void> = Promise.resolve();

/** A start-up run waits for it, or it would find the tickets that are being removed. */
export const logoutUnderWay = () => underWay;

async function forgetDeletion(): Promise<void> {
  if (!(await getValueFromAsyncStorage('isDeletingAccount'))) return;
  setTimeout(() => removeValueFromAsyncStorage('isDeletingAccount').catch(() => {}), 1000);
}

/** Each step is tried whatever became of the others: a ticket left behind would log in again. */
async function logOut(isAccountDeletion: boolean): Promise<void> {
  const publicPage = isAccountDeletion ? 'onBoarding' : 'inactivity';
  const steps: (() => unknown)[] = [
    stopCountDown,
    forgetLogin,
    hideReminders,
    () => LayoutActions.notifySideBar('left', false),
    () => LayoutActions.notifySideBar('right', false),
    () => useMicroFront.getState().changeUri(getMicrofrontUrl('private')),
    () => useMicroFrontPublicStore.getState().changeUri(getMicrofrontUrl(publicPage)),
    () => useAuthStore.getState().setUserLoggin(false),
    () => GlobalData.clear(),
    forgetDeletion,
    ...SESSION_ENTRIES.map((key) => () => removeValueFromAsyncStorage(key)),
    () => removeUserData('userId'),
  ];
  for (const step of steps) {
    try {
      await step();
    } catch {
      // the next step counts all the same
    }
  }
}

/** The one way out of a private session. It never fails. */
export function exitUserfromApp(isAccountDeletion = false): Promise<void> {
  underWay = withLoader(() => logOut(isAccountDeletion));
  return underWay;
}
