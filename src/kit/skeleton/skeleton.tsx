import { useEffect, useState } from 'react';
import { Animated, type DimensionValue, Platform, StyleSheet, View } from 'react-native';

/** Stands for what is still loading. */
export function Skeleton({ h = 30 }: { h?: DimensionValue }) {
  const [shade] = useState(() => new Animated.Value(0));
  const [opacity] = useState(() => new Animated.Value(1));

  useEffect(() => {
    const step = (value: Animated.Value, toValue: number, duration: number) =>
      Animated.timing(value, { toValue, duration, useNativeDriver: Platform.OS !== 'web' });
    const cycle = () => {
      shade.setValue(0);
      opacity.setValue(1);
      Animated.sequence([step(shade, 1, 1500), step(opacity, 0, 500)]).start(
        ({ finished }) => finished && cycle(),
      );
    };
    cycle();
    return () => {
      shade.stopAnimation();
      opacity.stopAnimation();
    };
  }, [shade, opacity]);

  // A darker layer fades in: to animate a colour, phones would need the script's thread.
  return (
    <View aria-hidden style={{ height: h }}>
      <Animated.View style={[styles.light, { opacity }]}>
        <Animated.View style={[styles.dark, { opacity: shade }]} />
      </Animated.View>
    </View>
  );
}

const layer = { flex: 1, borderRadius: 5 };

const styles = StyleSheet.create({
  light: { ...layer, backgroundColor: 'rgb(235,235,235)' },
  dark: {
    ...layer,
    backgroundColor: 'rgb(200,200,200)',
    boxShadow: '0px 15px 10px rgba(0,0,0, 0.4)',
  },
});
