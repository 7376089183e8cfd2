/*
 * Works out how urgent a change is and how long the back office takes over it. `reasonCode` picks
 * the reason from the kind of authorisation, the title and the appointment; `timeLimitOf` takes
 * that reason and turns the minutes that the back office answers into words. Only a change of
 * provider needs the list of reasons from the portal, so the other cases are settled without a
 * request.
 */
import dayjs from 'dayjs';
import { readDate } from '@/core/dates';
import { EnvironmentConfig } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { readAt, readNumber } from '@/core/read';
import { unexpectedStatus } from '@/services/call-service';
import { readPortalList } from '@/services/portal-list';
import { appointmentAt } from './change-form-data';
import type { DescribedChange } from './change-screen';
import { obtenerValorANS } from './change-services';
import { isForMedicines } from './changeable-authorizations';

/** Each regional has two reasons: one for appointments within a day, one for all others. */
const conectorUlvexReasonChangeProvider = () =>
  readPortalList(
    'conectorUlvexMotivosCambioPrestador',
    ['CodRegional', 'CodMotivo'],
    {
      url:
        EnvironmentConfig.PREPRODUCCION_URL_LIFERAY +
        GlobalData.StringConstants.URL_SERVICE_REASON_CHANGE_PROVIDER,
      headers: 'bearer',
      extraHeaders: {
        'Content-Type': GlobalData.StringConstants.HEADER_CONTENT_TYPE_APPLICATION_JSON,
      },
      renews: ['access_token'],
    },
    { failure: unexpectedStatus },
  );

/** The back office's reason for a change, which decides how soon it is looked at. */
export async function reasonCode(change: DescribedChange): Promise<string | number> {
  const { title, dataAuthorization, dataForm } = change;
  const { date, hour, branch } = dataForm;
  const { PRIORITARIO_PORTAL, PRIORITARIO_JORNADA_LABORAL } = GlobalData.StringConstants;
  if (isForMedicines(dataAuthorization)) return PRIORITARIO_PORTAL;
  if (title === 'Otro cambio') {
    // Whole days are compared and the hour is left out: on 10 June an appointment on the 11th is
    // soon at any time of day, one on the 12th is not.
    const isSoon = date && !readDate(date)?.isAfter(dayjs().add(1, 'day'), 'day');
    return isSoon ? PRIORITARIO_PORTAL : PRIORITARIO_JORNADA_LABORAL;
  }
  const { conectorUlvexMotivosCambioPrestador } = await conectorUlvexReasonChangeProvider();
  // The order of the list carries the meaning: the first reason of the regional is the urgent one,
  // the second is for the rest.
  const [within, later] = conectorUlvexMotivosCambioPrestador.filter(
    ({ CodRegional }) => CodRegional === branch?.regionalId,
  );
  // `true` keeps the fraction, so 24.5 hours count as later instead of being cut to 24. Without an
  // appointment the difference is NaN, the comparison is false, and the later reason applies.
  const isWithinADay = appointmentAt(date, hour).diff(dayjs(), 'hour', true) <= 24;
  return (isWithinADay ? within : later).CodMotivo;
}

const MINUTES_PER_HOUR = 60;
const WORKING_DAY = 600;

/** How long the back office takes, as members read it. */
function timeLimitText(minutes = Number.NaN): string {
  // NaN, which stands for a missing number, fails each comparison here and so ends at the default
  // text, as does 700. The working day is tested before the hours because 600 minutes mean one
  // day, not ten hours.
  if (minutes === WORKING_DAY) return '1 Día';
  if (minutes === 2 * WORKING_DAY) return '2 Días';
  if (minutes < MINUTES_PER_HOUR) return `${minutes} Minutos`;
  const hours = Math.round(minutes / MINUTES_PER_HOUR);
  if (minutes < WORKING_DAY) return `${hours} ${hours === 1 ? 'Hora' : 'Horas'}`;
  return GlobalData.StringConstants.MINUTOS_DEFECTO_VALUE_ANS;
}

export async function timeLimitOf(reason: string | number): Promise<string> {
  // A failed call resolves to something without `members`, so it too ends in the default text and
  // does not stop the filing.
  return timeLimitText(readNumber(readAt(await obtenerValorANS(reason), 'members', 'ans')));
}
