import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/kit/context/quorvane-context';
import { Icon } from '@/kit/icon/icon';

/** Shows that a row leads somewhere; the row itself is the button. */
export function RowArrow() {
  const { tonalitys, neutralColors } = useTheme().colors;
  return (
    <View aria-hidden style={[styles.circle, { backgroundColor: tonalitys.main[400] }]}>
      <Icon type="regular" name="Chevronright" width={12} height={12} fill={neutralColors[200]} />
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
