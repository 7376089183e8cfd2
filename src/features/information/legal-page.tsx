import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { reportFirebaseEvent } from '@/core/analytics';
import type { AnalyticsEvent } from '@/core/analytics-events';
import { WebView } from '@/platform/web-view';
import { Container } from '@/shell/container/container';
import { LoadingAnimation } from '@/shell/loading';
import { Loaded } from '@/shell/screen/loaded';
import { ScreenTitle } from '@/shell/screen/screen-title';

interface LegalPageProps {
  title: string;
  address: string;
  event: AnalyticsEvent;
  details: Record<string, string>;
  onBack: () => void;
}

const cover = (
  <View style={StyleSheet.compose(StyleSheet.absoluteFill, { backgroundColor: '#FFFFFF' })}>
    <LoadingAnimation size={50} />
  </View>
);

/** A page of the company's site. */
export function LegalPage({ title, address, event, details, onBack }: LegalPageProps) {
  const [hasFailed, setFailed] = useState(false);
  useEffect(() => {
    reportFirebaseEvent(event, details);
  }, []);
  return (
    <Container
      subHeader={<ScreenTitle title={title} />}
      isButtom
      onPress={onBack}
      withScroll={false}
    >
      {hasFailed ? (
        <Loaded from={{ status: 'error', refetch: () => setFailed(false) }}>{() => null}</Loaded>
      ) : (
        <WebView
          source={{ uri: address }}
          label={title}
          style={styles.page}
          loading={cover}
          phone={{ bounces: false }}
          onFail={() => setFailed(true)}
        />
      )}
    </Container>
  );
}

const styles = StyleSheet.create({ page: { marginTop: 35 } });
