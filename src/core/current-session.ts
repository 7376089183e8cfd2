/** Grows with each session's end. */
let endings = 0;

/** For the logout: nothing that was begun in this session goes on. */
export function leaveSession(): void {
  endings += 1;
}

/** Tells later whether the session goes on: what was begun in it is not for whoever comes next. */
export function followSession(): () => boolean {
  const before = endings;
  return () => before === endings;
}

/** Not at all when the session has ended by then. */
export function laterInSession(work: () => void, ms: number): void {
  const goesOn = followSession();
  setTimeout(() => {
    if (goesOn()) work();
  }, ms);
}
