/** A browser tells nothing of a keyboard on the screen, but of every key; the wheel is read like one. */
export function watchKeyboard(listener: () => void): () => void {
  const events = ['keydown', 'wheel'];
  for (const event of events) window.addEventListener(event, listener, { passive: true });
  return () => {
    for (const event of events) window.removeEventListener(event, listener);
  };
}
