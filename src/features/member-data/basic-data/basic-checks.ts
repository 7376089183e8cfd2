import { byRules } from '@/shell/forms/use-fields';
import { isOnePiece } from './change-request';

const NAME = byRules({ required: true, maxlength: 50, letters: true });
const SECOND_NAME = byRules({ maxlength: 50, lettersNotRequired: true });

const hasNumber = byRules({ required: true, maxlength: 20 });

const DOCUMENT_NUMBER = (text: string) =>
  hasNumber(text) ?? (isOnePiece(text) ? null : 'El número no puede tener los signos @ ni |.');

/** What keeps the form from being sent. */
export const FINAL_CHECKS = {
  labelTipoDocumento: byRules({ required: true }),
  numDocumento: DOCUMENT_NUMBER,
  primerNombre: NAME,
  segundoNombre: SECOND_NAME,
  primerApellido: NAME,
  segundoApellido: SECOND_NAME,
};

/** The same while the member types. */
export const CHECKS = {
  ...FINAL_CHECKS,
  primerNombre: byRules({ maxlength: 50, letters: true, required: true }),
};

export const CHECKED = Object.keys(CHECKS) as (keyof typeof CHECKS)[];

/** The fields to type in, from top to bottom. */
export const TYPED = [
  { name: 'numDocumento', label: 'Número de documento', required: true },
  { name: 'primerNombre', label: 'Primer nombre', required: true, autoComplete: 'given-name' },
  { name: 'segundoNombre', label: 'Segundo nombre', autoComplete: 'additional-name' },
  { name: 'primerApellido', label: 'Primer apellido', required: true, autoComplete: 'family-name' },
  { name: 'segundoApellido', label: 'Segundo apellido' },
] as const;
