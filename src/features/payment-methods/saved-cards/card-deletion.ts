import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { readDate } from '@/core/dates';
import {
  consultarDomiciliacion,
  type DebitedContract,
  type DomiciliacionContrato,
} from '@/services/automatic-debit';
import { type MetodoPagoRecord, metodoPago } from '@/services/payment-methods';
import { signedInPayer } from '@/session/payer-and-header';
import { desactivarDomiciliacion, selectedContract } from '../debit';
import { changingDebit, resumeDebit } from '../debit-changes';
import { consultarTarjetas } from '../read-cards';
import { debitMail, isPrincipal, selectFlagPrincipal } from './card-changes';

/** A contract with what pays it. */
type Paid = DebitedContract & { domiciliacion: DomiciliacionContrato };

/** The selected contract, if the card pays it. For other contracts the service itself ends the debit. */
async function selectedPlan(card: MetodoPagoRecord): Promise<Paid[]> {
  const contract = selectedContract();
  const domiciliacion = await consultarDomiciliacion(contract).catch(() => undefined);
  return domiciliacion?.idMetodoPago === card.idMetodoPago ? [{ ...contract, domiciliacion }] : [];
}

/** Looks whether the card is still there: a deletion without an answer may have been made. */
const isGone = ({ idMetodoPago }: MetodoPagoRecord) =>
  consultarTarjetas().then(
    (cards) => cards.every((one) => one.idMetodoPago !== idMetodoPago),
    () => false,
  );

/** Ends what the card pays, then the card itself. One that can't be deleted goes on paying. */
async function deleteCard(
  card: MetodoPagoRecord,
  paid: readonly Paid[],
  mail: string,
): Promise<void> {
  const { numDoc, tipoDoc, direccionIp } = await signedInPayer();
  // A failure here doesn't matter: the service ends what a deleted card still pays.
  for (const { domiciliacion } of paid) await desactivarDomiciliacion(domiciliacion.idDomicMetPago);
  try {
    await metodoPago('eliminar', {
      tipoDocCliente: tipoDoc,
      numDocCliente: numDoc,
      direccionIp,
      idMetodoPago: card.idMetodoPago,
    });
  } catch (error) {
    if (await isGone(card)) return;
    const resumed = await Promise.allSettled(
      paid.map((plan) => resumeDebit(plan, plan.domiciliacion, mail)),
    );
    const lost = resumed.find((one) => one.status === 'rejected');
    throw lost ? lost.reason : error;
  }
}

const savedAt = ({ fechaInscripcion }: MetodoPagoRecord) =>
  readDate(fechaInscripcion)?.valueOf() ?? 0;

/** The newest of the other cards takes the place of one that paid first. */
export async function eliminarMetodoPago(
  card: MetodoPagoRecord,
  others: MetodoPagoRecord[],
  paid?: readonly Paid[],
): Promise<void> {
  const ended = paid ?? (await selectedPlan(card));
  const mail = ended.length > 0 ? await debitMail() : '';
  const work = () => deleteCard(card, ended, mail);
  await (ended.length > 0 ? changingDebit(work) : work());
  reportFirebaseEvent(FIREBASE_EVENTS.REMOVE_PAYMENT_METHOD, {
    descripcion: 'El usuario eliminó un método de pago',
  });
  const [next] = [...others].sort((a, b) => savedAt(b) - savedAt(a));
  if (isPrincipal(card) && next) await selectFlagPrincipal(next).catch(() => {});
}
