import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { useTheme } from '../context/quorvane-context';
import { Text } from '../text/text';

interface TagProps {
  text: string;
  bold?: boolean;
  style?: StyleProp<TextStyle>;
}

export function Tag({ text, bold, style }: TagProps) {
  const { colors } = useTheme();
  return (
    <View style={styles.holder}>
      <View style={[styles.tag, { borderColor: colors.neutralColors[600] }, style]}>
        <Text bold={bold} style={style}>
          {text}
        </Text>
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
