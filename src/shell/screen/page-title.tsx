/*
 * Draws the head of a page from the parts of its subject that are known, top to bottom. An empty
 * title, subtitle or name leaves no line behind, and without a user both the name and the row
 * below it are gone. Relationship and document share that row, which wraps when they don't fit
 * side by side.
 */
import { StyleSheet, View } from 'react-native';
import { capitalizeFirstLetter } from '@/core/text';
import { Text } from '@/kit/text/text';
import { useTextScale } from '@/kit/text/text-scale';
import { roles } from '@/kit/theme/theme';
import type { PageSubject } from '@/web-apps/container-info';
import { useScreenName } from './use-screen-name';

/** What a page is about, white on the frame's blue, and whose page it is. */
export function PageTitle({ title, subtitle, user }: Partial<PageSubject>) {
  // Runs without a title too, since hooks can't be conditional; the ref is attached when the
  // heading is drawn.
  const heading = useScreenName(title);
  // Above 1 the name may wrap; otherwise a long one is cut to one line.
  const scale = useTextScale();
  return (
    <View style={styles.titles}>
      {Boolean(title) && (
        <Text ref={heading} variant="h2" bold role="heading" style={styles.white}>
          {title}
        </Text>
      )}
      {Boolean(subtitle) && (
        <Text variant="subtitle" style={[styles.white, styles.apart]}>
          {subtitle}
        </Text>
      )}
      {user && user.name !== '' && (
        <Text
          variant="h3"
          numberOfLines={scale > 1 ? undefined : 1}
          style={[styles.white, styles.apart]}
        >
          {capitalizeFirstLetter(user.name)}
        </Text>
      )}
      {user && (
        <View style={styles.row}>
          {[user.relationship, user.document].filter(Boolean).map((text) => (
            <Text key={text} variant="h4" style={styles.white}>
              {text}
            </Text>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Stands in rows and in columns: `flex: 1` would leave it no height in a column.
  titles: { flexShrink: 1 },
  white: { color: roles.onColour },
  apart: { marginVertical: 6 },
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 50 },
});
