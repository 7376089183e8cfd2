import { isNoBeneficiaryOfContract } from '@/session/access-by-day';
import { ObserverContracts } from '@/session/observer-contracts';
import { isSameContract } from '@/session/records';
import type { AccessCheck } from '@/shell/screen/access';

/** One of the member's plans, as its screens hand it to one another. */
export interface PlanEntry {
  famUsr: string;
  idProduct: string;
  idPlan: string;
  planName: string;
  contratoNumber: string;
}

export const readPlans = (): PlanEntry[] =>
  ObserverContracts.contracts.map(({ famUsr, idProduct, idPlan, namePlan, numContrato }) => {
    return { famUsr, idProduct, idPlan, planName: namePlan, contratoNumber: numContrato };
  });

/** What tells the plan's contract from another family's with the same number. */
export const idOf = ({ contratoNumber, famUsr }: PlanEntry) => ({
  numContrato: contratoNumber,
  famUsr,
});

export function contractOf(plan: PlanEntry) {
  const contract = ObserverContracts.contracts.find((held) => isSameContract(held, idOf(plan)));
  if (!contract) throw new Error('El plan no es del miembro');
  return contract;
}

/**
 * Only a family's own holder may look after its people and its letters. The holder of another family of
 * the contract is refused.
 */
export const isNoBeneficiaryOf = (plan: PlanEntry): AccessCheck => [
  () => isNoBeneficiaryOfContract(contractOf(plan)),
  'notAccessBeneficiario',
];
