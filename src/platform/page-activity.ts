/** Inside a page: tells what the member does there, and not what the page does by itself. */
export function watchActivity(signs: string[], tell: () => void): void {
  for (const name of signs) {
    window.addEventListener(name, ({ isTrusted }) => isTrusted && tell(), {
      capture: true,
      passive: true,
    });
  }
}

// What a page in a phone's web view says for the application: there it has no channel of its own.
export const ACTIVITY = 'the member is active';
export const BEGINNING = 'a page begins';
