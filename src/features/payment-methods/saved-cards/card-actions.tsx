/*
 * Builds what the buttons of a saved card do: prefer it, delete it or replace it. Each action
 * first asks the member, and the work he agrees to runs through `change`, which reads cards and
 * plans anew even if the work fails. Replacing either moves the paid plans to another saved card
 * or, when there is none, gives up the only card and opens the form for a new one.
 */
import { GlobalData } from '@/core/global-data';
import type { MetodoPagoRecord } from '@/services/payment-methods';
import { goToPaymentez, navigateToAgregarMetodoPago } from '@/shell/card-gate';
import { ModalsData } from '@/shell/modals-data';
import { goTo } from '@/shell/navigation';
import { reportDebitOfCard } from '../debit';
import { domiciliarContratos, isPrincipal, selectFlagPrincipal } from './card-changes';
import { type CardContext, change } from './card-context';
import { eliminarMetodoPago } from './card-deletion';
import { rulesOf } from './card-rules';
import { ChangesCard } from './changes-card';
import type { Questions } from './questions';

const formParams = () => ({ subTitle: GlobalData.StringConstants.SUBTITLE_METODOS_PAGO });

export const addCard = () => navigateToAgregarMetodoPago(formParams());

/** What the member can do with a card itself. */
export function cardActions(context: CardContext, { ask, open }: Questions) {
  const { card, found } = context;
  const { paid } = rulesOf(found, card);
  // Compares by identity, so `card` must be the very object that stands in `found.cards`; a copy
  // would be offered as its own replacement.
  const others = found.cards.filter((one) => one !== card);

  const prefer = () =>
    isPrincipal(card)
      ? ask(ModalsData('Info', 'defaultCardMethodPay2'), {})
      : ask(ModalsData('Info', 'defaultCardMethodPay'), {
          accept: () => change(context, () => selectFlagPrincipal(card)),
        });

  function remove() {
    const question = paid.length > 0 ? 'deleteCardMethodPay' : 'deleteCardMethodPayNoAutoPay';
    return ask(ModalsData('Info', question), {
      delete: () => change(context, () => eliminarMetodoPago(card, others)),
    });
  }

  /** The old card only goes when the new one pays all that it paid. */
  const moveTo = (next: MetodoPagoRecord) =>
    change(context, async () => {
      // Each plan keeps its number of instalments on the new card: one paid in 3 goes on in 3.
      const moved = paid.map((plan) => ({ plan, cuotas: plan.domiciliacion.cuotaCantidad }));
      await domiciliarContratos(next, moved);
      // Not reached when a plan can't be moved, as `domiciliarContratos` stops at the first error.
      // If the second of three plans fails, the first is already on the new card and the old card
      // stays.
      await eliminarMetodoPago(card, [next]);
    });

  /** The only card stays while the form for a new one is closed for maintenance. */
  const replaceOnlyCard = () => goToPaymentez(() => change(context, giveUpOnlyCard));

  async function giveUpOnlyCard() {
    await eliminarMetodoPago(card, [], paid);
    // Runs only after the deletion has succeeded; when it fails, the error skips both the event
    // and the form.
    await reportDebitOfCard();
    goTo('AgregarMetodoPago', formParams());
  }

  // Confirming without a chosen card opens the form for a new one and leaves the old card and its
  // plans as they are.
  const chooseOther = () =>
    open(<ChangesCard cards={others} onConfirm={(next) => (next ? moveTo(next) : addCard())} />);

  const replace = () =>
    ask(ModalsData('Info', 'onlyTargetChangeCard'), {
      accept: others.length > 0 ? chooseOther : replaceOnlyCard,
    });

  return { prefer, remove, replace };
}
