import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DoublePressShield } from '@/kit/control/double-press-shield';
import { useFrameSizes } from '../frame-sizes';
import { useUncovered } from '../uncovered';

/**
 * A sheet's buttons lie where the tabs are. The second of two quick presses there would leave the screen,
 * and with it all that was typed.
 */
export function TabsShield() {
  const isUncovered = useUncovered();
  const { bottom } = useSafeAreaInsets();
  const height = useFrameSizes(({ tabBar }) => tabBar) + bottom;
  return (
    isUncovered && (
      <View pointerEvents="box-none" style={[styles.place, { height }]}>
        <DoublePressShield />
      </View>
    )
  );
}

const styles = StyleSheet.create({ place: { position: 'absolute', bottom: 0, left: 0, right: 0 } });
