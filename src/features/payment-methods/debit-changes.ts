import {
  consultarDomiciliacion,
  type DebitedContract,
  type DebitTerms,
  DONE,
  type DomiciliacionContrato,
  inscribirTarjeta,
} from '@/services/automatic-debit';
import { Unanswered } from '@/services/call-service';
import { signedInPayer } from '@/session/payer-and-header';
import { ModalsData } from '@/shell/modals-data';
import type { PropsModal } from '@/shell/notice-types';
import { Refusal } from '@/shell/screen/access';
import { type OrderTrace, ordering } from '@/shell/screen/order';
import { desactivarDomiciliacion } from './debit';

/** The service's refusal for a contract that the bank already debits each month. */
const MONTHLY_DEBIT = '78';

const unconfirmedDebit: OrderTrace = {
  title: 'Revisa tu pago automático',
  text: 'No pudimos confirmar el cambio. Antes de intentarlo de nuevo, revisa si tu plan tiene pago automático y con qué tarjeta.',
};

/** Holds a whole change, from its first request to its last. If it fails, part of it may have been made. */
export const changingDebit = <Value>(work: () => Promise<Value>) =>
  ordering(unconfirmedDebit, work);

/** For a request within a change: when it fails, nobody can say what pays the contract. */
async function confirming<Value>(work: () => Promise<Value>): Promise<Value> {
  try {
    return await work();
  } catch {
    throw new Unanswered();
  }
}

const lostDebit = (): PropsModal => ({
  title: 'Tu plan quedó sin pago automático',
  content:
    'No pudimos hacer el cambio, y la tarjeta anterior ya no paga tu plan. Inscribe de nuevo una tarjeta o paga tus próximas facturas en Pagar factura.',
  textoBtn: 'Cerrar',
});

/** What pays the contract now. A request without an answer may have been heard all the same. */
const lookAgain = (contract: DebitedContract) => confirming(() => consultarDomiciliacion(contract));

const otherDebit = (): PropsModal => ({
  title: 'Tu pago automático cambió',
  content:
    'Fue después de que abriste esta pantalla, así que no eliminamos nada. Revisa qué tarjeta paga ahora tu plan.',
  textoBtn: 'Cerrar',
});

async function stopDebit(
  contract: DebitedContract,
  { idDomicMetPago }: DomiciliacionContrato,
): Promise<void> {
  const code = await desactivarDomiciliacion(idDomicMetPago);
  if (code !== DONE && (await lookAgain(contract))) throw new Error('El débito sigue activo');
}

/** Ends the contract's debit, provided that it is still the one that the member has seen. */
export const endDebit = (contract: DebitedContract, seen: DomiciliacionContrato) =>
  changingDebit(async () => {
    const found = await consultarDomiciliacion(contract);
    if (!found) return;
    if (String(found.idDomicMetPago) !== String(seen.idDomicMetPago))
      throw new Refusal(otherDebit());
    await stopDebit(contract, found);
  });

/**
 * Has a card pay the contract from now on. Answers nothing when it does, else the reason against it. The
 * service writes to `mail`; without it, to the address in the member's record.
 */
async function tryCard(
  contract: DebitedContract,
  terms: DebitTerms,
  mail?: string,
): Promise<string | undefined> {
  const code = await confirming(async () => {
    const payer = await signedInPayer();
    return inscribirTarjeta(contract, terms, { ...payer, email: mail || payer.email });
  });
  return code === DONE ? undefined : code || 'unanswered';
}

/** The card pays the contract from now on, or else what has paid it so far goes on. */
export const changeDebit = (contract: DebitedContract, terms: DebitTerms, mail?: string) =>
  changingDebit(async () => {
    const former = await consultarDomiciliacion(contract);
    if (former) await stopDebit(contract, former);
    const obstacle = await tryCard(contract, terms, mail);
    if (!obstacle) return;
    const isLost = former && (await tryCard(contract, former, mail));
    if (obstacle === MONTHLY_DEBIT) throw new Refusal(ModalsData('Info', 'monthlyDebit'));
    throw isLost ? new Refusal(lostDebit()) : new Error('El débito no quedó inscrito');
  });

/** For a card that couldn't be deleted: it pays the contract as before. */
export async function resumeDebit(
  contract: DebitedContract,
  former: DomiciliacionContrato,
  mail?: string,
): Promise<void> {
  const goesOn = (await lookAgain(contract)) || !(await tryCard(contract, former, mail));
  if (!goesOn) throw new Refusal(lostDebit());
}
