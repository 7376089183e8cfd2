import { useEffect, useState } from 'react';
import { GlobalData } from '@/core/global-data';
import { getMultipleValuesInAsyncStorage, getValueFromAsyncStorage } from '@/core/stored-values';
import type { AccountDocument } from './account-services';
import type { PersonaRecord } from './records';

export interface PersonDocument {
  tipoIdentificacion: string;
  /** A number made only of digits comes out of the store as a number. */
  numIdentificacion: string | number;
}

/** As screens name the same two. */
export interface ShownPerson {
  documentType: string;
  documentNumber: string | number;
}

export async function signedInDocument(): Promise<PersonDocument> {
  const stored = await getMultipleValuesInAsyncStorage(['tipoIdentificacion', 'identificacion']);
  return {
    tipoIdentificacion: stored.tipoIdentificacion as string,
    numIdentificacion: stored.identificacion as string | number,
  };
}

/** The same, as the services about accounts take them. */
export async function memberDocument(): Promise<AccountDocument> {
  const { tipoIdentificacion, numIdentificacion } = await signedInDocument();
  return { documentType: tipoIdentificacion, documentNumber: String(numIdentificacion) };
}

/** The identifier to save something under. Throws if there is none: it could be saved for somebody else. */
export async function memberId(): Promise<string> {
  const id = await getValueFromAsyncStorage(GlobalData.StringConstants.KEY_USER_ID);
  if (id === null) throw new Error('La cuenta no tiene identificador');
  return String(id);
}

export const storedPerson = () => getValueFromAsyncStorage<PersonaRecord>('persona');

/** The signed-in person's record, as it was when the screen opened; null until it is read. */
export function useGetDataOfPerson(): { persona: PersonaRecord | null } {
  const [persona, setPersona] = useState<PersonaRecord | null>(null);
  useEffect(() => {
    storedPerson().then(setPersona, () => {});
  }, []);
  return { persona };
}
