import { forgetPersonQueries } from '@/core/query-client';
import {
  getValueFromAsyncStorage,
  removeEntriesEndedBy,
  removeValueFromAsyncStorage,
} from '@/core/stored-values';

/** Set from the moment that the back end has deleted the account until the phone has forgotten it. */
export const isDeletingAccount = async () =>
  Boolean(await getValueFromAsyncStorage('isDeletingAccount').catch(() => false));

/** Removes what the phone keeps of a member beyond his sessions. */
export async function forgetAccount(): Promise<void> {
  // The name of this entry holds the user's identifier, which is removed below.
  const userId = await getValueFromAsyncStorage('user_id').catch(() => null);
  await removeValueFromAsyncStorage(`showNewMethodPay-${userId}`).catch(() => {});
  await removeEntriesEndedBy('deletion');
  await forgetPersonQueries().catch(() => {});
}
