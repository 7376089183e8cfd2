/*
 * Decides which authorisations a filter lets through and which message explains an empty list. In
 * both, a number outranks the days, and the days count only once `initialDate` is filled in.
 */
import { GlobalData } from '@/core/global-data';
import { type DayRange, isInRange } from '@/shell/forms/day-range';
import { type ChangeableAuthorization, numberOf } from './changeable-authorizations';

/** One authorisation by its number, or those asked for on certain days. */
export interface ChangeFilter extends DayRange {
  number: string;
}

export const NO_FILTER: ChangeFilter = { number: '', initialDate: '', finalyDate: '' };

export const isFiltering = ({ number, initialDate }: ChangeFilter) =>
  Boolean(number || initialDate);

export function meets(authorization: ChangeableAuthorization, filter: ChangeFilter): boolean {
  // The number has to match in full: '8000' does not find '80001'. The days are not looked at
  // then.
  if (filter.number) return numberOf(authorization) === filter.number;
  return !filter.initialDate || isInRange(authorization.occurrence.start, filter);
}

/** Why a list is empty. */
export function emptyText({ number, initialDate }: ChangeFilter): string {
  const texts = GlobalData.StringConstants;
  if (number) return texts.MSG_CAMBIO_NO_TIENE_AUTORIZACION_DILIGENCIADO;
  if (initialDate) return texts.MSG_CAMBIO_NO_TIENE_AUTORIZACION_RANGO_FECHAS;
  return texts.MSG_CAMBIO_NO_TIENE_AUTORIZACION;
}
