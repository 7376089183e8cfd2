const TYPED_IN = 'input, textarea, select';

let lastPressed: unknown;

/** For what a member presses: a window that opens then may take the focus before anybody asks for it. */
export function keepPlace(pressed: unknown): void {
  lastPressed = pressed;
}

/** Moves the keyboard's focus to what has just appeared, unless the member is typing already. */
export function readFrom(place: unknown): void {
  // Waits for a frame: a window that opens first looks where the focus was, to give it back later.
  requestAnimationFrame(() => {
    if (!(place instanceof HTMLElement) || document.activeElement?.matches(TYPED_IN)) return;
    focusOn(place);
  });
}

/** The same at once, for what opens over something else. Returns what gives the focus back. */
export function readMeanwhile(place: unknown): () => void {
  const element = place as HTMLElement;
  const isLost = () => document.activeElement === document.body;
  const before = isLost() ? lastPressed : document.activeElement;
  focusOn(element);
  return () => {
    const isOurs = isLost() || element.contains(document.activeElement);
    if (isOurs && before instanceof HTMLElement) before.focus({ preventScroll: true });
  };
}

function focusOn(element: HTMLElement): void {
  element.tabIndex = -1;
  element.style.outline = 'none';
  element.focus({ preventScroll: true });
}
