import { type ReactNode, useEffect } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';
import { Text, type TextProps } from '../text/text';

/** A text about something that went wrong, spoken when it appears. */
export function ErrorText({ children, ...rest }: TextProps & { children: ReactNode }) {
  useEffect(() => {
    // Android and browsers speak live regions by themselves.
    if (Platform.OS === 'ios' && typeof children === 'string') {
      AccessibilityInfo.announceForAccessibilityWithOptions(children, { queue: true });
    }
  }, [children]);
  return (
    <Text {...rest} role="alert" aria-live="polite">
      {children}
    </Text>
  );
}
