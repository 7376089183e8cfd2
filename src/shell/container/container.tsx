import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { IconButton } from '@/kit/icon-button/icon-button';
import { SafeAreaViewAll } from '../safe-area';

interface ContainerProps {
  children?: ReactNode;
  subHeader?: ReactNode;
  isButtom?: boolean;
  onPress?: () => void;
  withPaddingBottom?: boolean;
  withScroll?: boolean;
}

/** The frame of every native screen. */
export function Container(props: ContainerProps) {
  const { withScroll = true, withPaddingBottom = true } = props;
  const Body = withScroll ? ScrollView : View;
  return (
    <LinearGradient colors={['#0071A3', '#002E58']} style={styles.whole}>
      <SafeAreaViewAll whitoutPaddingBottom style={styles.whole}>
        <Body style={styles.whole} contentContainerStyle={styles.whole}>
          <View style={styles.subHeader}>{props.subHeader}</View>
          {props.isButtom && (
            <IconButton aria-label="Volver" onPress={props.onPress} name="Arrowback" />
          )}
          <View style={[styles.panel, withPaddingBottom && styles.aboveTabs]}>
            {props.children}
          </View>
        </Body>
      </SafeAreaViewAll>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  subHeader: { marginTop: 15, marginBottom: 22 },
  panel: { flex: 1, overflow: 'hidden', backgroundColor: '#f1f1f1', borderTopLeftRadius: 40 },
  aboveTabs: { paddingBottom: 80 },
});
