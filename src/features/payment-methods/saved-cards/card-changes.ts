import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { readDate } from '@/core/dates';
import type { MetodoPagoRecord } from '@/services/payment-methods';
import { metodoPago } from '@/services/payment-methods';
import { signedInPayer } from '@/session/payer-and-header';
import { consultarDomiciliacion, desactivarDomiciliacion, selectedContract } from '../debit';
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

const savedAt = ({ fechaInscripcion }: MetodoPagoRecord) =>
  readDate(fechaInscripcion)?.valueOf() ?? 0;

/** The newest of the other cards takes the place of one that paid first. */
export async function eliminarMetodoPago(
  card: MetodoPagoRecord,
  others: MetodoPagoRecord[],
): Promise<void> {
  const { numDoc, tipoDoc, direccionIp } = await signedInPayer();
  // Whether its debit could be ended or not: the service ends what a deleted card still pays.
  const debit = await consultarDomiciliacion(selectedContract()).catch(() => undefined);
  if (debit?.idMetodoPago === card.idMetodoPago) {
    await desactivarDomiciliacion(debit.idDomicMetPago);
  }
  await metodoPago('eliminar', {
    tipoDocCliente: tipoDoc,
    numDocCliente: numDoc,
    direccionIp,
    idMetodoPago: card.idMetodoPago,
  });
  reportFirebaseEvent(FIREBASE_EVENTS.REMOVE_PAYMENT_METHOD, {
    descripcion: 'El usuario eliminó un método de pago',
  });
  const [next] = [...others].sort((a, b) => savedAt(b) - savedAt(a));
  if (isPrincipal(card) && next) await selectFlagPrincipal(next).catch(() => {});
}

export const isPrincipal = ({ flagPrincipal }: MetodoPagoRecord) => String(flagPrincipal) === '1';

/** Has a card pay these plans from now on, one after the other, whoever paid them before. */
export async function domiciliarContratos(
  { idMetodoPago }: MetodoPagoRecord,
  chosen: readonly ContratoCuotas[],
): Promise<void> {
  for (const { plan, cuotas } of chosen) {
    await changeDebit(plan, { idMetodoPago, cuotaCantidad: cuotas }, plan.domiciliacion);
  }
}
