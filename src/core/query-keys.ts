import { hashKey, type QueryKey } from '@tanstack/react-query';
import { readRecord } from './read';
import { getTimeInMs } from './time';

export interface QueryRow {
  /** How long an answer is given again without asking. */
  staleTime?: number;
  /** How long an unused answer is kept. */
  gcTime?: number;
  retry?: number;
  /** The answer is about a person: another member's login removes it, and so does the account's deletion. */
  aboutPerson?: true;
  /** Whether the answer holds its data: a refusal may come under a good status, too. */
  hasData?: (body: unknown) => boolean;
}

const hasRecords = (body: unknown) => {
  const { data } = readRecord(body);
  return Array.isArray(data) && data.length > 0;
};

/** The queries whose answers may be saved on the phone and handed to the hosted pages. */
export const SHARED_QUERIES = {
  getDocumentTypes: {
    staleTime: getTimeInMs({ hours: 6 }),
    gcTime: getTimeInMs({ hours: 12 }),
    hasData: hasRecords,
  },
  isValidPerson: { staleTime: 300, gcTime: 30_000, retry: 2, aboutPerson: true },
  contactMethods: {
    staleTime: getTimeInMs({ minutes: 5 }),
    gcTime: getTimeInMs({ hours: 1 }),
    retry: 2,
    aboutPerson: true,
    hasData: hasRecords,
  },
  sendOtp: { staleTime: 0, gcTime: 0 },
  getLocationDetails: {
    staleTime: getTimeInMs({ minutes: 5 }),
    gcTime: getTimeInMs({ hours: 1 }),
    aboutPerson: true,
  },
  getFirestore: { retry: 3 },
  postCover: {
    staleTime: getTimeInMs({ minutes: 6 }),
    gcTime: getTimeInMs({ minutes: 15 }),
    aboutPerson: true,
    // One record may stand for a list of one.
    hasData: (body) => typeof (readRecord(body).coverFamilyResponse ?? undefined) === 'object',
  },
  getPatient: { retry: 3, aboutPerson: true },
  getPatientContactInformation: { retry: 3, aboutPerson: true },
} satisfies Record<string, QueryRow>;

/** All queries: those above, and those whose answers never leave the memory. */
export const QUERIES = {
  ...SHARED_QUERIES,
  // Portraits take some megabytes, too many for the phone's store.
  getPortraits: {
    staleTime: getTimeInMs({ minutes: 5 }),
    gcTime: getTimeInMs({ minutes: 5 }),
    aboutPerson: true,
  },
} satisfies Record<string, QueryRow>;

type QueryName = keyof typeof QUERIES | 'publicBearerToken' | 'privateBearerToken';

const names = [...Object.keys(QUERIES), 'publicBearerToken', 'privateBearerToken'];

/** What a query's key begins with; the values that identify the request follow. */
export const queryKeys = Object.fromEntries(names.map((name) => [name, [name]])) as {
  [Name in QueryName]: [Name];
};

const passwordNumbers = new Map<string, number>();
let lastNumber = 0;
const keysWithPassword = new Set<string>();

/**
 * An answer obtained with a password is only for those who give the same one. Keys can be read on
 * the phone's disk and by pages, so a number that means nothing there stands in for the password.
 */
export function keyWithPassword(key: QueryKey, password?: string | null): QueryKey {
  if (!password) return key;
  if (!passwordNumbers.has(password)) {
    lastNumber += 1;
    passwordNumbers.set(password, lastNumber);
  }
  const numberedKey = [...key, passwordNumbers.get(password)];
  keysWithPassword.add(hashKey(numberedKey));
  return numberedKey;
}

export const isObtainedWithPassword = (queryHash: string) => keysWithPassword.has(queryHash);

export const forgetPasswords = () => passwordNumbers.clear();
