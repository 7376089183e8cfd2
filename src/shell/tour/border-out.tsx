import { StyleSheet, View } from 'react-native';

interface BorderOutProps {
  active: boolean;
  position?: { top?: number; bottom?: number; left?: number; right?: number };
}

/** The ring around the part of the frame that the tour speaks of. */
export function BorderOut({ active, position }: BorderOutProps) {
  if (!active) return null;
  return <View style={[styles.ring, position]} pointerEvents="none" />;
}

const styles = StyleSheet.create({
  ring: {
    position: 'absolute',
    inset: -10,
    borderWidth: 10,
    borderColor: '#60BEF0',
    borderRadius: 50,
  },
});
