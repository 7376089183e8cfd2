/** Where nobody touches, a press is a click alone: a screen reader makes it. */
const SIGNS_OF_LIFE = ['pointerdown', 'keydown', 'wheel', 'click'];

/** Inside a page: tells what the member does there, and not what the page presses by itself. */
export function watchActivity(tell: () => void): void {
  for (const name of SIGNS_OF_LIFE) {
    window.addEventListener(name, ({ isTrusted }) => isTrusted && tell(), {
      capture: true,
      passive: true,
    });
  }
}

/** What a page in a phone's web view says for it: there it has no channel of its own. */
export const ACTIVITY = 'the member is active';
