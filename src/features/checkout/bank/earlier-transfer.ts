import { formatDateToSpanish } from '@/core/dates';
import type { PropsModal } from '@/shell/notice-types';
import type { Transfer } from './transfer';

/** Tells the member that he has already paid this. He may still want to pay for the same once more. */
export const paidBefore = ({ begunAt, id }: Transfer, onPressClose: () => unknown): PropsModal => ({
  title: 'Ya pagaste esto por transferencia',
  content: [
    `Tu transferencia bancaria del ${formatDateToSpanish(begunAt)} se completó (referencia ${id}). Ahora no te cobramos nada.`,
    'Si quieres pagar lo mismo otra vez, vuelve a tocar Pagar.',
  ],
  textoBtn: 'Entendido',
  onPressClose,
});

/** Refuses another way to pay while a transfer is unfinished: the member might pay twice. */
export const transferUnderWay = ({ begunAt }: Transfer): PropsModal => ({
  title: 'Tienes una transferencia sin terminar',
  content: [
    `El ${formatDateToSpanish(begunAt)} empezaste a pagar esto por transferencia bancaria, y todavía no sabemos si se completó.`,
    'Para que no pagues dos veces, regresa, elige PSE y continúa con ella. También puedes intentar más tarde con tu tarjeta.',
  ],
  textoBtn: 'Entendido',
});
