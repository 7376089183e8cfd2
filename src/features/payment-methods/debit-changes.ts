import {
  consultarDomiciliacion,
  type DebitedContract,
  type DebitTerms,
  DONE,
  type DomiciliacionContrato,
  inscribirTarjeta,
} from '@/services/automatic-debit';
import { signedInPayer } from '@/session/payer-and-header';
import { ModalsData } from '@/shell/modals-data';
import type { PropsModal } from '@/shell/notice-types';
import { failingWith, Refusal } from '@/shell/screen/access';
import { desactivarDomiciliacion } from './debit';

/** The bank debits the contract each month by itself. */
const MONTHLY_DEBIT = '78';

const unconfirmedDebit = (): PropsModal => ({
  title: 'Revisa tu pago automático',
  content:
    'No pudimos confirmar el cambio. Antes de intentarlo de nuevo, revisa si tu plan tiene pago automático y con qué tarjeta.',
  textoBtn: 'Cerrar',
});

/** For changes that may have been made, or made in part: the member hears of it whatever has happened. */
const confirming = <Value>(work: () => Promise<Value>) =>
  failingWith(unconfirmedDebit, work, { alsoWhenCut: true });

const lostDebit = (): PropsModal => ({
  title: 'Tu plan quedó sin pago automático',
  content:
    'No pudimos hacer el cambio, y la tarjeta anterior ya no paga tu plan. Inscribe de nuevo una tarjeta o paga tus próximas facturas en Pagar factura.',
  textoBtn: 'Cerrar',
});

/** What pays the contract now. A request without an answer may have been heard all the same. */
const lookAgain = (contract: DebitedContract) => confirming(() => consultarDomiciliacion(contract));

/** Nothing pays the contract any more. */
export async function endDebit(
  contract: DebitedContract,
  { idDomicMetPago }: DomiciliacionContrato,
): Promise<void> {
  const code = await desactivarDomiciliacion(idDomicMetPago);
  if (code !== DONE && (await lookAgain(contract))) throw new Error('El débito sigue activo');
}

/** Answers what is against it; nothing when the card pays the contract from now on. */
async function tryCard(contract: DebitedContract, terms: DebitTerms): Promise<string | undefined> {
  const code = await confirming(async () =>
    inscribirTarjeta(contract, terms, await signedInPayer()),
  );
  return code === DONE ? undefined : code || 'unanswered';
}

/** The card pays the contract from now on, or else what has paid it so far goes on. */
export async function changeDebit(
  contract: DebitedContract,
  terms: DebitTerms,
  former?: DomiciliacionContrato,
): Promise<void> {
  if (former) await endDebit(contract, former);
  const obstacle = await tryCard(contract, terms);
  if (!obstacle) return;
  const isLost = former && (await tryCard(contract, former));
  if (obstacle === MONTHLY_DEBIT) throw new Refusal(ModalsData('Info', 'monthlyDebit'));
  throw isLost ? new Refusal(lostDebit()) : new Error('El débito no quedó inscrito');
}

/** A card that was to go stays after all, and pays the contract as before. */
export async function resumeDebit(
  contract: DebitedContract,
  former: DomiciliacionContrato,
): Promise<void> {
  const goesOn = (await lookAgain(contract)) || !(await tryCard(contract, former));
  if (!goesOn) throw new Refusal(lostDebit());
}
