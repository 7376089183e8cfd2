import dayjs from 'dayjs';
import { readDate } from '@/core/dates';
import { GlobalData } from '@/core/global-data';
import { LayoutActions } from './layout-actions';
import { ModalFactories } from './modal-factories';

/** On the way to the card gateway's page: its maintenance, while announced, ends the way here. */
export async function goToPaymentez(proceed: () => unknown): Promise<void> {
  const lastDay = readDate(GlobalData.StringConstants.DATE_FOR_ACTIVE_PAYMENTEZ);
  if (lastDay && !dayjs().isAfter(lastDay, 'day')) {
    await LayoutActions.notifyModal(ModalFactories.maintenancePayMethod);
  } else await proceed();
}
