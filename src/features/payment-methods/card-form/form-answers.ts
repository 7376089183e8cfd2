import { GlobalData, type TextConstant } from '@/core/global-data';
import { getJsonParseOrValue } from '@/core/objects';
import { goBackAndReload } from '@/shell/navigation';
import type { PropsModal } from '@/shell/notice-types';

interface Answer {
  title?: TextConstant;
  body: TextConstant;
  button: 'Aceptar' | 'Cerrar';
  /** The member may try again on the same page. */
  stays?: true;
}

const REFUSED = { body: 'MSG_INCONVENIENTES_TARJETA_2', button: 'Aceptar' } as const;

/** What the gateway has against a card. */
const REFUSALS = new Map<unknown, Answer>([
  [
    'CardAlreadyAdded',
    {
      title: 'MSG_METODOPAGO_YAEXISTE_TITTLE',
      body: 'MSG_METODOPAGO_YAEXISTE_BODY',
      button: 'Aceptar',
    },
  ],
  ['review', REFUSED],
  ['rejected', REFUSED],
  [
    'errorInData',
    {
      title: 'MSG_METODOPAGO_DATOSINCORRECTOS_TITTLE',
      body: 'MSG_METODOPAGO_DATOSINCORRECTOS_BODY',
      button: 'Cerrar',
      stays: true,
    },
  ],
  ['dontPaymentezStatus', { ...REFUSED, stays: true }],
  ['errorInterno', REFUSED],
  ['errorDeCodigo', REFUSED],
]);

/** Why the card was refused; nothing for any other event. */
export function refusalNotice(event: unknown): PropsModal | undefined {
  const refusal = REFUSALS.get(event);
  if (!refusal) return undefined;
  const { title, body, button, stays } = refusal;
  const texts = GlobalData.StringConstants;
  return {
    title: title && texts[title],
    content: texts[body],
    textoBtn: button,
    onPressClose: stays ? undefined : goBackAndReload,
  };
}

export interface FormMessage {
  event?: unknown;
  data?: { bin?: unknown; number?: unknown };
}

export const readMessage = (text: string): FormMessage => Object(getJsonParseOrValue(text));
