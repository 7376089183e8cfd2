import { readColombianDay } from '@/core/dates';
import { GlobalData } from '@/core/global-data';
import { LayoutActions } from '@/shell/layout-actions';
import { ordering } from '@/shell/screen/order';
import type { UserSel } from '../patient';
import { ampliarVigenciaService } from './change-services';
import {
  type ChangeableAuthorization,
  namesOf,
  numberOf,
  patientIdentifier,
} from './changeable-authorizations';

/** The member stays at the list, which is read again after each try and shows the date. */
const inTheList = (number: string) => ({
  text: `Antes de ampliar de nuevo la vigencia de la autorización ${number}, revisa su fecha en Cambiar autorizaciones.`,
});

/** Makes the authorisation valid for longer. Ends when the member has read until when. */
export async function ampliarVigencia(
  patient: UserSel,
  authorization: ChangeableAuthorization,
): Promise<void> {
  const number = numberOf(authorization);
  const { period } = await ordering(inTheList(number), () =>
    ampliarVigenciaService({
      patient: { identifier: [...patientIdentifier(patient)] },
      serviceRequest: { identifier: [{ type: 'NUMERO_AUTORIZACION', value: number }] },
    }),
  );
  const end = readColombianDay(period.end);
  // The service answers a refusal like a success: only a new end says that it was done.
  if (!end) throw new Error('La vigencia no cambió');
  const { MSG_AVISO_TITLE, MSG_AMPLIAR_VIGENCIA_OK } = GlobalData.StringConstants;
  const content = MSG_AMPLIAR_VIGENCIA_OK.replace('{1}', () => namesOf(authorization)[0] ?? '')
    .replace('{2}', () => number)
    .replace('{3}', () => end.format('DD/MM/YYYY'));
  await LayoutActions.notifyUntilGone({ title: MSG_AVISO_TITLE, content, textoBtn: 'Aceptar' });
}
