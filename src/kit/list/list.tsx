import { Children, type ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

/** Things of one kind below each other: a browser's screen reader tells how many there are. */
export function List({ children, style, ...rest }: ViewProps & { children: ReactNode }) {
  return (
    <View role="list" {...rest} style={[styles.list, style]}>
      {Children.toArray(children).map((child, row) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the child has a key of its own.
        <View key={row} role="listitem">
          {child}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: 16 } });
