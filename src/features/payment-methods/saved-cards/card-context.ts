import type { MetodoPagoRecord } from '@/services/payment-methods';
import { LayoutActions } from '@/shell/layout-actions';
import type { PropsModal } from '@/shell/notice-types';
import type { CardsAndPlans } from './card-rules';

/** What the buttons of a card know. */
export interface CardContext {
  card: MetodoPagoRecord;
  found: CardsAndPlans;
  /** Reads anew what the services hold. */
  reload: () => unknown;
}

/** Work at the services, with what came of it on the screen: also what fails halfway changes something. */
export async function change(
  { reload }: CardContext,
  work: () => Promise<unknown>,
  notice?: () => PropsModal,
): Promise<void> {
  try {
    await work();
  } finally {
    await reload();
  }
  if (notice) await LayoutActions.notifyModal(notice);
}
