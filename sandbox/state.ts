// What members change is kept here until the server stops or somebody resets it.
const resets: (() => void)[] = [];

/** A value that starts as `seed()` at its first use, and again after a reset. */
export function kept<T>(seed: () => T) {
  let held: { value: T } | undefined;
  resets.push(() => {
    held = undefined;
  });
  return {
    get current(): T {
      held ??= { value: seed() };
      return held.value;
    },
    set current(value: T) {
      held = { value };
    },
  };
}

export function resetState() {
  for (const reset of resets) reset();
}
