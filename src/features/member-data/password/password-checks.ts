import { GlobalData } from '@/core/global-data';
import { readAt, readText } from '@/core/read';
import { Validator } from '@/core/validator';
import { memberDocument } from '@/session/signed-in-person';
import { obtenerPoliticasPassword } from './password-policies';

export interface Passwords {
  passActual: string;
  passNueva: string;
  passConfirmar: string;
}

export interface PasswordRules {
  identificacion: string;
  /** What a new password must match. */
  regex: string;
}

export type PasswordErrors = Record<keyof Passwords, string | null>;

async function readPolicy(): Promise<string> {
  const { USE_REGEX_SERVICE, REGEX_PASS_POLITICS } = GlobalData.StringConstants;
  if (String(USE_REGEX_SERVICE) !== 'true') return REGEX_PASS_POLITICS;
  const answer = await obtenerPoliticasPassword();
  if (answer?.status !== 200) throw new Error('No hay políticas de contraseña');
  return readText(readAt(answer.dataBody, 'data', 0, 'regex'));
}

export async function readPasswordRules(): Promise<PasswordRules> {
  const { documentNumber } = await memberDocument();
  return { identificacion: documentNumber, regex: await readPolicy() };
}

function matches(regex: string, password: string): boolean {
  try {
    return new RegExp(regex).test(password);
  } catch {
    // A policy that can't be read here lets every password pass: the service checks it anyway.
    return true;
  }
}

/** Of several reasons the member reads the one that tells him most. */
function newPasswordError({ passActual, passNueva }: Passwords, rules: PasswordRules) {
  const texts = GlobalData.StringConstants;
  if (!matches(rules.regex, passNueva)) return texts.PASS_INVALID_POLITICS;
  if (/\s/.test(passNueva)) return 'Tu contraseña no puede contener espacios en blanco';
  if (passNueva && passNueva === passActual) return texts.MSG_SERVICE_ERROR_CURRENT_PASS_NEW_BODY;
  return Validator.validate(passNueva, {
    required: true,
    equalsIdentification: rules.identificacion,
    textUppercase: passNueva,
    textContainsNumbers: passNueva,
    minlength: 10,
    maxlength: 50,
  }).errorMessage;
}

function confirmationError({ passNueva, passConfirmar }: Passwords): string | null {
  if (!passConfirmar) return Validator.validate(passConfirmar, { required: true }).errorMessage;
  return passConfirmar === passNueva ? null : 'Las contraseñas no coinciden. Vuelve a intentarlo.';
}

/** What is wrong while the member types. */
export const typingErrors = (passwords: Passwords, rules: PasswordRules): PasswordErrors => ({
  passActual: Validator.validate(passwords.passActual, {
    required: true,
    equalsIdentification: rules.identificacion,
    maxlength: 50,
  }).errorMessage,
  passNueva: newPasswordError(passwords, rules),
  passConfirmar: confirmationError(passwords),
});

/** What keeps the passwords from being sent. The current one may be of a time with other rules. */
export function finalErrors(passwords: Passwords, rules: PasswordRules): PasswordErrors {
  const { passActual } = passwords;
  const { passNueva, passConfirmar } = typingErrors(passwords, rules);
  const isWeak = passNueva === GlobalData.StringConstants.PASS_INVALID_POLITICS;
  return {
    passActual: Validator.validate(passActual, { required: true, maxlength: 50 }).errorMessage,
    passNueva,
    passConfirmar: isWeak ? passNueva : passConfirmar,
  };
}
