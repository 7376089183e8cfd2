import { AccessibilityInfo, Platform } from 'react-native';

/** Phones say it, wherever their screen reader is. A browser has no such way. */
export function say(text: string): void {
  if (Platform.OS === 'web' || !text) return;
  // An iPhone ends what it is saying first. Android knows no queue, and breaks off.
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
}

/** For live regions: Android and browsers speak them by themselves. An iPhone has none and must be told. */
export function announce(text: string): void {
  if (Platform.OS === 'ios') say(text);
}
