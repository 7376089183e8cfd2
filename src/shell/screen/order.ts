import { followSession } from '@/core/current-session';
import { Unanswered } from '@/services/call-service';
import {
  type KeptNotice,
  keepNotice,
  type OrderNotice,
  takeEarlierNotices,
} from '@/session/unanswered-orders';
import { LayoutActions } from '../layout-actions';
import { marks } from '../notices/marks';

/**
 * How the member finds out whether his order has arrived. The text names the order and the place to
 * look: he may read it at the next start of the application, far from the screen that ordered.
 */
export interface OrderTrace extends Omit<OrderNotice, 'title'> {
  title?: string;
  /** Leads there when he has read it. */
  open?: () => void;
}

interface MailedAnswer {
  /** What was asked for, after "tu solicitud de". */
  subject: string;
  /** Empty if the member gave no address: he is answered otherwise. */
  mail: string;
  /** How long the answer takes at most. */
  timeLimit: string;
  open: () => void;
}

/** For an order that shows nowhere. */
export const answeredByMail = ({ subject, mail, timeLimit, open }: MailedAnswer): OrderTrace => ({
  text: `Si llegó tu solicitud de ${subject}, te responderemos${mail && ` al correo ${mail}`} en máximo ${timeLimit}. Espera ese tiempo antes de enviarla de nuevo.`,
  open,
});

/** An order that nobody has answered, with what the member should know about it. */
export class LostOrder extends Unanswered {
  constructor(
    readonly notice: KeptNotice,
    readonly open?: () => void,
  ) {
    super('Nadie respondió');
  }
}

const TITLE = 'No sabemos si tu solicitud llegó';

/**
 * For work that fails as `Unanswered` when no answer comes, as services called with `isOrder` do. The
 * order may have been carried out: the member is led to where it would show, away from the button that
 * sends it again. If the application was closed meanwhile, he is told at its next start.
 */
export async function ordering<Value>(
  { title = TITLE, open, ...trace }: OrderTrace,
  work: () => Promise<Value>,
): Promise<Value> {
  const goesOn = followSession();
  const notice = await keepNotice({ title, ...trace });
  try {
    const value = await work();
    await notice.forget();
    return value;
  } catch (error) {
    if (error instanceof Unanswered) throw new LostOrder(notice, () => goesOn() && open?.());
    await notice.forget();
    throw error;
  }
}

/** The notices that are still to be read: only one shows at a time. */
let earlier = Promise.resolve();

function tell({ title, text }: OrderNotice): Promise<void> {
  const notice = { icon: marks.warning, title, content: text, textoBtn: 'Aceptar' };
  earlier = earlier.then(() => LayoutActions.interruptUntilGone('order', notice));
  return earlier;
}

/** Until he has read it, the next start of the application would tell him, too. */
export async function tellKept(notice: KeptNotice): Promise<void> {
  await tell(notice);
  await notice.forget();
}

export async function tellLostOrder({ notice, open }: LostOrder): Promise<void> {
  await tellKept(notice);
  open?.();
}

/** For an order that doesn't say where it would show. */
export async function tellUntraced(leave?: () => void): Promise<void> {
  const text = 'Espera unos minutos y revisa si ya quedó registrada antes de enviarla de nuevo.';
  await tell({ title: TITLE, text });
  leave?.();
}

/** For orders during which the application was closed. */
export async function tellEarlierOrders(isSignedIn: boolean): Promise<void> {
  for (const notice of await takeEarlierNotices(isSignedIn).catch(() => [])) await tellKept(notice);
}
