/** How much shorter a pause gets. While a request waits for its answer, a test may do a lot. */
const rate = (ms: number) => (ms < 40_000 ? 20 : 5);
const PARTS = 10;
const { setTimeout: wait, Date: RealDate } = global;
const { now } = RealDate;

/** What shortened pauses have left out so far. The clock counts it all the same. */
let leftOut = 0;

/**
 * Only pauses get shorter, not the work. A process that stands still for a moment would find them over
 * before the work that was held up with them. So longer ones pass in parts: a standstill costs one part.
 */
function quickly(run: () => void, ms = 0) {
  const end = Date.now() + ms;
  let parts = ms < 1000 ? 1 : PARTS;
  const timer = wait(
    () => {
      parts -= 1;
      if (parts > 0) return timer.refresh();
      leftOut += Math.max(0, end - Date.now());
      run();
    },
    ms / rate(ms) / parts,
  );
  return timer;
}

/** Sheets, pauses and time limits of this test file take a twentieth of their time, or a fifth. */
export function useQuickTime(): void {
  beforeAll(() => {
    global.setTimeout = quickly as typeof setTimeout;
    Date.now = () => now() + leftOut;
    global.Date = new Proxy(RealDate, {
      construct: (_, parts, type) =>
        Reflect.construct(RealDate, parts.length > 0 ? parts : [RealDate.now()], type),
    });
  });
  afterAll(() => {
    global.setTimeout = wait;
    global.Date = RealDate;
    Date.now = now;
  });
}
