import { saveStackNavigations } from '@/shell/navigation';
import { kindOf, type PagoInfo } from '@/shell/payments/payment-context';
import { forgetChoice } from '@/shell/payments/payment-entries';
import { forgetTransfer } from '../bank/transfer';
import { keepIfBill } from '../confirmation/still-owed';
import { keepUnconfirmed } from '../use-unconfirmed-payment';
import type { ResultParams } from './detalles-transaccion';

type Outcome = Pick<ResultParams, 'ticketID' | 'previous'> & Partial<ResultParams>;

/**
 * The result takes the place of all screens: those that led here, the bills' list among them, would
 * still offer what has been paid.
 */
export function openResult(pagoInfo: PagoInfo, outcome: Outcome): void {
  const kind = kindOf(pagoInfo);
  const titleScreenOrigin = kind === 'vouchers' ? 'vale' : pagoInfo.datosAdicionales.title;
  const params = { titleScreenOrigin, ...outcome, pagoInfo };
  // The charge's notice goes before the screen is drawn, which keeps one of its own.
  keepUnconfirmed(pagoInfo);
  saveStackNavigations([{ name: 'DetallesTransaccion', params }]);
}

/** Opens the result of a bank transfer, and forgets the transfer: it is over. */
export async function openTransferResult(pagoInfo: PagoInfo, outcome: Outcome): Promise<void> {
  await keepIfBill(pagoInfo, outcome.ticketID);
  await forgetTransfer(pagoInfo).catch(() => {});
  // The member may have chosen a card since: it hasn't paid this.
  await forgetChoice('idMetodoPago');
  const isBill = kindOf(pagoInfo) === 'bill';
  openResult(pagoInfo, { ...(isBill && { titleScreenOrigin: 'factura' }), ...outcome });
}
