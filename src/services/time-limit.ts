/** For documents on a slow connection; a server that keeps silent must not hold anybody for ever. */
const LONGEST_MS = 180_000;
/** Who has waited for longer decides himself about another try. */
const PATIENCE_MS = 10_000;

/** For the beginning of each try. Tells at its end whether another one may follow by itself. */
export function followPatience(): () => boolean {
  const started = Date.now();
  return () => Date.now() - started <= PATIENCE_MS;
}

/**
 * Ends the work at the limit, also while it waits for something that knows no signal. Null is for
 * what may take long.
 */
export async function withTimeLimit<T>(
  limitMs: number | null,
  work: (controller: AbortController) => Promise<T>,
): Promise<T> {
  const controller = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<never>((_, reject) => {
    timer = setTimeout(() => {
      controller.abort();
      reject(new Error('Tiempo de espera agotado'));
    }, limitMs ?? LONGEST_MS);
  });
  try {
    return await Promise.race([work(controller), limit]);
  } finally {
    clearTimeout(timer);
  }
}
