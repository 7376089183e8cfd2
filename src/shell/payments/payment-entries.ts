import { removeValueFromAsyncStorage, setValueFromAsyncStorage } from '@/core/stored-values';

/*
 * What the phone remembers of payments. A payment is good without it, so a phone that is full holds
 * nobody up.
 */

/** Who is paying and how. */
const CHOICES = ['idMetodoPago', 'DatosPagador', 'DatosPagadorPse'] as const;
type Choice = (typeof CHOICES)[number];

/** Replaces the earlier choice. Where the new one can't be written, the earlier one goes all the same. */
export const rememberChoice = (key: Choice, value: unknown): Promise<unknown> =>
  setValueFromAsyncStorage(key, value).catch(() => forgetChoice(key));

export const forgetChoice = (key: Choice): Promise<void> =>
  removeValueFromAsyncStorage(key).catch(() => {});

/** Forgets who was paying and how, so that the next payment begins anew. */
export async function eliminarDatosPagosEnStorage(): Promise<void> {
  for (const key of CHOICES) await forgetChoice(key);
}
