import { LinearGradient } from 'expo-linear-gradient';
import { Image, StyleSheet, View } from 'react-native';
import { roles } from '@/kit/theme/theme';
import { useLoaderSpeech } from './screen-speech';

const NAME = 'Cargando';

export function LoadingAnimation({ size = 100 }: { size?: number }) {
  useLoaderSpeech(NAME);
  return (
    <Image
      source={require('@/assets/images/loading.gif')}
      style={{ width: size, height: size }}
      accessible
      role="progressbar"
      aria-label={NAME}
    />
  );
}

/** Covers the screen that it is placed in. */
export function Loading() {
  return (
    <LinearGradient colors={['#FFFFFF', '#DCEBF7']} style={styles.cover}>
      <LoadingAnimation />
    </LinearGradient>
  );
}

/** Dims a page that is loading, so that the earlier one still shows. */
export function TransparentLoading() {
  return (
    <View style={[styles.cover, styles.transparent]}>
      <LoadingAnimation />
    </View>
  );
}

/** Hides a page until it has loaded. */
export const PAGE_COVER = (
  <View
    style={{
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: roles.paper,
    }}
  >
    <LoadingAnimation size={50} />
  </View>
);

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    zIndex: 1000,
    elevation: 1000,
    alignItems: 'center',
    justifyContent: 'center',
  },
  transparent: { backgroundColor: '#21212166' },
});
