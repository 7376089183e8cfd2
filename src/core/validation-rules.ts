import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { isCardNumber, isExpiryAhead, isSecurityCode } from './card-checks';

dayjs.extend(customParseFormat);

/** A test that throws, because the value or its parameter is missing, lets the value pass. */
// biome-ignore lint/suspicious/noExplicitAny: each rule has a parameter of its own kind
type RuleTest = (parameter: any, value: any) => boolean;

function lengthTest(rule: string, passes: (length: number, limit: number) => boolean): RuleTest {
  return (limit, value) => {
    if (limit === undefined || limit === null) {
      throw new Error(`ERROR: It is not a valid length, checkout your ${rule} settings.`);
    }
    return passes(value.length, limit);
  };
}

const atLeast = lengthTest('minlength', (length, limit) => length >= limit);
const isSet: RuleTest = (_, value) => Boolean(value);

/** Shorter passwords are refused for their length; one message at a time is enough. */
const longPasswordHas = (pattern: RegExp): RuleTest => {
  return (password) => password.length <= 7 || pattern.test(password);
};

/**
 * "Argüello O'Byrne", "García-Peña", "Ma. José": a name may hold such signs, but needs a letter. Names on
 * record may have a loose accent for an apostrophe.
 */
const NAME = /^[\s'’´.-]*\p{L}[\p{L}\p{M}\s'’´.-]*$/u;

/** A pattern looks at the value only, so `required: false` still requires one. */
export const RULES = {
  letters: NAME,
  lettersNotRequired: (_, value) => !value || NAME.test(value),
  required: /^(?!undefined|null|false|$).+/,
  numbers: /^\d*(\.\d*)?$/,
  onlynumbers: /^\d+$/,
  justnumbers: /^\d*$/,
  email: /^[a-zA-Z0-9._%+-]+@[a-zA-Z0-9.-]+\.[a-zA-Z]{2,}$/,
  lettersNumbers: /^[0-9a-zA-ZñÑáéíóúÁÉÍÓÚ]+$/,
  date: (format = 'YYYY-MM-DD', value) => dayjs(value, format).isValid(),
  minlength: atLeast,
  minlengthText: atLeast,
  minlengthTextNew: atLeast,
  maxlength: lengthTest('maxlength', (length, limit) => length <= limit),
  confirm_password: (password, value) => value === password,
  // An identification made of digits may come from the store as a number.
  equalsIdentification: (identification, value) =>
    !identification || !value || String(identification) !== String(value),
  check: isSet,
  checkBoxes: isSet,
  checkNumTarjeta: (_, value) => value.length >= 14 && isCardNumber(value),
  checkFormatoFv: (expiry) => expiry.indexOf('/') === 2 && expiry.length <= 5,
  checkFechaVencimiento: (expiry) => isExpiryAhead(expiry),
  checkCodigoSeguridad: ({ codigoDeSeguridad, numTarjeta }) =>
    isSecurityCode(codigoDeSeguridad, numTarjeta),
  textUppercase: longPasswordHas(/[A-ZÑ]/),
  textContainsNumbers: longPasswordHas(/\d/),
  greaterThanZero: (amount) => Number(amount) >= 1,
} satisfies Record<string, RegExp | RuleTest>;

export type RuleName = keyof typeof RULES;

const NO_BREAK_SPACE = '\u00A0';
const unbroken = (text: string) => text.replaceAll(' ', NO_BREAK_SPACE);

const WEAK_PASSWORD =
  'Tu contraseña no cumple con los criterios de seguridad. Vuelve a intentarlo. ';

export const DEVICE_LOCAL = 'es';

export const MESSAGES: Record<typeof DEVICE_LOCAL, Record<RuleName, string>> = {
  es: {
    letters: 'Ingresa solo letras. ',
    lettersNotRequired: 'Ingresa solo letras. ',
    required: 'Campo requerido. ',
    numbers: 'Ingresa solo números. ',
    onlynumbers: 'Ingresa solo números. ',
    justnumbers: 'Ingresa solo números. ',
    email: 'El campo debe ser un email válido. ',
    lettersNumbers: 'Ingresa solo números o letras',
    date: 'El campo {0} debe ser una fecha ({1}). ',
    minlength: WEAK_PASSWORD,
    minlengthText: 'El número de caracteres es menor al permitido. ',
    minlengthTextNew: 'El mensaje debe contener mínimo 10 caracteres.',
    maxlength: 'El número de caracteres es mayor al permitido. ',
    confirm_password: 'Las contraseñas no coinciden. Vuelve a intentarlo. ',
    equalsIdentification: WEAK_PASSWORD,
    check: 'Campo requerido. ',
    checkBoxes: 'Selecciona al menos un canal de contacto. ',
    checkNumTarjeta: 'Lo sentimos, los datos ingresados de tu tarjeta no son válidos.',
    checkFormatoFv: 'El formato de MM/AA es incorrecto.',
    checkFechaVencimiento: 'La fecha de vencimiento es incorrecta.',
    checkCodigoSeguridad: 'El código de seguridad de la tarjeta no es válido.',
    textUppercase: WEAK_PASSWORD,
    textContainsNumbers: WEAK_PASSWORD,
    greaterThanZero: unbroken('El valor ingresado es menor al permitido. Inténtalo nuevamente. '),
  },
};
