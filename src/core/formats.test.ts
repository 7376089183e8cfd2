import { StateAuth } from '@/features/authorisations/consultation/authorisation-states';
import { AsignarBase64, GetKinship } from './beneficiaries';
import {
  NumberOfTypeDocument,
  NumberOfTypeDocumentOther,
  TypeDocumentForNumber,
} from './document-type-codes';
import { convertFormUrlEncodedToJson } from './form-text';
import { ocultSensitivyData } from './masking';
import { formatMoney } from './money';
import {
  cambiar_letra,
  convertFirstUpperAndLowerCase,
  formatFieldNameDataHisctoric,
  limpiarNombre,
  ordenarNombreApellido,
  removeAccents,
} from './names';
import { getTimeInMs } from './time';
import { uuidv4 } from './uuid';

it.each<[text: unknown, parameters: [number?, string?, string?], written: string]>([
  [1234567, [], '$1.234.567'],
  ['999', [], '$999'],
  [1234.5, [], '$1.235'],
  [-1234.5, [], '$-1.235'],
  [-0.4, [], '$-0'],
  ['ninguno', [], '$0'],
  [undefined, [], '$0'],
  [1234.5, [2], '$1.234.50'],
  [1234.567, [2, ','], '$1.234,57'],
  [1.005, [2], '$1.00'],
])('writes the amount %s %j as %s', (amount, parameters, written) => {
  expect(formatMoney(amount, ...parameters)).toBe(written);
});

it.each([
  ['3101234567', '310****567'],
  ['abcdef@correo.co', 'abc***@correo.co'],
  ['abc@correo.co', 'abc@correo.co'],
  ['ab@correo.co', '**@correo.co'],
  ['123456', '123456'],
  ['1234', '****'],
  [3101234567, ''],
])('masks %s as %s', (value, masked) => {
  expect(ocultSensitivyData(value)).toBe(masked);
});

it('reads a form body into a record without inherited members', () => {
  const fields = convertFormUrlEncodedToJson('a=0 & b=x%20y+z & a=1 & __proto__=p');
  expect(Object.entries(fields)).toEqual([
    ['a', '1'],
    ['b', 'x y+z'],
    ['__proto__', 'p'],
  ]);
  expect('toString' in fields).toBe(false);
});

it('numbers the document types', () => {
  expect([NumberOfTypeDocument('PE'), NumberOfTypeDocument('XX')]).toEqual([13, undefined]);
  expect([TypeDocumentForNumber('1'), TypeDocumentForNumber(15), TypeDocumentForNumber(0)]).toEqual(
    ['CC', 'PT', undefined],
  );
  expect(['CC', 'CN', 'PE'].map((code) => NumberOfTypeDocumentOther(code, '0'))).toEqual([
    '01',
    '10',
    undefined,
  ]);
});

it('names kinships and the states of authorisations', () => {
  expect([GetKinship('HI'), GetKinship('P'), GetKinship(null)]).toEqual([
    'HIJO(A)',
    'BENEFICIARIO',
    'BENEFICIARIO',
  ]);
  expect(['NEGADA', 'RADICADO', 'Radicado'].map(StateAuth)).toEqual([
    'En trámite',
    'Radicada',
    undefined,
  ]);
});

it('gives each beneficiary his own portrait', () => {
  const [elena, mateo] = [
    { numidentificacionbeneficiario: '1' },
    { numidentificacionbeneficiario: '2' },
  ];
  expect(AsignarBase64([{ documentNumber: '2', urlPhoto: 'iVBO' }], [elena, mateo])).toEqual([
    elena,
    { ...mateo, urlPhoto: 'data:image/png;base64,iVBO' },
  ]);
});

it('tidies names', () => {
  expect([limpiarNombre('ANA_RUIZ,'), limpiarNombre('')]).toEqual(['ANA RUIZ ', false]);
  expect(ordenarNombreApellido('A_B,C_D')).toBe('C D A B');
  expect(convertFirstUpperAndLowerCase('ÁREA Norte')).toBe('Área norte');
  expect(removeAccents('Ñuñéz Güicán')).toBe('Ñuñez Güican');
  expect(cambiar_letra('NARI\uFFFDO \uFFFD', 'Ñ')).toBe('NARIÑO \uFFFD');
  expect(['GENERO', 'CORREO_ELECTRONICO'].map(formatFieldNameDataHisctoric)).toEqual([
    'Género',
    'Correo Electronico',
  ]);
});

it('counts only the first unit of a time', () => {
  expect(getTimeInMs({ hours: 1, minutes: 30 })).toBe(3_600_000);
  expect(getTimeInMs({ hours: 0, minutes: 5 })).toBe(300_000);
  expect(() => getTimeInMs({})).toThrow('Invalid input');
});

it('makes a new identifier each time', () => {
  expect(uuidv4()).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
  expect(uuidv4()).not.toBe(uuidv4());
});
