import dayjs from 'dayjs';
import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { ntvtE241t5i2 } from '@/core/cipher';
import { GlobalData } from '@/core/global-data';
import { getJsonParseOrValue, transformformatJson } from '@/core/objects';
import type { StoredName } from '@/core/stored-names';
import { getValueFromAsyncStorage, setValueFromAsyncStorage } from '@/core/stored-values';
import { uuidv4 } from '@/core/uuid';
import {
  getBiometryType,
  hasCredential,
  readCredential,
  removeCredential,
  saveCredential,
} from '@/platform/credentials';
import { device } from '@/platform/device';
import type { BiometricPrompt, BiometryType } from '@/platform/types';

/** The texts that depend on what the phone reads: a finger, a face or an iris. */
const TEXTS = {
  Fingerprint: {
    prompt: 'AUTHENTICATION_PROMPT_FINGERPRINT',
    active: 'MSG_ALERT_ACTIVE_BIOMETRIC',
    title: 'MSG_TITLE_CONFIRMATION_BIOMETRIC',
    message: 'MSG_CONFIRMATION_BIOMETRIC',
  },
  Face: {
    prompt: 'AUTHENTICATION_PROMPT_FACE',
    active: 'MSG_ALERT_ACTIVE_BIOMETRIC_FACE_ID',
    title: 'MSG_TITLE_CONFIRMATION_BIOMETRIC_FACE_ID',
    message: 'MSG_CONFIRMATION_BIOMETRIC_FACE_ID',
  },
} as const;

const textKeys = (type: BiometryType) => {
  if (type === 'Iris') return { ...TEXTS.Face, prompt: 'AUTHENTICATION_PROMPT_IRIS' } as const;
  return type === 'TouchID' || type === 'Fingerprint' ? TEXTS.Fingerprint : TEXTS.Face;
};

async function biometryText(use: 'active' | 'title' | 'message'): Promise<string | undefined> {
  const type = await getBiometryType();
  return type ? GlobalData.StringConstants[textKeys(type)[use]] : undefined;
}

export const validateBiometricType = () => biometryText('active');
export const titleBiometricsSaveDevice = () => biometryText('title');
export const messageBiometricsSaveDevice = () => biometryText('message');

async function deviceIdentifier(): Promise<string> {
  if (device.isEmulator && GlobalData.specialFeatures.withDevSettings) {
    const mock = await getValueFromAsyncStorage('deviceIdMock');
    if (mock) return String(mock);
  }
  const { KEY_DEVICE_ID } = GlobalData.StringConstants;
  const stored = await getValueFromAsyncStorage(KEY_DEVICE_ID);
  if (stored) return String(stored);
  making ??= makeIdentifier(KEY_DEVICE_ID);
  return making;
}

/** The identifier that is being made: whoever asks meanwhile gets the same one. */
let making: Promise<string> | undefined;

async function makeIdentifier(key: StoredName): Promise<string> {
  try {
    const made = uuidv4();
    await setValueFromAsyncStorage(key, made);
    return made;
  } finally {
    making = undefined;
  }
}

/**
 * The name of the member's credential on this phone, and the identifier under which the back end
 * lists the phone among his trusted devices. A user is his document's type and number, joined.
 */
export async function getUuidApp(user: string): Promise<string> {
  const identifier = await deviceIdentifier();
  return `${identifier}/${device.isEmulator ? user : await ntvtE241t5i2(user)}`;
}

export async function inKeychain(user: string): Promise<boolean> {
  try {
    return await hasCredential(await getUuidApp(user));
  } catch {
    return false;
  }
}

export interface BiometricCredential {
  documentType: string;
  documentNumber: string | number;
  password: string;
  uuidApp?: string;
}

/** `motivo`: the biometry that the member logs in with from now on, or why he goes on with his password. */
export function reportLoginKind(
  { documentType, documentNumber }: Omit<BiometricCredential, 'password'>,
  motivo: string | null,
): void {
  reportFirebaseEvent(FIREBASE_EVENTS.REGISTER_TYPE_LOGIN, {
    UsuarioTipoDocumento: documentType,
    UsuarioNumeroDocumento: documentNumber,
    fechaSolicitud: dayjs().format('DD/MM/YYYY'),
    horaSolicitud: dayjs().format('HH:mm:ss'),
    tieneAcceso: 'true',
    motivo,
    sistemaOperativo: device.platform,
  });
}

/** What the phone shows while it waits. */
function promptFor(type: BiometryType | null): BiometricPrompt | undefined {
  if (!type) return undefined;
  return transformformatJson(GlobalData.StringConstants[textKeys(type).prompt]) as BiometricPrompt;
}

export async function savePass(credential: BiometricCredential) {
  const { documentType, documentNumber, password, uuidApp } = credential;
  const user = `${documentType}${documentNumber}`;
  const type = await getBiometryType();
  reportLoginKind(credential, type);
  const service = uuidApp ?? (await getUuidApp(user));
  const saved = await saveCredential(service, uuidApp ?? user, password, promptFor(type));
  await setValueFromAsyncStorage(GlobalData.StringConstants.KEY_USE_BIOMETRICS, true);
  return saved;
}

const WRONG_PASSPHRASE = 'The user name or passphrase you entered is not correct.';
const CANCELED = 'User canceled the operation.';
const REPEATED = 'biometricCounterError25293';

/** The login page tells the cases apart by {code, msg}; a failure that it doesn't know passes as it is. */
function readableFailure(failure: { message?: string }): unknown {
  const { message = '' } = failure;
  if (device.platform === 'ios') {
    if (message === CANCELED) return { code: '7', msg: `iOS: ${CANCELED}` };
    if (message !== WRONG_PASSPHRASE) return failure;
    const isRepeated = GlobalData.getItem(REPEATED) === 1;
    GlobalData.setItem(REPEATED, isRepeated ? 0 : 1);
    return { code: isRepeated ? '9' : '7', msg: `iOS: ${WRONG_PASSPHRASE}` };
  }
  const [first, second] = message.split(',').map((part) => part.split(': ')[1]?.trim());
  const known = getJsonParseOrValue(GlobalData.StringConstants.ERROR_CODE_BIOMETRICS_IDENTIFIED);
  const isKnown = first && (known as string[]).includes(first);
  return isKnown && second !== undefined ? { code: first, msg: second } : failure;
}

/** Whose password the phone has given out, until a login is tried. */
let givenOut: string | undefined;

/** Whether the login that is tried now has its password from the phone. */
export function takeGivenOut(user: string): boolean {
  const isHis = givenOut === user;
  givenOut = undefined;
  return isHis;
}

/** The password, after a finger or face that the phone accepts; false when none is kept here. */
export async function getPass(user: string): Promise<string | false> {
  if (!(await inKeychain(user))) return false;
  const prompt = promptFor(await getBiometryType());
  const service = await getUuidApp(user);
  try {
    const password = await readCredential(service, prompt);
    if (password) {
      givenOut = user;
      return password;
    }
    // A newly enrolled finger or face has voided the password: the member types it, and may save it anew.
    await deletePass(service);
    throw new Error('Biometrics authentication failed');
  } catch (error) {
    throw readableFailure(error as Error);
  }
}

let tellOfDeletion = async () => {};

/** For the code that has told a hosted page whether a password is kept here. */
export function onPassDeleted(listener: typeof tellOfDeletion): void {
  tellOfDeletion = listener;
}

/** Takes the credential's name, as `getUuidApp` gives it. */
export async function deletePass(service: string): Promise<void> {
  await removeCredential(service).catch(() => {});
  await tellOfDeletion().catch(() => {});
}

/** For an outdated password: sent again with each finger or face, it would lock the account. */
export const forgetPass = (user: string): Promise<void> =>
  getUuidApp(user).then(deletePass, () => {});
