import { GetKinship, type IdentifiedBeneficiary, nameOfBeneficiary } from '@/core/beneficiaries';
import { limpiarNombre } from '@/core/names';
import { capitalizeWithException } from '@/core/text';
import type { ContractBeneficiary } from '@/session/records';
import { consultarBeneficiario } from './persons';
import { contractOf, type PlanEntry } from './plan-entry';

const HOLDER = 'TITULAR';

/** A person whom the contract covers, ready to be read. */
export interface CoveredPerson extends IdentifiedBeneficiary {
  name: string;
  relationship: string;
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
  const plans = await Promise.all(people.map(plansOf));
  const views = people.map((person, at) => ({
    tipoidentificacionbeneficiario: person.tipoidentificacionbeneficiario,
    numidentificacionbeneficiario: person.numidentificacionbeneficiario,
    name: (limpiarNombre(nameOfBeneficiary(person)) || '').trim(),
    relationship: GetKinship(person.parentesco),
    state: capitalizeWithException((person.estadoBeneficiarioContrato ?? '').trim(), []),
    plans: plans[at],
  }));
  const holder = views.find(({ relationship }) => relationship === HOLDER);
  return holder ? [holder, ...views.filter((view) => view !== holder)] : views;
}
