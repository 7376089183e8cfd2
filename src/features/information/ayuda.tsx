/*
 * Draws the help screen from the fixed list in HELP_TOPICS, one block per section with its
 * questions and answers open beneath it. Going back leads to Microfront.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { useTheme } from '@/kit/context/quorvane-context';
import { Text } from '@/kit/text/text';
import { Container } from '@/shell/container/container';
import { navigationRef } from '@/shell/navigation';
import { ScreenTitle } from '@/shell/screen/screen-title';
import { HELP_TOPICS } from './help-topics';

/** Frequent questions; it needs no connection. */
export function Ayuda() {
  // The main colour comes from the theme, so it is applied inline to the section headings and not
  // in the style sheet below.
  const { main } = useTheme().colors.primaryColors;
  // Counts one view per mount, since the list of dependencies is empty.
  useEffect(() => {
    reportFirebaseEvent(FIREBASE_EVENTS.VIEW_HELP_SCREEN, {
      description: 'Usuario ingresó a la sección de ayuda',
    });
  }, []);
  // Section names and question titles double as React keys, so sections must differ from each
  // other, and so must the titles within a section. Both carry the heading role for screen
  // readers.
  return (
    <Container
      subHeader={<ScreenTitle title="Ayuda" />}
      isButtom
      onPress={() => navigationRef.navigate('Microfront')}
    >
      <View style={styles.page}>
        {HELP_TOPICS.map(({ section, questions }) => (
          <View key={section} style={styles.section}>
            <Text variant="h3" bold role="heading" caseType="Capitalize" style={{ color: main }}>
              {section}
            </Text>
            {questions.map(({ title, answer }) => (
              <View key={title} style={styles.question}>
                <Text variant="h4" bold role="heading" caseType="Capitalize">
                  {title}
                </Text>
                <Text>{answer}</Text>
              </View>
            ))}
          </View>
        ))}
      </View>
    </Container>
  );
}

/**
 * Spacing narrows with depth, 32 between sections, 20 between questions and 8 inside one, which
 * keeps an answer visibly tied to its title.
 */
const styles = StyleSheet.create({
  page: { gap: 32, padding: 20 },
  section: { gap: 20 },
  question: { gap: 8 },
});
