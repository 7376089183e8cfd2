import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { useTheme } from '../context/quorvane-context';
import { Control } from '../control/control';
import type { ControlProps } from '../control/control-props';
import { roles, type Theme } from '../theme/theme';

type SliderProps = Omit<ControlProps, 'children' | 'style' | 'onPress'> & {
  count: number;
  page?: number;
  onPageChange?: (event: GestureResponderEvent, page: number) => void;
};

/** One dot for each page. */
export function Slider({ count, page = 1, onPageChange, ...rest }: SliderProps) {
  const styles = sliderStyles(useTheme());
  return (
    <View style={styles.row}>
      {Array.from({ length: count }, (_, index) => index + 1).map((dot) => (
        <Control
          key={dot}
          aria-label={`Página ${dot} de ${count}`}
          aria-selected={dot === page}
          {...rest}
          onPress={(event) => onPageChange?.(event, dot)}
          style={styles.area}
        >
          <View style={[styles.dot, dot === page && styles.current]} />
        </Control>
      ))}
    </View>
  );
}

const sliderStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', justifyContent: 'center' },
    // As high as a finger; the dots stand too close together to be as wide.
    area: { paddingHorizontal: 3, paddingVertical: 18, marginVertical: -18 },
    dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.neutralColors[200] },
    current: { width: 24, backgroundColor: roles.action },
  });
