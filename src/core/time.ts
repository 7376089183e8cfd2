const UNITS = [
  ['days', 86_400_000],
  ['hours', 3_600_000],
  ['minutes', 60_000],
  ['seconds', 1000],
] as const;

/** Only the largest unit that is set counts: an hour and thirty minutes is an hour. */
export function getTimeInMs(time: { [Unit in (typeof UNITS)[number][0]]?: number }): number {
  for (const [unit, ms] of UNITS) {
    const amount = time[unit];
    if (amount) return amount * ms;
  }
  throw new Error('Invalid input');
}

export const sleep = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));
