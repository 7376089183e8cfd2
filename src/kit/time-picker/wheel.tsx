import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { useTheme } from '../context/quorvane-context';
import { Text } from '../text/text';

const ROW = 70;
export const BAND_COLOR = 'rgba(228, 240, 250, 0.4)';

type WheelProps = {
  name: string;
  values: string[];
  selected: string;
  onSelect: (value: string) => void;
};

/** A column of values that stops with one of them in its middle. */
export function Wheel({ name, values, selected, onSelect }: WheelProps) {
  const { primaryColors } = useTheme().colors;

  const settle = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const value = values[Math.round(nativeEvent.contentOffset.y / ROW)];
    if (value) onSelect(value);
  };

  return (
    <View style={styles.wheel}>
      <ScrollView
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        bounces={false}
        overScrollMode="never"
        snapToInterval={ROW}
        decelerationRate="fast"
        onScrollEndDrag={settle}
        onMomentumScrollEnd={settle}
        contentContainerStyle={styles.content}
      >
        {values.map((value) => (
          <Pressable
            key={value}
            role="radio"
            aria-label={`${name} ${value}`}
            aria-checked={value === selected}
            onPress={() => onSelect(value)}
            style={styles.row}
          >
            <Text variant="h2" style={{ color: primaryColors.main }}>
              {value}
            </Text>
          </Pressable>
        ))}
      </ScrollView>
      <View style={styles.band} />
    </View>
  );
}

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
    pointerEvents: 'none',
  },
});
