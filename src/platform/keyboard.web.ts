/**
 * A browser tells nothing of a keyboard on the screen, but of every key. The wheel is read like one,
 * and so is a press: a screen reader's is no touch, and one in a window of its own isn't felt.
 */
export function watchKeyboard(listener: () => void): () => void {
  const events = ['keydown', 'wheel', 'click'];
  // Fields and buttons keep theirs to themselves, so they are caught on their way there.
  const options = { passive: true, capture: true };
  for (const event of events) window.addEventListener(event, listener, options);
  return () => {
    for (const event of events) window.removeEventListener(event, listener, options);
  };
}

/** A browser moves its page above the keyboard. */
export const useKeyboardHeight = (): number => 0;
export const useKeyboardRoom = useKeyboardHeight;
