import { type MetodoPagoRecord, metodoPago } from '@/services/payment-methods';
import { signedInPayer } from '@/session/payer-and-header';
import { changeDebit } from '../debit-changes';
import type { CaratulaContrato } from './plans';

/** A plan that a card shall pay, and in how many instalments. */
export interface ContratoCuotas {
  plan: CaratulaContrato;
  cuotas: number;
}

/** Makes a card the one that pays first. */
export async function selectFlagPrincipal({ idMetodoPago }: MetodoPagoRecord): Promise<void> {
  const { numDoc, tipoDoc, direccionIp } = await signedInPayer();
  await metodoPago('actualizar', {
    idMetodoPago,
    flagPrincipal: 1,
    numeroDoc: numDoc,
    tipoDoc,
    ipAddress: direccionIp,
  });
}

export const isPrincipal = ({ flagPrincipal }: MetodoPagoRecord) => String(flagPrincipal) === '1';

/** Has a card pay these plans from now on, one after the other, whoever paid them before. */
export async function domiciliarContratos(
  { idMetodoPago }: MetodoPagoRecord,
  chosen: readonly ContratoCuotas[],
): Promise<void> {
  for (const { plan, cuotas } of chosen) {
    await changeDebit(plan, { idMetodoPago, cuotaCantidad: cuotas });
  }
}
