import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/kit/icon-button/icon-button';
import { Text } from '@/kit/text/text';
import { roles } from '@/kit/theme/theme';

interface FilterChipProps {
  text: string;
  onPress: () => void;
}

/** The filter that a list is under, and the way out of it. */
export function FilterChip({ text, onPress }: FilterChipProps) {
  return (
    <View style={styles.chip}>
      <Text style={styles.text}>{text}</Text>
      <IconButton
        aria-label={`Quitar el filtro ${text}`}
        type="regular"
        name="Close"
        size="ExtraSmall"
        bgColor="main"
        onPress={onPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 6,
    paddingLeft: 16,
    paddingRight: 8,
    borderRadius: 24,
    backgroundColor: roles.paper,
  },
  text: { flexShrink: 1 },
});
