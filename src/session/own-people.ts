import { isNoBeneficiaryOfContract } from './access-by-day';
import { ObserverContracts } from './observer-contracts';
import type { ContractRecord } from './records';
import { type PersonDocument, signedInDocument } from './signed-in-person';

/*
 * Whom the member may ask about. Pages open screens, too, and may name anybody: ask here before anything
 * about the person is read.
 */

/** Type and number in one, as the back office wants them. */
export const joinedDocument = ({ tipoIdentificacion, numIdentificacion }: PersonDocument) =>
  `${tipoIdentificacion}${numIdentificacion}`;

async function isAmong(contracts: readonly ContractRecord[], person: PersonDocument) {
  const people = contracts
    .flatMap(({ informacionBeneficiarios }) => informacionBeneficiarios ?? [])
    .map((one) => one.tipoidentificacionbeneficiario + one.numidentificacionbeneficiario);
  const own = joinedDocument(await signedInDocument());
  return [own, ...people].includes(joinedDocument(person));
}

/** The member himself, or anybody on one of his contracts. */
export const isOnHisContracts = (person: PersonDocument) =>
  isAmong(ObserverContracts.contracts, person);

/** The member himself, or anybody on a contract where he is more than a beneficiary. */
export async function isInHisCare(person: PersonDocument): Promise<boolean> {
  const { contracts } = ObserverContracts;
  const mayCare = await Promise.all(contracts.map((one) => isNoBeneficiaryOfContract(one)));
  return isAmong(
    contracts.filter((_, at) => mayCare[at]),
    person,
  );
}
