import { removeValueFromAsyncStorage } from '@/core/stored-values';

/** Who is paying and how. */
const CHOICES = ['idMetodoPago', 'DatosPagador', 'DatosPagadorPse'];

/** The same with the bank transfers that a member has begun: he goes on with them in his next session. */
export const PAYMENT_ENTRIES: readonly string[] = [...CHOICES, 'KeyPSE'];

/** Forgets who was paying and how, so that the next payment begins anew. */
export async function eliminarDatosPagosEnStorage(): Promise<void> {
  for (const key of CHOICES) await removeValueFromAsyncStorage(key);
}
