/**
 * A browser tells nothing of a keyboard on the screen, but of every key. The wheel is read like one,
 * and so is what a screen reader presses without a touch.
 */
export function watchKeyboard(listener: () => void): () => void {
  const events = ['keydown', 'wheel', 'click'];
  for (const event of events) window.addEventListener(event, listener, { passive: true });
  return () => {
    for (const event of events) window.removeEventListener(event, listener);
  };
}

/** A browser moves its page above the keyboard. */
export const useKeyboardHeight = (): number => 0;
export const useKeyboardRoom = useKeyboardHeight;
