export const QUICK_TIME_RATE = 20;
const { setTimeout: wait } = global;

/** Sheets, pauses and time limits of this test file take a twentieth of their time. */
export function useQuickTime(): void {
  const quick = (run: () => void, ms = 0) => wait(run, ms / QUICK_TIME_RATE);
  beforeAll(() => {
    global.setTimeout = quick as typeof setTimeout;
    // Screens also change between a test's steps: React would complain of each change outside `act`.
    Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  });
  afterAll(() => {
    global.setTimeout = wait;
  });
}
