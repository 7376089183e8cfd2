import { GlobalData } from '@/core/global-data';
import { LayoutActions } from '@/shell/layout-actions';
import { resetStackAndNavigate } from '@/shell/navigation';
import { withLineBreaks } from '@/shell/notices/info';
import { marks } from '@/shell/notices/marks';
import { answeredByMail } from '@/shell/screen/order';
import type { Change } from './change-screen';
import { numberOf } from './changeable-authorizations';

export interface FiledChange {
  number: string;
  /** How long the answer takes at most. */
  timeLimit: string;
}

const leaveForList = ({ userSel, totalAceptados }: Change) =>
  resetStackAndNavigate('ServiciosCambiarAutorizaciones', { userSel, totalAceptados });

/** A change whose answer is lost shows in no list, so the member has to wait for the mail. */
export const traceOf = (change: Change, timeLimit: string) =>
  answeredByMail({
    subject: `cambio de la autorización ${numberOf(change.dataAuthorization)}`,
    mail: change.contact.email,
    timeLimit: `${timeLimit.toLowerCase()}, en horario hábil`,
    open: () => leaveForList(change),
  });

/** Tells the number of the change, and leads back to the list when the member has read it. */
export async function showFiled({ number, timeLimit }: FiledChange, change: Change) {
  const { contact } = change;
  const { MSG_OK_CAMBIO_RENOVACION, MSG_TITLE_CAMBIO_RENOVACION } = GlobalData.StringConstants;
  const content = MSG_OK_CAMBIO_RENOVACION.replace('{1}', () => number)
    // A member who has given only a telephone reads the text without the part about his mail.
    .replace(contact.email ? '{2}' : /( al correo)? \{2\}/, () => contact.email)
    .replace('{3}', () => timeLimit);
  await LayoutActions.notifyUntilGone({
    icon: marks.success,
    title: MSG_TITLE_CAMBIO_RENOVACION,
    content: withLineBreaks(content),
    textoBtn: 'Aceptar',
  });
  leaveForList(change);
}
