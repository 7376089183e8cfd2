import { removeValueFromAsyncStorage } from '@/core/stored-values';

/** Forgets who was paying and how, so that the next payment begins anew. */
export async function eliminarDatosPagosEnStorage(): Promise<void> {
  for (const key of ['idMetodoPago', 'DatosPagador', 'DatosPagadorPse']) {
    await removeValueFromAsyncStorage(key);
  }
}
