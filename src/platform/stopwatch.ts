/**
 * Tells how many milliseconds have passed since. A phone's clock may be set back, and the one that
 * nobody can set stands still while the phone sleeps: whichever says more is right.
 */
export function startWatch(): () => number {
  const date = Date.now();
  const tick = performance.now();
  return () => Math.max(Date.now() - date, performance.now() - tick);
}
