import { GlobalData } from '@/core/global-data';
import { ModalsData } from '@/shell/modals-data';
import { reportDebitOfCard } from '../debit';
import { endDebit } from '../debit-changes';
import { type ContratoCuotas, domiciliarContratos } from './card-changes';
import { type CardContext, change } from './card-context';
import { rulesOf } from './card-rules';
import { ChangeInstalments } from './change-instalments';
import { ChoosePlans } from './choose-plans';
import { debitBegun, debitEnded, endDebitQuestion, instalmentsChanged } from './debit-notices';
import { readLatestPayments } from './latest-payments';
import type { CaratulaContrato, PaidPlan } from './plans';
import type { Questions } from './questions';

/** What the member can do with the plans that a card pays, or could pay. */
export function planActions(context: CardContext, { ask, open }: Questions) {
  const { card, found } = context;
  const { available, ownAvailable } = rulesOf(found, card);

  function enrol(chosen: ContratoCuotas[]) {
    const work = () => domiciliarContratos(card, chosen);
    if (!chosen.some(({ plan }) => plan.domiciliacion)) {
      return change(context, work, () => debitBegun(card, chosen));
    }
    return ask(ModalsData('Info', 'planWithCardRegistered'), {
      accept: () =>
        change(context, work, () => ModalsData('Info', 'planWithCardRegisteredSuccess')),
    });
  }

  const choosePlans = (title: string, plans: CaratulaContrato[]) =>
    open(<ChoosePlans title={title} plans={plans} cards={found.cards} onConfirm={enrol} />);

  const countInstalments = (plan: CaratulaContrato, cuotas: number) =>
    change(
      context,
      () => domiciliarContratos(card, [{ plan, cuotas }]),
      () => instalmentsChanged(card, plan),
    );

  async function end(plan: PaidPlan) {
    await endDebit(plan, plan.domiciliacion);
    await reportDebitOfCard();
  }

  return {
    beginDebit: () =>
      choosePlans(GlobalData.StringConstants.MSG_TITLE_MODAL_AUTO_PAY_1, ownAvailable),
    addPlan: () => choosePlans(GlobalData.StringConstants.MSG_TITLE_MODAL_AUTO_PAY_2, available),
    changeInstalments: (plan: PaidPlan) =>
      open(
        <ChangeInstalments plan={plan} onConfirm={(cuotas) => countInstalments(plan, cuotas)} />,
      ),
    endDebit: (plan: PaidPlan) =>
      ask(endDebitQuestion(card, plan), {
        delete: () =>
          change(
            context,
            () => end(plan),
            () => debitEnded(card, plan),
          ),
      }),
    showPayments: (plan: CaratulaContrato) => open(readLatestPayments(plan)),
  };
}
