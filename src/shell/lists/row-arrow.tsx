import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/kit/context/quorvane-context';
import { Icon } from '@/kit/icon/icon';
import { roles } from '@/kit/theme/theme';

/** Shows that a row leads somewhere; the row itself is the button. */
export function RowArrow() {
  const { neutralColors } = useTheme().colors;
  return (
    <View aria-hidden style={[styles.circle, { backgroundColor: roles.action }]}>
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
