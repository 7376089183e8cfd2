import { formatDateToSpanish } from '@/core/dates';
import type { PropsModal } from '@/shell/notice-types';
import type { Transfer } from './transfer';

/** The member may want the same once more: he decides it knowing what he has. */
export const paidBefore = ({ begunAt, id }: Transfer, onPressClose: () => unknown): PropsModal => ({
  title: 'Ya pagaste esto por transferencia',
  content: [
    `Tu transferencia bancaria del ${formatDateToSpanish(begunAt)} quedó pagada (referencia ${id}). Ahora no te cobramos nada.`,
    'Si quieres pagar lo mismo otra vez, vuelve a tocar Pagar.',
  ],
  textoBtn: 'Entendido',
  onPressClose,
});

/** Another way to pay would pay twice. */
export const transferUnderWay = ({ begunAt }: Transfer): PropsModal => ({
  title: 'Tienes una transferencia sin terminar',
  content: [
    `El ${formatDateToSpanish(begunAt)} empezaste a pagar esto por transferencia bancaria, y todavía no sabemos si se completó.`,
    'Para que no pagues dos veces, vuelve atrás, elige PSE y sigue con ella. También puedes intentar más tarde con tu tarjeta.',
  ],
  textoBtn: 'Entendido',
});
