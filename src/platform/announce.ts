import { AccessibilityInfo, Platform } from 'react-native';

/** Android and browsers speak live regions by themselves. An iPhone has none and must be told. */
export function announce(text: string): void {
  if (Platform.OS !== 'ios' || !text) return;
  // What VoiceOver says of the press that led here comes first.
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
}
