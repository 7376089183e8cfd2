/*
 * Draws one scrolling page from the joined list of sections, with each title as a heading above
 * its example. Example is rendered as an element, not called, so the hooks inside a section belong
 * to that section. The title is also the React key, so titles must differ across the whole list.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTheme } from '../context/quorvane-context';
import { Text } from '../text/text';
import { sections } from './sections';

/** Every component of the kit in its variants and states, for those who change it. */
export function Gallery() {
  const { colors } = useTheme();
  return (
    <ScrollView
      style={{ backgroundColor: colors.backgroundColors.default }}
      contentContainerStyle={styles.page}
    >
      {sections.map(({ title, Example }) => (
        <View key={title} style={styles.section}>
          <Text role="heading" variant="h3" bold>
            {title}
          </Text>
          <Example />
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: 15, gap: 40 },
  section: { gap: 12 },
});
