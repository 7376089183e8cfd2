import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { useTheme } from '../context/quorvane-context';
import { Text } from '../text/text';

export function Tag({ text, style }: { text: string; style?: StyleProp<TextStyle> }) {
  const { colors } = useTheme();
  return (
    <View style={styles.holder}>
      <View style={[styles.tag, { borderColor: colors.neutralColors[600] }, style]}>
        <Text style={style}>{text}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  holder: { alignItems: 'flex-start' },
  tag: {
    flexDirection: 'row',
    borderWidth: 1,
    borderRadius: 5,
    paddingHorizontal: 15,
    paddingVertical: 10,
  },
});
