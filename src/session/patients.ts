/*
 * Fetches a patient's basic data or contact information by document type and number, through the
 * query cache. One builder makes both requests, and patientQuery pairs each with its cache key.
 * The functions for use outside components and the hooks for screens both go through it, so for
 * the same person they share one entry.
 */
import { useQuery } from '@tanstack/react-query';
import { addressConstant } from '@/core/global-data';
import { queryClient } from '@/core/query-client';
import { queryKeys } from '@/core/query-keys';
import { getTimeInMs } from '@/core/time';
import { queryValue } from '@/services/address';
import { superAxios } from '@/services/super-axios';
import { type PersonDocument, type ShownPerson, signedInDocument } from './signed-in-person';

const patientRequest =
  (path: 'basicData' | 'contactInformation') =>
  async (documentType: string, documentNumber: string | number, signal?: AbortSignal) => {
    // Read at each request rather than once at loading, so a later value of the constant counts.
    const base = addressConstant('MC_URL_BRIMORA_ULVEX');
    const type = queryValue(documentType, false);
    const number = queryValue(documentNumber, false);
    return superAxios().get(
      `${base}user/userManagement/patient/v1.0.0/${path}?identificationType=${type}&identificationNumber=${number}`,
      { headers: { tipoConsulta: 1, 'Content-Type': 'application/json' }, signal },
    );
  };

const getPatientBasic = patientRequest('basicData');
const getPatientContactInformation = patientRequest('contactInformation');

const REQUESTS = { getPatient: getPatientBasic, getPatientContactInformation };

/**
 * The document belongs to the key, so each person has an entry of his own. The number 10100001 and
 * the text '10100001' make different keys, and thus two entries.
 */
const patientQuery = (
  name: keyof typeof REQUESTS,
  documentType: string,
  documentNumber: string | number,
) => ({
  queryKey: [...queryKeys[name], documentType, documentNumber],
  queryFn: ({ signal }: { signal: AbortSignal }) =>
    REQUESTS[name](documentType, documentNumber, signal),
});

/**
 * The stored document is looked up only when no person is given.
 */
async function queryPatient(name: keyof typeof REQUESTS, person?: PersonDocument) {
  const { tipoIdentificacion, numIdentificacion } = person ?? (await signedInDocument());
  return queryClient.query(patientQuery(name, tipoIdentificacion, numIdentificacion));
}

/** Without a person, the signed-in member's data. */
export const queryPatientBasic = (person?: PersonDocument) => queryPatient('getPatient', person);
export const queryPatientContactInformation = (person?: PersonDocument) =>
  queryPatient('getPatientContactInformation', person);

/**
 * Data fetched 10 minutes ago is shown at once and fetched again in the background, being older
 * than 6 minutes; 15 minutes after the last use it is dropped.
 */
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
