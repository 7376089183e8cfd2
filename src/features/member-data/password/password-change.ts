import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { ntvtE241t5i2 } from '@/core/cipher';
import { setValueFromAsyncStorage } from '@/core/stored-values';
import { getBiometryType } from '@/platform/credentials';
import { Unanswered } from '@/services/call-service';
import {
  type AccountDocument,
  updatePassword,
  validate_pass_policies,
} from '@/session/account-services';
import { forgetPass, inKeychain, savePass } from '@/session/keychain';
import { memberDocument } from '@/session/signed-in-person';
import { ModalFactories } from '@/shell/modal-factories';
import { navigationRef } from '@/shell/navigation';
import { Refusal } from '@/shell/screen/access';
import { Failure } from '@/shell/screen/press';
import type { Passwords } from './password-checks';

const REFUSALS = {
  402: ModalFactories.notEqualPassword,
  403: ModalFactories.notEqualPassword,
  405: ModalFactories.currentPasswordDoestMatch,
};

const userOf = ({ documentType, documentNumber }: AccountDocument) => documentType + documentNumber;

/** Keeps the new password behind finger or face, but only for a member who already enters that way. */
async function renewCredential(account: AccountDocument, password: string): Promise<void> {
  if (!(await getBiometryType()) || !(await inKeychain(userOf(account)))) return;
  await savePass({ ...account, password }).catch(() => forgetPass(userOf(account)));
}

async function storeValidity(account: AccountDocument, pass: string): Promise<void> {
  const { data } = await validate_pass_policies({ ...account, pass });
  await setValueFromAsyncStorage('valityDays', data[0]?.valityDays);
}

const WRONG_PASSWORD = 402;

/** For a change without an answer: it has worked if the service accepts the new password. */
async function findOut(account: AccountDocument, pass: string): Promise<void> {
  const answer = await validate_pass_policies({ ...account, pass }).catch(() => undefined);
  const code = answer?.response.responseCode;
  if (code === 200) return;
  if (code === WRONG_PASSWORD) throw new Error('La contraseña no se cambió');
  await forgetPass(userOf(account));
  throw new Failure({
    title: 'No sabemos si tu contraseña cambió',
    message: 'La próxima vez que ingreses, escribe la nueva. Si no funciona, escribe la anterior.',
    type: 'error',
    onClose: navigationRef.goBack,
  });
}

export async function changePassword({ passActual, passNueva }: Passwords): Promise<void> {
  const account = await memberDocument();
  const userId = userOf(account);
  const password = await ntvtE241t5i2(passNueva);
  const cPassword = await ntvtE241t5i2(passActual);
  try {
    const { response } = await updatePassword({ ...account, userId, cPassword, password });
    const code = response.responseCode ?? 0;
    if (code in REFUSALS) throw new Refusal(REFUSALS[code as keyof typeof REFUSALS]());
    if (code !== 200) throw new Error('La contraseña no se cambió');
  } catch (error) {
    if (!(error instanceof Unanswered)) throw error;
    await findOut(account, password);
  }

  // The password has changed: whatever fails from here on, the member is told so.
  reportFirebaseEvent(FIREBASE_EVENTS.SUCCESS_CHANGE_PASSWORD, {
    descripcion: 'Contraseña actualizada exitosamente',
    usuario: userId,
  });
  await renewCredential(account, passNueva).catch(() => {});
  await storeValidity(account, password).catch(() => {});
}
