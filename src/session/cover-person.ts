import { NumberOfTypeDocument } from '@/core/document-type-codes';
import { readAt, readList, readNeededList, readRecord, readText, readTexts } from '@/core/read';
import { getValueFromAsyncStorage, setValueFromAsyncStorage } from '@/core/stored-values';
import { type DocumentType, queryDocumentTypes } from '@/services/document-types';
import { queryPatientBasic, queryPatientContactInformation } from './patients';
import { type PersonDocument, signedInDocument } from './signed-in-person';

interface Place {
  code: string;
  name: string;
}

interface PersonAddress {
  code: string;
  use: string;
  text: string;
  city: Place;
  state: Place;
  country: Place;
}

export interface PersonTelecom {
  system:
    | 'CELULAR_CONTACTO_PRINCIPAL'
    | 'TELEFONO_CONTACTO_PRINCIPAL'
    | 'CELULAR'
    | 'CORREO_ELECTRONICO';
  use: string;
  code: string;
  value: string;
}

interface Names {
  firstName: string;
  secondName: string;
  firstFamily: string;
  secondFamily: string;
}

/** A person as the back office knows him. */
export interface CoverPerson {
  id: string;
  /** The document's type, as "CC", then its number. */
  identifier: { type: string; value: string }[];
  name: { name: Partial<Names> };
  birthDate: string;
  gender: 'M' | 'F';
  maritalStatus: { code: string; display: string };
  age: number;
  address?: PersonAddress[];
  telecom?: PersonTelecom[];
  extension?: { valueAddress?: { city: Place; state: Place } }[];
}

/** A name that somebody doesn't have may be missing, or come as the word "undefined". */
export function namesOf({ name: { name } }: CoverPerson): Names {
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

/** Payer forms show the label as the signed-in member's own. */
async function storeLabel(code: string): Promise<void> {
  const types = await getValueFromAsyncStorage<DocumentType[]>('listaTiposDeDocumento');
  const label = labelOf(code, types ?? []);
  if (label) await setValueFromAsyncStorage('labelTipoDocumento', label);
}

/** What there is one of may come without its list; what there is none of stays unknown. */
const listIn = <Entry>(sent: unknown) => (sent ? readList<Entry>(sent) : undefined);

const isSamePerson = (a: PersonDocument, b: PersonDocument) =>
  a.tipoIdentificacion === b.tipoIdentificacion &&
  String(a.numIdentificacion) === String(b.numIdentificacion);

/** A person's record with his contact data; nothing when it can't be had. */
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
    const [known] = readNeededList<CoverPerson>(readAt(basic.data, 'data'));
    const { address, telecom } = readRecord(contact.data);
    const record: CoverPerson = {
      ...known,
      name: { name: readRecord<Names>(readAt(known, 'name', 'name')) },
      address: listIn(address),
      telecom: listIn(telecom),
    };
    const [{ value: documentType }] = record.identifier;
    if (isSamePerson(asked, member)) await storeLabel(documentType).catch(() => {});
    return record;
  } catch {
    return undefined;
  }
}

/** A person's contact means by kind; his landlines with the newest, which has the highest code, first. */
export async function getDataFilterContact(telecom: unknown) {
  const means = readList(telecom).map((one) => readTexts(one, 'system', 'use', 'code', 'value'));
  const first = (wanted: PersonTelecom['system']) => means.find(({ system }) => system === wanted);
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
