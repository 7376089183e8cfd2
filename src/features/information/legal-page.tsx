/*
 * Frames a web page with a title and a back button, and reports the visit. The caller supplies
 * everything that differs between pages.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { reportFirebaseEvent } from '@/core/analytics';
import type { AnalyticsEvent } from '@/core/analytics-events';
import { Container } from '@/shell/container/container';
import { ScreenTitle } from '@/shell/screen/screen-title';
import { WebPage } from '@/shell/web-page';

interface LegalPageProps {
  title: string;
  address: string;
  event: AnalyticsEvent;
  /**
   * Sent along with the event as its parameters.
   */
  details: Record<string, string>;
  /**
   * Left to the caller, so the frame doesn't depend on any route.
   */
  onBack: () => void;
}

/** A page of the company's site. */
export function LegalPage({ title, address, event, details, onBack }: LegalPageProps) {
  // Uses the event and details of the first render, and later changes to either aren't reported.
  useEffect(() => {
    reportFirebaseEvent(event, details);
  }, []);
  return (
    <Container
      subHeader={
        <View style={styles.title}>
          <ScreenTitle title={title} />
        </View>
      }
      isButtom
      onPress={onBack}
      withScroll={false}
    >
      <WebPage address={address} label={title} />
    </Container>
  );
}

const styles = StyleSheet.create({ title: { paddingLeft: 5 } });
