import { isNoBeneficiaryOfContract } from '@/session/access-by-day';
import { ObserverContracts } from '@/session/observer-contracts';
import type { ContractBeneficiary } from '@/session/records';
import { signedInDocument } from '@/session/signed-in-person';
import { Refusal } from '@/shell/screen/access';
import { validarBeneficiariosMiCarne } from './allowed-people';

const allowedPeople = () =>
  new Promise<ContractBeneficiary[]>((resolve, reject) => {
    const { informacionBeneficiarios = [] } = ObserverContracts.contractSelected;
    validarBeneficiariosMiCarne(informacionBeneficiarios, (people, isError) =>
      isError ? reject(new Error('No se pudo consultar a una persona')) : resolve(people ?? []),
    ).catch(reject);
  });

/** Whose cards the member may see: a holder his family's, a beneficiary his own. */
export async function readCardPeople(): Promise<ContractBeneficiary[]> {
  const people = await allowedPeople();
  if (people.length === 0) throw new Refusal('notAccess');
  const own = String((await signedInDocument()).numIdentificacion);
  const isOwn = (person: ContractBeneficiary) => person.numidentificacionbeneficiario === own;
  const mayCare = await isNoBeneficiaryOfContract();
  return people
    .filter((person) => mayCare || isOwn(person))
    .sort((one, other) =>
      one.tipoidentificacionbeneficiario.localeCompare(other.tipoidentificacionbeneficiario),
    );
}
