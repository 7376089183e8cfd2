import { straightApostrophes } from '@/core/names';
import { byRules, ofName } from '@/shell/forms/use-fields';
import type { BasicFields } from './basic-data';
import { isOnePiece } from './change-request';

const NAME = byRules({ required: true, maxlength: 50, letters: true });
const SECOND_NAME = byRules({ maxlength: 50, lettersNotRequired: true });

const hasNumber = byRules({ required: true, maxlength: 20 });

const DOCUMENT_NUMBER = (text: string) =>
  hasNumber(text) ?? (isOnePiece(text) ? null : 'El número no puede tener los signos @ ni |.');

/** A name on record may stay as it is, whatever it is made of: only another one is checked. */
const unlessKnown = (known: string, check: typeof NAME) =>
  ofName((name) => (name && name === straightApostrophes(known) ? null : check(name)));

/** What keeps the form from being sent. */
export const finalChecks = (known: BasicFields) => ({
  labelTipoDocumento: byRules({ required: true }),
  numDocumento: DOCUMENT_NUMBER,
  primerNombre: unlessKnown(known.primerNombre, NAME),
  segundoNombre: unlessKnown(known.segundoNombre, SECOND_NAME),
  primerApellido: unlessKnown(known.primerApellido, NAME),
  segundoApellido: unlessKnown(known.segundoApellido, SECOND_NAME),
});

/** While the member types, a first name's faults are told in another order, on purpose. */
export const typingChecks = (known: BasicFields) => ({
  ...finalChecks(known),
  primerNombre: unlessKnown(
    known.primerNombre,
    byRules({ maxlength: 50, letters: true, required: true }),
  ),
});

/** The fields to type in, from top to bottom. */
export const TYPED = [
  { name: 'numDocumento', label: 'Número de documento', required: true },
  { name: 'primerNombre', label: 'Primer nombre', required: true, autoComplete: 'given-name' },
  { name: 'segundoNombre', label: 'Segundo nombre', autoComplete: 'additional-name' },
  { name: 'primerApellido', label: 'Primer apellido', required: true, autoComplete: 'family-name' },
  { name: 'segundoApellido', label: 'Segundo apellido' },
] as const;
