import { kindOf, type PagoInfo } from '@/services/payment-context';
import { forgetChoice } from '@/services/payment-entries';
import { saveStackNavigations } from '@/shell/navigation';
import { forgetTransfer } from '../bank/transfer';
import type { ResultParams } from './detalles-transaccion';

type Outcome = Pick<ResultParams, 'ticketID' | 'previous'> & Partial<ResultParams>;

/**
 * The result takes the place of all screens: those that led here, the bills' list among them, would
 * still offer what has been paid.
 */
export function openResult(pagoInfo: PagoInfo, outcome: Outcome): void {
  const isVoucher = kindOf(pagoInfo) === 'vouchers';
  const titleScreenOrigin = isVoucher ? 'vale' : pagoInfo.datosAdicionales.title;
  const params = { titleScreenOrigin, ...outcome, pagoInfo };
  saveStackNavigations([{ name: 'DetallesTransaccion', params }]);
}

/** The same for a bank transfer, which is over then. */
export async function openTransferResult(pagoInfo: PagoInfo, outcome: Outcome): Promise<void> {
  await forgetTransfer(pagoInfo).catch(() => {});
  // No card has paid it, also when one has been chosen since.
  await forgetChoice('idMetodoPago');
  const isBill = kindOf(pagoInfo) === 'bill';
  openResult(pagoInfo, { ...(isBill && { titleScreenOrigin: 'factura' }), ...outcome });
}
