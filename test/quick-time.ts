export const QUICK_TIME_RATE = 20;
const { setTimeout: wait } = global;

/** Sheets, pauses and time limits of this test file take a twentieth of their time. */
export function useQuickTime(): void {
  const quick = (run: () => void, ms = 0) => wait(run, ms / QUICK_TIME_RATE);
  beforeAll(() => {
    global.setTimeout = quick as typeof setTimeout;
    // Time passes between the steps as well, so screens change by themselves.
    Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  });
  afterAll(() => {
    global.setTimeout = wait;
  });
}
