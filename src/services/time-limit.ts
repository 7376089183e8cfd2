/** Ends the work at the limit, also while it waits for something that knows no signal. */
export async function withTimeLimit<T>(
  limitMs: number | null,
  work: (controller: AbortController) => Promise<T>,
): Promise<T> {
  const controller = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<never>((_, reject) => {
    if (limitMs === null) return;
    timer = setTimeout(() => {
      controller.abort();
      reject(new Error('Tiempo de espera agotado'));
    }, limitMs);
  });
  try {
    return await Promise.race([work(controller), limit]);
  } finally {
    clearTimeout(timer);
  }
}
