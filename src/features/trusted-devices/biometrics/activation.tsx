import type { ReactElement } from 'react';
import { GlobalData } from '@/core/global-data';
import { setValueFromAsyncStorage } from '@/core/stored-values';
import { savePass } from '@/session/keychain';
import { ErrorIdentity, SuccessActivate } from './outcomes';

export interface MemberCredential {
  documentType: string;
  documentNumber: string;
  password: string;
}

/** While the flag is set, the private home's reminders wait. */
export const setOfferPending = (isPending: boolean) =>
  setValueFromAsyncStorage(GlobalData.StringConstants.KEY_ACTIVE_BIOMETRICS, isPending);

/** Keeps the password behind the phone's sensor. Answers the sheet that tells how it went. */
export async function activate(
  credential: MemberCredential,
  afterwards?: () => Promise<unknown>,
): Promise<ReactElement> {
  try {
    await savePass(credential);
    await afterwards?.();
    return <SuccessActivate />;
  } catch {
    return <ErrorIdentity />;
  }
}
