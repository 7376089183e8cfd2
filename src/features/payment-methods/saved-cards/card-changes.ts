import { readText } from '@/core/read';
import { type MetodoPagoRecord, metodoPago } from '@/services/payment-methods';
import { withTimeLimit } from '@/services/time-limit';
import { getDataFilterContact, getDataPersonCoverage } from '@/session/cover-person';
import { ObserverContracts } from '@/session/observer-contracts';
import { signedInPayer } from '@/session/payer-and-header';
import { changeDebit } from '../debit-changes';
import type { CaratulaContrato } from './plans';

/** After that the address comes from the member's contract, or from his login. */
const CONTACT_LIMIT_MS = 8000;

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

/**
 * Where the member reads about his debits; empty when only his login may know an address. To be asked for
 * before a change begins: a plan whose old debit has ended waits for nothing but the new one.
 */
export async function debitMail(): Promise<string> {
  const person = await withTimeLimit(CONTACT_LIMIT_MS, () => getDataPersonCoverage()).catch(
    () => undefined,
  );
  const { correo } = await getDataFilterContact(person?.telecom);
  return correo?.value || readText(ObserverContracts.contractSelected.email);
}

/** Has a card pay these plans from now on, one after the other, whoever paid them before. */
export async function domiciliarContratos(
  { idMetodoPago }: MetodoPagoRecord,
  chosen: readonly ContratoCuotas[],
): Promise<void> {
  const mail = await debitMail();
  for (const { plan, cuotas } of chosen) {
    await changeDebit(plan, { idMetodoPago, cuotaCantidad: cuotas }, mail);
  }
}
