import type { ReactElement } from 'react';
import { savePass } from '@/session/keychain';
import { ErrorIdentity, SuccessActivate } from './outcomes';

export interface MemberCredential {
  documentType: string;
  documentNumber: string;
  password: string;
}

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
