import dayjs from 'dayjs';
import { readDate } from '@/core/dates';
import { GlobalData } from '@/core/global-data';
import type { RouteParams } from '@/core/route-types';
import { LayoutActions } from './layout-actions';
import { ModalFactories } from './modal-factories';
import { goTo } from './navigation';

/** Goes on to the card gateway's page, or tells the member of its announced maintenance. */
export async function goToPaymentez(proceed: () => unknown): Promise<void> {
  const lastDay = readDate(GlobalData.StringConstants.DATE_FOR_ACTIVE_PAYMENTEZ);
  if (lastDay && !dayjs().isAfter(lastDay, 'day')) {
    await LayoutActions.notifyModal(ModalFactories.maintenancePayMethod);
  } else await proceed();
}

/** The page where a new card is saved; the screen below is built anew afterwards. */
export const navigateToAgregarMetodoPago = (params?: RouteParams['AgregarMetodoPago']) =>
  goToPaymentez(() => goTo('AgregarMetodoPago', params));
