import { AccessibilityInfo } from 'react-native';

/** Lets a screen reader say what appeared, without moving its cursor there. */
export const announce = (text: string): void => AccessibilityInfo.announceForAccessibility(text);
