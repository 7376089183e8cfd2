import { isNoBeneficiaryOfContract } from '@/session/access-by-day';
import { validateDueDate } from '@/session/access-by-instant';
import { ObserverContracts } from '@/session/observer-contracts';
import type { ContractBeneficiary } from '@/session/records';
import { storedPerson } from '@/session/signed-in-person';
import { Refusal } from '@/shell/screen/access';

export const keyOf = (person: ContractBeneficiary) =>
  `${person.tipoidentificacionbeneficiario} ${person.numidentificacionbeneficiario}`;

export const isHolder = ({ tipoUsuario }: ContractBeneficiary) =>
  tipoUsuario.toUpperCase() === 'TITULAR';

/** Who has left the contract stays covered until his last day. */
const isCovered = (person: ContractBeneficiary) =>
  ['ACTIVO', 'RETIRADO'].includes(person.estadoBeneficiarioContrato) &&
  validateDueDate(person.fechaInicioVigencia, person.fechaFinVigencia);

/** For whom the member may act, the holder first. */
export async function findTravellers(): Promise<ContractBeneficiary[]> {
  const { informacionBeneficiarios: people = [] } = ObserverContracts.contractSelected;
  const persona = await storedPerson();
  if (!persona) throw new Error('Faltan datos de la persona');
  const own = String(persona.datosBasicosGenericos.numIdentificacion);
  const isOwn = (person: ContractBeneficiary) =>
    String(person.numidentificacionbeneficiario) === own;
  const seesOnlyHimself =
    people.find(isOwn)?.codigoTipoUsuario === '1' || !(await isNoBeneficiaryOfContract());
  return people
    .filter((person) => isCovered(person) && (isOwn(person) || !seesOnlyHimself))
    .sort((one, other) => Number(isHolder(other)) - Number(isHolder(one)));
}

/** The same people, for the lists to choose from. A contract without people is refused. */
export async function readTravellers(): Promise<ContractBeneficiary[]> {
  if (!ObserverContracts.contractSelected.informacionBeneficiarios?.length) {
    throw new Refusal('notAccess');
  }
  return findTravellers();
}
