import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from '@/platform/web-view';
import { LoadingAnimation } from './loading';
import { Loaded } from './screen/loaded';

/** Hides a page until it can be seen. */
export const PAGE_COVER = (
  <View
    style={{
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: '#FFFFFF',
    }}
  >
    <LoadingAnimation size={50} />
  </View>
);

/** A page that the member only reads. One that doesn't load can be asked for again. */
export function WebPage({ address, label }: { address: string; label: string }) {
  const [hasFailed, setFailed] = useState(false);
  if (hasFailed) {
    return (
      <Loaded from={{ status: 'error', refetch: () => setFailed(false) }}>{() => null}</Loaded>
    );
  }
  return (
    <WebView
      source={{ uri: address }}
      label={label}
      style={styles.page}
      loading={PAGE_COVER}
      phone={{ bounces: false }}
      onFail={() => setFailed(true)}
    />
  );
}

const styles = StyleSheet.create({ page: { marginTop: 35 } });
