import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { byRules, ofName } from '@/shell/forms/use-fields';
import type { consultarCiudadesNuevo } from './change-services';

dayjs.extend(customParseFormat);

type Branches = Awaited<ReturnType<typeof consultarCiudadesNuevo>>['SucursalesReembolsos'];
export type Branch = Branches[number];

/** What the member says about a change. */
export interface ChangeFormData {
  reason: string;
  /** Where the patient wishes to be attended; for a change of provider only. */
  attention: string;
  branch?: Branch;
  /** Of the appointment, as "DD/MM/YYYY" and "09:30 PM"; empty without one. */
  date: string;
  hour: string;
}

export type ChangeField = 'reason' | 'attention' | 'city' | 'date' | 'hour';

export const MOST_LETTERS = 6000;

export const appointmentAt = (date: string, hour: string) =>
  dayjs(`${date} ${hour}`, 'DD/MM/YYYY hh:mm A');

const isGiven = byRules({ required: true });

export const CHANGE_CHECKS = {
  reason: byRules({ required: true, maxlength: MOST_LETTERS }),
  attention: ofName(byRules({ required: true, maxlength: 100 })),
  city: isGiven,
  date: isGiven,
  hour: (hour: string, { date }: Record<string, string>) =>
    isGiven(hour) ??
    (appointmentAt(date, hour).isBefore(dayjs()) ? 'Seleccione una hora mayor a la actual' : null),
};
