import type { MetodoPagoRecord } from '@/services/payment-methods';
import { ObserverContracts } from '@/session/observer-contracts';
import type { CaratulaContrato, PaidPlan } from './plans';

/** What the screen of the saved cards works with. */
export interface CardsAndPlans {
  cards: MetodoPagoRecord[];
  plans: CaratulaContrato[];
}

const isEstadoContratoValido = (state: string) => ['HABILITADO', 'LIQUIDADO'].includes(state);
const isTitular = (role = '') => role.toUpperCase().includes('TITULAR');
const isBeneficiary = (role: string) => role.toUpperCase() === 'BENEFICIARIO';
const isPaidByOthers = (type = '') => ['CORTESIA', 'COLECTIVO'].includes(type);

/** Automatic debit is explained only to those who could have it. */
export const puedeVerSeccionPagoAutomatico = () =>
  ObserverContracts.contracts.some(
    (contract) =>
      isTitular(contract.nameRol) &&
      isEstadoContratoValido(contract.nameStateContract) &&
      !isPaidByOthers(contract.tipoContrato) &&
      contract.specialAgreement !== true,
  );

export const esUsuarioTitularEnAlgunContrato = (plans: readonly CaratulaContrato[]) =>
  plans.length > 0
    ? plans.some(({ nameRol }) => isTitular(nameRol))
    : isTitular(ObserverContracts.contractSelected.nameRol);

/** Which plans a card pays, which it could pay, and what the member may do with it. */
export function rulesOf({ cards, plans }: CardsAndPlans, card: MetodoPagoRecord) {
  const isPaidBy =
    ({ idMetodoPago }: MetodoPagoRecord) =>
    (plan: CaratulaContrato): plan is PaidPlan =>
      plan.domiciliacion?.idMetodoPago === idMetodoPago;
  const isPaidHere = isPaidBy(card);
  const paid = plans.filter(isPaidHere);
  const pays = paid.length > 0;

  const valid = plans.filter(({ estadoContrato }) => isEstadoContratoValido(estadoContrato));
  const associated = valid.filter(({ nameRol }) => !isBeneficiary(nameRol));
  const debitable = valid.filter(({ isFrequencyOffered }) => isFrequencyOffered);
  const available = debitable.filter(
    (plan) => !isPaidHere(plan) && !isPaidByOthers(plan.tipoContrato) && !plan.specialAgreement,
  );

  return {
    /** All plans that this card pays, even those that no card could begin to pay now. */
    paid,
    /** The plans of this card that the member can change one by one. */
    changeable: debitable.filter(isPaidHere),
    available,
    /** For the first debit of a card, only contracts of the member's own. */
    ownAvailable: available.filter(({ nameRol }) => nameRol && !isBeneficiary(nameRol)),
    canAddPlan: associated.length > 0 && pays,
    canBeginDebit:
      !pays &&
      associated.some(({ nameRol }) => isTitular(nameRol)) &&
      (available.length > 0 || cards.some((other) => plans.some(isPaidBy(other)))),
    /** A plan that must be paid automatically can only be handed over to another card. */
    mustBeReplaced: associated.some((plan) => isPaidHere(plan) && plan.isRequired),
  };
}
