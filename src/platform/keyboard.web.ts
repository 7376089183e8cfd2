/**
 * A browser reports every key in place of a keyboard on the screen. The wheel counts as well, and so does a
 * press: the inactivity detector misses that of a screen reader, or in a window over the application.
 */
export function watchKeyboard(listener: () => void): () => void {
  const events = ['keydown', 'wheel', 'click'];
  // Fields and buttons don't pass these events on, so they are caught on their way there.
  const options = { passive: true, capture: true };
  for (const event of events) window.addEventListener(event, listener, options);
  return () => {
    for (const event of events) window.removeEventListener(event, listener, options);
  };
}

/** A browser moves its page above the keyboard. */
export const useKeyboardHeight = (): number => 0;
export const useKeyboardRoom = useKeyboardHeight;
