import { readBirthDate } from '@/core/dates';
import { convertFirstUpperAndLowerCase } from '@/core/names';
import { queryDocumentTypes } from '@/services/document-types';
import {
  type CoverPerson,
  getDataPersonCoverage,
  getDeslabelTipeDocument,
  namesOf,
} from '@/session/cover-person';
import type { PersonDocument } from '@/session/signed-in-person';

/** What the member asks to have changed, as it stands in the form. */
export interface BasicFields {
  tipoDocumento: string;
  labelTipoDocumento: string;
  numDocumento: string;
  primerNombre: string;
  segundoNombre: string;
  primerApellido: string;
  segundoApellido: string;
  /** "DD/MM/YYYY" */
  fechaNacimiento: string;
  /** "F", "M", or nothing while it isn't known. */
  genero: string;
}

export interface BasicData {
  person: CoverPerson;
  fields: BasicFields;
}

export const birthDateOf = ({ birthDate }: CoverPerson) =>
  readBirthDate(birthDate)?.format('DD/MM/YYYY') ?? '';

/** One of the lists has an old name for the minors' document. */
const documentLabel = (label: string) =>
  label.toLowerCase() === 'tarjeta de identificacion' ? 'Tarjeta de identidad' : label;

export async function readDocumentTypes() {
  const { data } = await queryDocumentTypes();
  return data.map(({ code, label }) => ({ code, label: documentLabel(label) }));
}

/** Without a document, the signed-in member's data. */
export async function readBasicData(document?: PersonDocument): Promise<BasicData> {
  const person = await getDataPersonCoverage(document);
  if (!person) throw new Error('No se encontró a la persona');
  const [{ value: type }, { value: number }] = person.identifier;
  const label = await getDeslabelTipeDocument(type).catch(() => undefined);
  const { firstName, secondName, firstFamily, secondFamily } = namesOf(person);
  return {
    person,
    fields: {
      tipoDocumento: type,
      labelTipoDocumento: label ? convertFirstUpperAndLowerCase(documentLabel(label)) : type,
      numDocumento: String(number),
      primerNombre: firstName,
      segundoNombre: secondName,
      primerApellido: firstFamily,
      segundoApellido: secondFamily,
      fechaNacimiento: birthDateOf(person),
      genero: ['F', 'M'].find((one) => one === person.gender) ?? '',
    },
  };
}
