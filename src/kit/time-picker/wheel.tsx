/*
 * Draws a scrolling column that shows three rows and takes the middle one as chosen. Scrolling
 * turns the offset into a value and reports it; a press reports its value and moves the column
 * there. The choice itself belongs to the parent and comes back as `selected`.
 */
import { useRef } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  ScrollView,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useTheme } from '../context/quorvane-context';
import { Control } from '../control/control';
import { Text } from '../text/text';

/**
 * Row height, snapping and padding must share this number. One row of padding at each end lets
 * offset 0 put the first value in the middle, so offset / ROW is an index.
 */
const ROW = 70;
export const BAND_COLOR = 'rgba(228, 240, 250, 0.4)';

/** A browser snaps by styles that phones don't know. */
const snaps = (style: object) => (Platform.OS === 'web' ? (style as ViewStyle) : undefined);

type WheelProps = {
  name: string;
  /**
   * They also serve as React keys, so each may occur only once.
   */
  values: string[];
  selected: string;
  onSelect: (value: string) => void;
};

/** A column of values; the one in its middle is selected. */
export function Wheel({ name, values, selected, onSelect }: WheelProps) {
  const { primaryColors } = useTheme().colors;
  const view = useRef<ScrollView>(null);

  // An unknown value has index -1 and goes to the first row. The move is a jump, since an animated
  // one would pass other rows and `follow` would report them.
  const turnTo = (value: string) =>
    view.current?.scrollTo({ y: Math.max(values.indexOf(value), 0) * ROW, animated: false });

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // The nearest row counts: 150 / 70 is about 2.1, so index 2. Beyond the last row there is no
    // value, and nothing is reported.
    const value = values[Math.round(nativeEvent.contentOffset.y / ROW)];
    // Many events arrive within one row, so the value already selected isn't reported again.
    if (value && value !== selected) onSelect(value);
  };

  return (
    <View style={styles.wheel}>
      <View style={styles.band} />
      <ScrollView
        ref={view}
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        bounces={false}
        overScrollMode="never"
        snapToInterval={ROW}
        decelerationRate="fast"
        scrollEventThrottle={16}
        onScroll={follow}
        onContentSizeChange={() => turnTo(selected)}
        style={snaps({ scrollSnapType: 'y mandatory' })}
        contentContainerStyle={styles.content}
      >
        {values.map((value) => (
          <Control
            key={value}
            role="radio"
            aria-label={`${name} ${value}`}
            aria-checked={value === selected}
            onPress={() => {
              // Only `follow` compares with `selected`, so pressing the chosen value reports it
              // once more.
              onSelect(value);
              turnTo(value);
            }}
            style={[styles.row, snaps({ scrollSnapAlign: 'center' })]}
          >
            <Text
              variant={value === selected ? 'h2' : 'h3'}
              bold={value === selected}
              style={{ color: primaryColors.main }}
            >
              {value}
            </Text>
          </Control>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The wheel is 210 high and the band 35, so the band starts at 87.5 to lie in the middle.
 */
const styles = StyleSheet.create({
  wheel: { width: 80, height: 3 * ROW },
  content: { paddingVertical: ROW },
  row: { height: ROW, alignItems: 'center', justifyContent: 'center' },
  band: {
    position: 'absolute',
    top: (3 * ROW - 35) / 2,
    width: '100%',
    height: 35,
    backgroundColor: BAND_COLOR,
  },
});
