import { AccessibilityInfo, type HostInstance } from 'react-native';

/** Where a screen reader was last, as far as we know: phones don't tell. */
let last: HostInstance | null = null;

const isGone = (place: HostInstance | null) => place?.isConnected === false;

/** For what a member presses: a screen reader is there. */
export function keepPlace(pressed: HostInstance | null): void {
  last = pressed;
}

/** Moves a screen reader to what has just appeared. */
export function readFrom(place: HostInstance | null): void {
  last = place;
  if (!place) return;
  // A phone draws only when the work of this moment is done, and finds nothing new before.
  requestAnimationFrame(() => {
    if (!isGone(place)) AccessibilityInfo.sendAccessibilityEvent(place, 'focus');
  });
}

/**
 * The same for what opens over something else. Returns what leads back to the old place, unless the
 * reader is elsewhere by then.
 */
export function readMeanwhile(place: HostInstance | null): () => void {
  const before = last;
  readFrom(place);
  return () => {
    requestAnimationFrame(() => {
      if (isGone(last)) readFrom(before);
    });
  };
}
