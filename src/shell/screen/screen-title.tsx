import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/kit/text/text';
import { roles } from '@/kit/theme/theme';
import { useScreenName } from './use-screen-name';

interface ScreenTitleProps {
  title: string;
  /** What the member can do here. */
  text?: string;
  /** More below it, such as the steps of a process. */
  children?: ReactNode;
}

/** The head of a screen, white on the frame's blue. */
export function ScreenTitle({ title, text, children }: ScreenTitleProps) {
  const heading = useScreenName(title);
  return (
    <View style={styles.head}>
      <Text ref={heading} variant="h2" bold role="heading" style={styles.white}>
        {title}
      </Text>
      {Boolean(text) && <Text style={styles.white}>{text}</Text>}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexShrink: 1, paddingHorizontal: 20, gap: 6 },
  white: { color: roles.onColour },
});
