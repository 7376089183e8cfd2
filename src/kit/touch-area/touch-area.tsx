import { StyleSheet, View } from 'react-native';

/**
 * Gives a small control room for a finger without changing its looks: the first child of a
 * pressable area that may be drawn smaller than 44 points. (`hitSlop` ends at the parent's edge on
 * phones and does nothing in a browser.)
 */
export function TouchArea() {
  return (
    <View style={styles.frame}>
      <View collapsable={false} style={styles.area} />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  area: { width: '100%', height: '100%', minWidth: 44, minHeight: 44 },
});
