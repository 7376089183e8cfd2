import { GlobalData } from '@/core/global-data';

/** The lists of the collection service's states, by what they mean for the member. */
type StateClass =
  | 'STATE_SUCCESS_TRANSACTION'
  | 'STATE_PENDING_TRANSACTION'
  | 'STATE_REJECTED_TRANSACTION'
  | 'STATE_CHANGE_MSG_PENDING_TRANSACTION';

export const isState = (state: string | number, name: StateClass) =>
  GlobalData.StringConstants[name].split(',').includes(String(state));
