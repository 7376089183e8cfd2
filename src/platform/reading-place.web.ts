const TYPED_IN = 'input, textarea, select';

let lastPressed: unknown;

/** For what a member presses: what opens then may take the keyboard away before it can be asked. */
export function keepPlace(pressed: unknown): void {
  lastPressed = pressed;
}

/** Moves the keyboard there too, unless somebody types already. */
export function readFrom(place: unknown): void {
  // Whatever opens first looks where the focus was, to give it back.
  requestAnimationFrame(() => {
    if (!(place instanceof HTMLElement) || document.activeElement?.matches(TYPED_IN)) return;
    focusOn(place);
  });
}

/** The same at once, for what opens over something else. Returns what gives the keyboard back. */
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
