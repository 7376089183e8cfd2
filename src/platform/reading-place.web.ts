const TYPED_IN = 'input, textarea, select';

/** Moves the keyboard there too, unless somebody types already. */
export function readFrom(place: unknown): void {
  // Whatever opens first looks where the focus was, to give it back.
  requestAnimationFrame(() => {
    if (!(place instanceof HTMLElement) || document.activeElement?.matches(TYPED_IN)) return;
    place.tabIndex = -1;
    place.style.outline = 'none';
    place.focus({ preventScroll: true });
  });
}
