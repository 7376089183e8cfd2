import { useQuery } from '@tanstack/react-query';
import { NumberOfTypeDocument } from '@/core/document-type-codes';
import { addressConstant } from '@/core/global-data';
import { queryClient } from '@/core/query-client';
import { queryKeys } from '@/core/query-keys';
import { getValueFromAsyncStorage, setValueFromAsyncStorage } from '@/core/stored-values';
import { getTimeInMs } from '@/core/time';
import { queryValue } from '@/services/address';
import { type DocumentType, queryDocumentTypes } from '@/services/document-types';
import { superAxios } from '@/services/super-axios';
import { type PersonDocument, type ShownPerson, signedInDocument } from './signed-in-person';

interface Place {
  code: string;
  name: string;
}

export interface PersonAddress {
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

/** A person as the back office knows him. */
export interface CoverPerson {
  id: string;
  /** The document's type, as "CC", then its number. */
  identifier: { type: string; value: string }[];
  name: {
    name: { firstName: string; secondName: string; firstFamily: string; secondFamily: string };
  };
  birthDate: string;
  gender: 'M' | 'F';
  maritalStatus: { code: string; display: string };
  age: number;
  address?: PersonAddress[];
  telecom?: PersonTelecom[];
  extension?: { valueAddress?: { city: Place; state: Place } }[];
}

const patientRequest =
  (path: 'basicData' | 'contactInformation') =>
  async (documentType: string, documentNumber: string | number, signal?: AbortSignal) => {
    const base = addressConstant('MC_URL_BRIMORA_ULVEX');
    const type = queryValue(documentType, false);
    const number = queryValue(documentNumber, false);
    return superAxios().get(
      `${base}user/userManagement/patient/v1.0.0/${path}?identificationType=${type}&identificationNumber=${number}`,
      { headers: { tipoConsulta: 1, 'Content-Type': 'application/json' }, signal },
    );
  };

export const getPatientBasic = patientRequest('basicData');
export const getPatientContactInformation = patientRequest('contactInformation');

const REQUESTS = { getPatient: getPatientBasic, getPatientContactInformation };

const patientQuery = (
  name: keyof typeof REQUESTS,
  documentType: string,
  documentNumber: string | number,
) => ({
  queryKey: [...queryKeys[name], documentType, documentNumber],
  queryFn: ({ signal }: { signal: AbortSignal }) =>
    REQUESTS[name](documentType, documentNumber, signal),
});

async function queryPatient(name: keyof typeof REQUESTS, person?: PersonDocument) {
  const { tipoIdentificacion, numIdentificacion } = person ?? (await signedInDocument());
  return queryClient.query(patientQuery(name, tipoIdentificacion, numIdentificacion));
}

/** Without a person, the signed-in member's data. */
export const queryPatientBasic = (person?: PersonDocument) => queryPatient('getPatient', person);
export const queryPatientContactInformation = (person?: PersonDocument) =>
  queryPatient('getPatientContactInformation', person);

const ON_SCREENS = {
  staleTime: getTimeInMs({ minutes: 6 }),
  gcTime: getTimeInMs({ minutes: 15 }),
};

export const usePatientBasic = ({ documentType, documentNumber }: ShownPerson) =>
  useQuery({ ...patientQuery('getPatient', documentType, documentNumber), ...ON_SCREENS });

export const usePatientContactInformation = ({ documentType, documentNumber }: ShownPerson) =>
  useQuery({
    ...patientQuery('getPatientContactInformation', documentType, documentNumber),
    ...ON_SCREENS,
  });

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
    const { address, telecom } = contact.data;
    const record: CoverPerson = { ...basic.data.data[0], address, telecom };
    const [{ value: documentType }] = record.identifier;
    if (isSamePerson(asked, member)) await storeLabel(documentType).catch(() => {});
    return record;
  } catch {
    return undefined;
  }
}

/** A person's contact means by kind; his landlines with the newest, which has the highest code, first. */
export async function getDataFilterContact(telecom: readonly PersonTelecom[]) {
  const first = (wanted: PersonTelecom['system']) =>
    telecom.find(({ system }) => system === wanted);
  return {
    celular: first('CELULAR_CONTACTO_PRINCIPAL'),
    celuarCover: first('TELEFONO_CONTACTO_PRINCIPAL'),
    celularSecundario: first('CELULAR'),
    correo: first('CORREO_ELECTRONICO'),
    telefonos: telecom
      .filter(
        ({ system, use }) => system === 'TELEFONO_CONTACTO_PRINCIPAL' && use === 'RESIDENCIAL',
      )
      .sort((a, b) => Number(b.code) - Number(a.code)),
  };
}

export async function getDeslabelTipeDocument(code: string): Promise<string | undefined> {
  return labelOf(code, (await queryDocumentTypes())?.data ?? []);
}
