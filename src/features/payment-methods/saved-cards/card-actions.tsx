import { GlobalData } from '@/core/global-data';
import { goToPaymentez } from '@/shell/card-gate';
import { LayoutActions } from '@/shell/layout-actions';
import { ModalsData } from '@/shell/modals-data';
import { goTo } from '@/shell/navigation';
import type { PropsModal } from '@/shell/notice-types';
import { navigateToAgregarMetodoPago } from '@/shell/payments/use-payment-options';
import { runTask } from '@/shell/screen/run-task';
import { desactivarDomiciliacion, reportDebitChange } from '../debit';
import type { SavedCard } from '../saved-cards';
import {
  type ContratoCuotas,
  domiciliarContratos,
  eliminarMetodoPago,
  isPrincipal,
  selectFlagPrincipal,
} from './card-changes';
import { type CardsAndPlans, rulesOf } from './card-rules';
import { ChangeInstalments } from './change-instalments';
import { ChangesCard } from './changes-card';
import { ChoosePlans } from './choose-plans';
import { debitBegun, debitEnded, endDebitQuestion, instalmentsChanged } from './debit-notices';
import { readLatestPayments } from './latest-payments';
import type { CaratulaContrato } from './plans';
import { ask, closeSheet, openSheet } from './questions';

const formParams = () => ({ subTitle: GlobalData.StringConstants.SUBTITLE_METODOS_PAGO });

export const addCard = () => navigateToAgregarMetodoPago(formParams());

/** What the buttons of a card do. `reload` reads anew what the services have made of it. */
export function cardActions(
  found: CardsAndPlans,
  card: SavedCard,
  reload: () => Promise<unknown> | unknown,
) {
  const rules = rulesOf(found, card);
  const others = found.cards.filter((one) => one !== card);

  /** Also what failed halfway has changed something. */
  const change = (work: () => Promise<unknown>, notice?: () => PropsModal) =>
    runTask(async () => {
      try {
        await work();
      } finally {
        await reload();
      }
      if (notice) await LayoutActions.notifyModal(notice);
    });

  function prefer() {
    if (isPrincipal(card)) ask(ModalsData('Info', 'defaultCardMethodPay2'), {});
    else {
      ask(ModalsData('Info', 'defaultCardMethodPay'), {
        accept: () => change(() => selectFlagPrincipal(card)),
      });
    }
  }

  function remove() {
    const isPaying = found.plans.some(
      ({ domiciliacion }) => domiciliacion?.idMetodoPago === card.idMetodoPago,
    );
    ask(ModalsData('Info', isPaying ? 'deleteCardMethodPay' : 'deleteCardMethodPayNoAutoPay'), {
      delete: () => change(() => eliminarMetodoPago(card, others)),
    });
  }

  function enrol(chosen: ContratoCuotas[]) {
    closeSheet();
    const begin = (notice: () => PropsModal) =>
      change(() => domiciliarContratos(card, chosen), notice);
    if (chosen.some(({ plan }) => plan.domiciliacion)) {
      ask(ModalsData('Info', 'planWithCardRegistered'), {
        accept: () => begin(() => ModalsData('Info', 'planWithCardRegisteredSuccess')),
      });
    } else begin(() => debitBegun(card, chosen));
  }

  const choosePlans = (title: string, plans: CaratulaContrato[]) =>
    openSheet(() => (
      <ChoosePlans title={title} plans={plans} cards={found.cards} onConfirm={enrol} />
    ));

  const changeInstalments = (plan: CaratulaContrato) =>
    openSheet(() => (
      <ChangeInstalments
        plan={plan}
        onConfirm={(cuotas) => {
          closeSheet();
          change(
            () => domiciliarContratos(card, [{ plan, cuotas }]),
            () => instalmentsChanged(card, plan),
          );
        }}
      />
    ));

  const endDebit = (plan: CaratulaContrato) =>
    ask(endDebitQuestion(card, plan), {
      delete: () =>
        change(
          async () => {
            await desactivarDomiciliacion(plan.domiciliacion?.idDomicMetPago);
            await reportDebitChange();
          },
          () => debitEnded(card, plan),
        ),
    });

  /** The old card only goes when the new one pays all that it paid. */
  const moveTo = (next: SavedCard) =>
    change(async () => {
      const moved = rules.paid.map((plan) => ({
        plan,
        cuotas: plan.domiciliacion?.cuotaCantidad ?? 1,
      }));
      await domiciliarContratos(next, moved);
      await eliminarMetodoPago(card, [next]);
    });

  /** While no card can be saved, the only one must stay. */
  const replaceOnlyCard = () =>
    goToPaymentez(() =>
      change(async () => {
        for (const { domiciliacion } of rules.paid) {
          await desactivarDomiciliacion(domiciliacion?.idDomicMetPago);
        }
        await reportDebitChange();
        await eliminarMetodoPago(card, []);
        goTo('AgregarMetodoPago', formParams());
      }),
    );

  const replace = () =>
    ask(ModalsData('Info', 'onlyTargetChangeCard'), {
      accept: () =>
        others.length === 0
          ? replaceOnlyCard()
          : openSheet(() => (
              <ChangesCard
                cards={others}
                onConfirm={(next) => {
                  closeSheet();
                  if (next) moveTo(next);
                  else addCard();
                }}
              />
            )),
    });

  return {
    rules,
    prefer,
    remove,
    replace,
    beginDebit: () =>
      choosePlans(GlobalData.StringConstants.MSG_TITLE_MODAL_AUTO_PAY_1, rules.ownAvailable),
    addPlan: () =>
      choosePlans(GlobalData.StringConstants.MSG_TITLE_MODAL_AUTO_PAY_2, rules.available),
    endDebit,
    changeInstalments,
    showPayments: (plan: CaratulaContrato) => openSheet(() => readLatestPayments(plan)),
  };
}
