import { useEffect, useState } from 'react';
import { Animated, type DimensionValue, StyleSheet, View } from 'react-native';

/** Stands for what is still loading. */
export function Skeleton({ h = 30 }: { h?: DimensionValue }) {
  const [shade] = useState(() => new Animated.Value(0));
  const [opacity] = useState(() => new Animated.Value(1));

  useEffect(() => {
    const step = (value: Animated.Value, toValue: number, duration: number) =>
      Animated.timing(value, { toValue, duration, useNativeDriver: false });
    const cycle = Animated.loop(Animated.sequence([step(shade, 1, 1500), step(opacity, 0, 500)]));
    cycle.start();
    return () => cycle.stop();
  }, [shade, opacity]);

  const between = (outputRange: [string, string]) =>
    shade.interpolate({ inputRange: [0, 1], outputRange });
  return (
    <View aria-hidden style={{ height: h }}>
      <Animated.View
        style={[
          styles.box,
          {
            opacity,
            backgroundColor: between(['rgb(235,235,235)', 'rgb(200,200,200)']),
            boxShadow: between([
              '0px 0px 0px rgba(200,200,200, 0.2)',
              '0px 15px 10px rgba(0,0,0, 0.4)',
            ]),
          },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ box: { flex: 1, borderRadius: 5 } });
