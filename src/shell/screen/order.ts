import { Unanswered } from '@/services/call-service';
import { LayoutActions } from '../layout-actions';
import { marks } from '../notices/marks';

/** How the member finds out whether his order has arrived. */
export interface OrderTrace {
  text: string;
  /** Leads there when he has read it. */
  open?: () => void;
}

/** For an order that shows nowhere. Who has given no address is answered in another way. */
export const answeredByMail = (mail: string, open: () => void): OrderTrace => ({
  text: `Si llegó, te responderemos${mail && ` al correo ${mail}`}. Espera la respuesta antes de enviarla de nuevo.`,
  open,
});

/** An order that nobody has answered, with what the member should know about it. */
export class LostOrder extends Unanswered {
  constructor(readonly trace: OrderTrace) {
    super('Nadie respondió');
  }
}

/**
 * For services that are called with `isOrder`. What nobody has answered may have been done: the
 * member is led to where it would show, away from the button that orders it again.
 */
export async function ordering<Value>(
  trace: OrderTrace,
  work: () => Promise<Value>,
): Promise<Value> {
  try {
    return await work();
  } catch (error) {
    throw error instanceof Unanswered ? new LostOrder(trace) : error;
  }
}

export async function tellLostOrder({ text, open }: OrderTrace): Promise<void> {
  await LayoutActions.notifyUntilGone({
    icon: marks.warning,
    title: 'No sabemos si tu solicitud llegó',
    content: text,
    textoBtn: 'Aceptar',
  });
  open?.();
}
