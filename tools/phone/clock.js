// The phone's own time. It jumps from one timer to the next, and stands still while the application
// waits for an answer: no pause takes long, and on a busy machine nothing comes too late.
const breathe = () => new Promise((resolve) => setImmediate(resolve));

function createClock() {
  const timers = new Map();
  const awaited = new Set();
  let now = Date.now();
  let lastId = 0;

  function setTimer(run, ms) {
    lastId += 1;
    timers.set(lastId, { run, at: now + ms });
    return lastId;
  }

  /** No time passes before this work has ended. */
  function waitFor(work) {
    const end = work.then(
      () => awaited.delete(end),
      () => awaited.delete(end),
    );
    awaited.add(end);
    return work;
  }

  function nextUntil(end) {
    let next;
    for (const [id, { at }] of timers) {
      if (at <= end && !(timers.get(next)?.at <= at)) next = id;
    }
    return next;
  }

  async function pass(ms) {
    const end = now + ms;
    for (;;) {
      await breathe();
      if (awaited.size > 0) {
        await Promise.race(awaited);
        continue;
      }
      const id = nextUntil(end);
      if (id === undefined) break;
      const { run, at } = timers.get(id);
      timers.delete(id);
      now = Math.max(now, at);
      run();
    }
    now = end;
  }

  return { now: () => now, setTimer, clearTimer: (id) => timers.delete(id), waitFor, pass };
}

module.exports = { createClock };
