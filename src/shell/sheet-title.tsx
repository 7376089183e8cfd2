import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTheme } from '@/kit/context/quorvane-context';
import { Text } from '@/kit/text/text';
import { useWindowTitle } from '@/kit/window/window-title';

interface SheetTitleProps {
  /** A drawing above the words, such as one of the notices' marks. */
  icon?: ReactElement;
  title?: string;
  style?: StyleProp<ViewStyle>;
}

/** Says what a bottom sheet is about, or what stands in a screen's place. */
export function SheetTitle({ icon, title, style }: SheetTitleProps) {
  const { main } = useTheme().colors.primaryColors;
  const heading = useWindowTitle();
  return (
    <View style={[styles.head, style]}>
      {icon}
      {Boolean(title) && (
        <Text {...heading} variant="h3" bold align="center" role="heading" style={{ color: main }}>
          {title}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ head: { alignItems: 'center', gap: 10 } });
