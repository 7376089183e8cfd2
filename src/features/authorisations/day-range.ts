/*
 * Checks a range of days with `rangeErrors`, supplying this feature's texts for each end of the
 * range: one pair for missing days, another for days in the wrong order.
 */
import { GlobalData } from '@/core/global-data';
import { type DayRange, rangeErrors } from '@/shell/forms/day-range';

export function authorizationRangeErrors(range: DayRange) {
  const texts = GlobalData.StringConstants;
  return rangeErrors(range, {
    missing: {
      initialDate: texts.MSG_ERROR_FILTER_AUTHORIZATIONS3,
      finalyDate: texts.MSG_ERROR_FILTER_AUTHORIZATIONS4,
    },
    reversed: {
      initialDate: texts.MSG_ERROR_FILTER_AUTHORIZATIONS1,
      finalyDate: texts.MSG_ERROR_FILTER_AUTHORIZATIONS2,
    },
  });
}
