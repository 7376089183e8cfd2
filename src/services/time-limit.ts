/** For documents on a slow connection; a server that keeps silent must not hold anybody for ever. */
const LONGEST_MS = 180_000;
/** After a longer wait the member decides himself about another try. */
const PATIENCE_MS = 10_000;

/** To be called when a try begins. The result tells at its end whether another may follow by itself. */
export function followPatience(): () => boolean {
  const started = Date.now();
  return () => Date.now() - started <= PATIENCE_MS;
}

/**
 * Fails at the limit, even if the work ignores its abort signal. Null stands for the longest limit, for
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
