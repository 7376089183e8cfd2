import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { ntvtE241t5i2 } from '@/core/cipher';
import { setValueFromAsyncStorage } from '@/core/stored-values';
import { getBiometryType } from '@/platform/credentials';
import {
  type AccountDocument,
  updatePassword,
  validate_pass_policies,
} from '@/session/account-services';
import { deletePass, getUuidApp, inKeychain, savePass } from '@/session/keychain';
import { memberDocument } from '@/session/signed-in-person';
import { ModalFactories } from '@/shell/modal-factories';
import { Refusal } from '@/shell/screen/access';
import type { Passwords } from './password-checks';

const REFUSALS = {
  402: ModalFactories.notEqualPassword,
  403: ModalFactories.notEqualPassword,
  405: ModalFactories.currentPasswordDoestMatch,
};

/** Who enters with his finger or face goes on doing so; nobody begins to without being asked. */
async function renewCredential(account: AccountDocument, password: string): Promise<void> {
  const user = account.documentType + account.documentNumber;
  if (!(await getBiometryType()) || !(await inKeychain(user))) return;
  // The old password would lock the account after some attempts.
  await savePass({ ...account, password }).catch(async () => deletePass(await getUuidApp(user)));
}

async function storeValidity(account: AccountDocument, pass: string): Promise<void> {
  const { data } = await validate_pass_policies({ ...account, pass });
  await setValueFromAsyncStorage('valityDays', data[0]?.valityDays);
}

export async function changePassword({ passActual, passNueva }: Passwords): Promise<void> {
  const account = await memberDocument();
  const userId = account.documentType + account.documentNumber;
  const password = await ntvtE241t5i2(passNueva);
  const cPassword = await ntvtE241t5i2(passActual);
  const { response } = await updatePassword({ ...account, userId, cPassword, password });
  const code = response.responseCode ?? 0;
  if (code in REFUSALS) throw new Refusal(REFUSALS[code as keyof typeof REFUSALS]());
  if (code !== 200) throw new Error('La contraseña no se cambió');

  // It has changed: what fails from here on must not tell the member otherwise.
  reportFirebaseEvent(FIREBASE_EVENTS.SUCCESS_CHANGE_PASSWORD, {
    descripcion: 'Contraseña actualizada exitosamente',
    usuario: userId,
  });
  await renewCredential(account, passNueva).catch(() => {});
  await storeValidity(account, password).catch(() => {});
}
