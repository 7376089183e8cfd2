import {
  AsignarBase64,
  GetKinship,
  MapearIdentificacionUsuarios,
  nameOfBeneficiary,
} from '@/core/beneficiaries';
import { GlobalData } from '@/core/global-data';
import { limpiarNombre } from '@/core/names';
import { capitalizeWithException } from '@/core/text';
import { consultarFotosUsuario } from '@/session/portraits';
import type { ContractBeneficiary } from '@/session/records';
import { consultarBeneficiario } from './persons';
import { contractOf, type PlanEntry } from './plan-entry';

const HOLDER = 'TITULAR';

/** A person whom the contract covers, ready to be read. */
export interface CoveredPerson {
  tipoId: string;
  id: string;
  name: string;
  relationship: string;
  photo: string;
  state: string;
  plans: string;
}

async function plansOf(person: ContractBeneficiary): Promise<string> {
  const { contrato = [] } = await consultarBeneficiario({
    tipoId: person.tipoidentificacionbeneficiario,
    numId: person.numidentificacionbeneficiario,
  });
  return contrato
    .map(({ informacionBasicaContrato: { nombreProducto, nombrePlan } }) => {
      return `${nombreProducto} ${nombrePlan}`;
    })
    .join(', ');
}

/** The holder first, the others in the contract's order. */
export async function readCoveredPeople(plan: PlanEntry): Promise<CoveredPerson[]> {
  const people = contractOf(plan).informacionBeneficiarios;
  if (!people) throw new Error('El contrato no tiene personas');
  const [plans, { data: portraits }] = await Promise.all([
    Promise.all(people.map(plansOf)),
    consultarFotosUsuario(MapearIdentificacionUsuarios(people)),
  ]);
  const views = AsignarBase64(portraits, people).map((person, at) => ({
    tipoId: person.tipoidentificacionbeneficiario,
    id: person.numidentificacionbeneficiario,
    name: (limpiarNombre(nameOfBeneficiary(person)) || '').trim(),
    relationship: GetKinship(person.parentesco),
    photo: person.urlPhoto ?? GlobalData.StringConstants.IMAGEN_PERFIL_DEFAULT,
    state: capitalizeWithException((person.estadoBeneficiarioContrato ?? '').trim(), []),
    plans: plans[at],
  }));
  const holder = views.find(({ relationship }) => relationship === HOLDER);
  return holder ? [holder, ...views.filter((view) => view !== holder)] : views;
}
