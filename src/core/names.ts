import { capitalizeFirstLetter } from './text';

/** The back office joins the parts of a name with underscores and commas. */
const withBlanks = (text: string) => text.replace(/[_,]/g, ' ');

export function limpiarNombre(name?: string | null): string | false {
  return name ? withBlanks(name) : false;
}

/** "MORALES_PEÑA,ELENA_" becomes "ELENA MORALES PEÑA". */
export function ordenarNombreApellido(text: string): string {
  return withBlanks(text.split(',').reverse().join(',')).replace(/\s+/g, ' ').trim();
}

export function convertFirstUpperAndLowerCase(text = ''): string {
  return text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();
}

/** Phones and people write an apostrophe as ’, ‘ or ´. Older back offices only know the straight one. */
export const straightApostrophes = (name: string) => name.replace(/[‘’´]/g, "'");

const ACUTE = 'áéíóúÁÉÍÓÚ';

/** Only the acute accents: ñ and ü are letters of their own. */
export function removeAccents(text: string): string {
  return text.replace(/[áéíóúÁÉÍÓÚ]/g, (letter) => 'aeiouAEIOU'[ACUTE.indexOf(letter)]);
}

/**
 * Whether a text holds what the member searches for. Phones write accents by themselves, the company's lists
 * often have none. Keyboards add a blank after each word that they complete.
 */
export function holdsWords(text: string, words: string): boolean {
  const plain = (one: string) => removeAccents(one.toLowerCase());
  return plain(text).includes(plain(words.trim()));
}

/** Town names arrive with their Ñ broken. */
export function cambiar_letra(text = '', letter = ''): string {
  return text.replace('\uFFFD', letter);
}

const CHANGED_FIELDS: Record<string, string> = {
  SEGAPELLIDO: 'Segundo apellido',
  PRIMAPELLIDO: 'Primer apellido',
  PRIMNOMBRE: 'Primer nombre',
  SEGNOMBRE: 'Segundo nombre',
  FENACIMIENTO: 'Fecha de nacimiento',
  GENERO: 'Género',
  NUMDOC: 'Número de documento',
  TIPDOC: 'Tipo de documento',
};

export function formatFieldNameDataHisctoric(code: string): string {
  return CHANGED_FIELDS[code] ?? capitalizeFirstLetter(code.replace(/_/g, ' '));
}
