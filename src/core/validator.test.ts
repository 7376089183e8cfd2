import { type ValidationRules, Validator } from './validator';

const message = (value: unknown, rules: ValidationRules) =>
  Validator.validate(value, rules).errorMessage;

const WEAK = 'Tu contraseña no cumple con los criterios de seguridad. Vuelve a intentarlo. ';

it('tells the first failing rule, in the order in which the rules are written', () => {
  const rules = { maxlength: 50, letters: true, required: true };
  expect(message('', rules)).toBe('Ingresa solo letras. ');
  expect(message(undefined, rules)).toBe('Campo requerido. ');
  expect(Validator.validate('Nuñez', rules)).toEqual({ errorMessage: null, error: false });
  expect(message('', { required: false, email: true })).toBe('Campo requerido. ');
});

it.each<[ValidationRules, passing: unknown[], failing: unknown[]]>([
  [{ required: true }, [' ', 'x'], ['', null, undefined, 'nullable']],
  [
    { letters: true },
    ["Argüello O'Byrne", 'D’Ávila', 'O´Byrne', 'García-Peña', 'Ma. Zoë', 'Nu\u0301n\u0303ez'],
    ['', ' ', "-'.", 'Ana3', 'Ana@'],
  ],
  [{ lettersNotRequired: true }, ['', undefined, "O'Byrne"], ['3', '-']],
  [{ lettersNumbers: true }, ['12E3456'], ['12 34', '']],
  [{ numbers: true }, ['', '12', '12.', '.5'], ['1.2.3', '1,5', '-1']],
  [{ onlynumbers: true }, ['0123'], ['', '1.5']],
  [
    { email: true },
    ['a@b.museum', 'a.b-c@d.e.co', 'a+b%c@d.co'],
    ['a@b.c', 'a@b', 'ñ@b.co', 'a b@c.co'],
  ],
  [{ date: true }, ['2024-03-05'], ['ayer']],
  [{ date: 'DD/MM/YYYY' }, ['05/03/2024'], ['ayer']],
  [{ minlength: 10 }, ['1234567890', undefined], ['123456789']],
  [{ maxlength: 20 }, ['x'.repeat(20)], ['x'.repeat(21)]],
  [{ maxlength: undefined }, ['x'.repeat(999)], []],
  [{ confirm_password: 'Clave.2026' }, ['Clave.2026'], ['clave.2026', '']],
  [{ equalsIdentification: 123 }, ['1234', ''], ['123']],
  [{ equalsIdentification: '' }, ['123'], []],
  [{ check: true }, [true, 'x', 1], [false, '', 0, undefined]],
  [{ checkNumTarjeta: true }, ['4111111111111111', '378282246310005'], ['4111111111111112', '41']],
])('%j', (rules, passing, failing) => {
  expect(passing.filter((value) => Validator.validate(value, rules).error)).toEqual([]);
  expect(failing.filter((value) => !Validator.validate(value, rules).error)).toEqual([]);
});

it.each<[ValidationRules, string | null]>([
  [{ textUppercase: 'abcdefg' }, null],
  [{ textUppercase: 'abcdefgh' }, WEAK],
  [{ textUppercase: 'abcdefgÑ' }, null],
  [{ textContainsNumbers: 'abcdefgh' }, WEAK],
  [{ greaterThanZero: '1' }, null],
  [
    { greaterThanZero: '0.5' },
    'El\u00A0valor\u00A0ingresado\u00A0es\u00A0menor\u00A0al\u00A0permitido.\u00A0Inténtalo\u00A0nuevamente.\u00A0',
  ],
  [{ checkFormatoFv: '12/' }, null],
  [{ checkFormatoFv: '12/2025' }, 'El formato de MM/AA es incorrecto.'],
  [{ checkCodigoSeguridad: { codigoDeSeguridad: '1234', numTarjeta: '378282246310005' } }, null],
  [
    { checkCodigoSeguridad: { codigoDeSeguridad: '1234', numTarjeta: '4111111111111111' } },
    'El código de seguridad de la tarjeta no es válido.',
  ],
])('looks at the parameter itself: %j', (rules, expected) => {
  expect(message('', rules)).toBe(expected);
});

it('takes a card until the end of its last month', () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 31, 23, 59) });
  const expiry = (text: string) => Validator.validate('', { checkFechaVencimiento: text }).error;
  expect(['03/26', '02/26', '13/27', '01/27'].map(expiry)).toEqual([false, true, true, false]);
  jest.useRealTimers();
});

it('answers at once for a long text that is no address', () => {
  const start = performance.now();
  expect(message(`a@b.${'b'.repeat(80)}1`, { email: true })).not.toBeNull();
  expect(message(`${'1'.repeat(6000)}x`, { numbers: true })).not.toBeNull();
  expect(message(`${' a'.repeat(3000)}1`, { letters: true })).not.toBeNull();
  expect(performance.now() - start).toBeLessThan(50);
});

it('judges every field of a form', () => {
  const form = {
    name: { value: '', required: true },
    mail: { value: 'x', email: true },
    town: { value: 'Cali', letters: true },
  };
  expect(Validator.validateAll(form)).toEqual({
    name: { errorMessage: 'Campo requerido. ', error: true },
    mail: { errorMessage: 'El campo debe ser un email válido. ', error: true },
    town: { errorMessage: null, error: false },
  });
});
