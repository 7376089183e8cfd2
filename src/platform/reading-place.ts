import { AccessibilityInfo, type HostInstance } from 'react-native';

/** Moves a screen reader to what has just appeared. */
export function readFrom(place: HostInstance | null): void {
  if (place) AccessibilityInfo.sendAccessibilityEvent(place, 'focus');
}
