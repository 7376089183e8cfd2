/** Kinds are told apart by name: a page can report one that nobody here has heard of. */
export function createErrorFactory(kind: string) {
  return class BusinessError extends Error {
    override readonly name = kind;
  };
}

export const TimeOutError = createErrorFactory('TimeOutError');
