import { NumberOfTypeDocument } from '@/core/document-type-codes';
import {
  type Fields,
  readAt,
  readKnown,
  readList,
  readNeededList,
  readNumber,
  readRecord,
  readText,
  readTexts,
} from '@/core/read';
import { getValueFromAsyncStorage, setValueFromAsyncStorage } from '@/core/stored-values';
import { type DocumentType, queryDocumentTypes } from '@/services/document-types';
import { queryPatientBasic, queryPatientContactInformation } from './patients';
import { type PersonDocument, signedInDocument } from './signed-in-person';

type ContactSystem =
  'CELULAR_CONTACTO_PRINCIPAL' | 'TELEFONO_CONTACTO_PRINCIPAL' | 'CELULAR' | 'CORREO_ELECTRONICO';

const readPlace = (place: unknown) => readKnown(place, 'code', 'name');

const readAddress = (address: Fields) => ({
  ...address,
  ...readKnown(address, 'code', 'use', 'text'),
  city: readPlace(address.city),
  state: readPlace(address.state),
  country: readPlace(address.country),
});

const readContact = (contact: Fields) => ({
  ...contact,
  ...readKnown(contact, 'system', 'use', 'code', 'value'),
});

/** A single entry may come without its list. Undefined when nothing came. */
const readEntries = <Entry>(sent: unknown, read: (entry: Fields) => Entry) =>
  sent ? readList(sent).map(read) : undefined;

/** A lone entry may be the type or the number: then the document that was asked about stands in. */
function readDocument(sent: unknown, asked: PersonDocument) {
  const both = readList(sent);
  const [type, number] = both.length > 1 ? both : [];
  return [
    { ...type, value: readText(type?.value) || asked.tipoIdentificacion },
    { ...number, value: readText(number?.value) || String(asked.numIdentificacion) },
  ];
}

function readPerson(known: Fields, contact: Fields, asked: PersonDocument) {
  const names = readAt(known, 'name', 'name');
  return {
    ...known,
    ...readKnown(known, 'id', 'birthDate', 'gender'),
    /** The document's type, as "CC", then its number. */
    identifier: readDocument(known.identifier, asked),
    name: { name: readKnown(names, 'firstName', 'secondName', 'firstFamily', 'secondFamily') },
    maritalStatus: readKnown(known.maritalStatus, 'code', 'display'),
    age: readNumber(known.age),
    address: readEntries(contact.address, readAddress),
    telecom: readEntries(contact.telecom, readContact),
    extension: readEntries(known.extension, readRecord<{ valueAddress: object }>),
  };
}

/** A person as the back office knows him. What it doesn't know is null, and is sent back as null. */
export type CoverPerson = ReturnType<typeof readPerson>;

/** A name that somebody doesn't have may be missing, or come as the word "undefined". */
export function namesOf({ name: { name } }: CoverPerson) {
  const read = (part: unknown) => readText(part).replace(/^undefined$/, '');
  return {
    firstName: read(name.firstName),
    secondName: read(name.secondName),
    firstFamily: read(name.firstFamily),
    secondFamily: read(name.secondFamily),
  };
}

function labelOf(code: string, types: readonly DocumentType[]): string | undefined {
  const number = NumberOfTypeDocument(code);
  return types.find(({ idSM }) => Number(idSM) === number)?.label;
}

/** Only for the signed-in member's document type: payer forms show this label as his. */
async function storeLabel(code: string): Promise<void> {
  const types = await getValueFromAsyncStorage<DocumentType[]>('listaTiposDeDocumento');
  const label = labelOf(code, types ?? []);
  if (label) await setValueFromAsyncStorage('labelTipoDocumento', label);
}

const isSamePerson = (a: PersonDocument, b: PersonDocument) =>
  a.tipoIdentificacion === b.tipoIdentificacion &&
  String(a.numIdentificacion) === String(b.numIdentificacion);

/** The back office may write a number with capitals, signs or zeros that nobody types, or without them. */
const bareNumber = (number: unknown) =>
  String(number)
    .toUpperCase()
    .replace(/[^\p{L}\p{N}]/gu, '')
    .replace(/^0+/, '');

const isSameNumber = (a: unknown, b: unknown) => bareNumber(a) === bareNumber(b);

/** A person's record with his contact data; nothing when it can't be had, or is somebody else's. */
export async function getDataPersonCoverage(
  person?: PersonDocument,
): Promise<CoverPerson | undefined> {
  try {
    const member = await signedInDocument();
    const asked = person ?? member;
    const [basic, contact] = await Promise.all([
      queryPatientBasic(asked),
      queryPatientContactInformation(asked),
    ]);
    const [known] = readNeededList(readAt(basic.data, 'data'));
    if (!known) return undefined;
    const record = readPerson(known, readRecord(contact.data), asked);
    const [{ value: documentType }, { value: documentNumber }] = record.identifier;
    if (!isSameNumber(documentNumber, asked.numIdentificacion)) return undefined;
    if (isSamePerson(asked, member)) await storeLabel(documentType).catch(() => {});
    return record;
  } catch {
    return undefined;
  }
}

/** A person's contact means by kind; his landlines with the newest, which has the highest code, first. */
export async function getDataFilterContact(telecom: unknown) {
  const means = readList(telecom).map((one) => readTexts(one, 'system', 'use', 'code', 'value'));
  const first = (wanted: ContactSystem) => means.find(({ system }) => system === wanted);
  return {
    celular: first('CELULAR_CONTACTO_PRINCIPAL'),
    celuarCover: first('TELEFONO_CONTACTO_PRINCIPAL'),
    celularSecundario: first('CELULAR'),
    correo: first('CORREO_ELECTRONICO'),
    telefonos: means
      .filter(
        ({ system, use }) => system === 'TELEFONO_CONTACTO_PRINCIPAL' && use === 'RESIDENCIAL',
      )
      .sort((a, b) => Number(b.code) - Number(a.code)),
  };
}

export async function getDeslabelTipeDocument(code: string): Promise<string | undefined> {
  return labelOf(code, (await queryDocumentTypes())?.data ?? []);
}
