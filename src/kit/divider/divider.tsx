import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTheme } from '../context/quorvane-context';
import { roles } from '../theme/theme';

interface DividerProps {
  isPale?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A thin line between what stands below each other. */
export function Divider({ isPale = false, style }: DividerProps) {
  const pale = { backgroundColor: useTheme().colors.neutralColors[300] };
  return <View style={[styles.line, isPale && pale, style]} />;
}

const styles = StyleSheet.create({ line: { height: 1, backgroundColor: roles.line } });
