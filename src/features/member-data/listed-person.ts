import { isInHisCare } from '@/session/own-people';
import type { PersonDocument } from '@/session/signed-in-person';
import type { AccessCheck } from '@/shell/screen/access';

/** One of the contract's people, as the screen that lists them knows him. */
export interface ListedPerson {
  tipoId: string;
  id: string;
  name?: string;
  relationship?: string;
}

/** The person that a route names. Even half a document means somebody else than the member. */
export function listedIn({ tipoId, id }: Partial<ListedPerson>): ListedPerson | undefined {
  const isNamed = (tipoId ?? id) != null;
  return isNamed ? { tipoId: tipoId ?? '', id: id ?? '' } : undefined;
}

export const documentOf = ({ tipoId, id }: ListedPerson): PersonDocument => ({
  tipoIdentificacion: tipoId,
  numIdentificacion: id,
});

/** Pages open these screens, too, and may name anybody. Without a person they are about the member. */
export const personChecks = (person?: ListedPerson): AccessCheck[] =>
  person ? [[() => isInHisCare(documentOf(person)), 'sinPermisos']] : [];
