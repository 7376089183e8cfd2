import { ObserverContracts } from '@/session/observer-contracts';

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
