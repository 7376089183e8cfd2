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

/** Does the work, then reads everything anew, even after a failure: part of it may have been done. */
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
