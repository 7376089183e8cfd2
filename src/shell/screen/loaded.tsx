import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/kit/button/button';
import { Icon } from '@/kit/icon/icon';
import { Live } from '@/kit/live/live';
import { Text } from '@/kit/text/text';
import { roles } from '@/kit/theme/theme';
import { useAlertStore } from '../alert-store';
import { LoadingAnimation } from '../loading';

/** Data on their way, as `useScreenData` and the query client's hooks give them. */
export interface Loadable<Data> {
  status: 'pending' | 'error' | 'success';
  data?: Data;
  refetch: () => unknown;
}

export interface LoadedProps<Data> {
  from: Loadable<Data>;
  /** What the member reads when there is nothing. Null: the content also shows an empty list. */
  empty?: string | null;
  children: (data: NonNullable<Data>) => ReactNode;
}

/**
 * Shows loading, failed, nothing there, or the content. While an alert tells of the failure, nothing shows
 * here: the next press closes the alert and mostly leads away, so a button would be useless.
 */
export function Loaded<Data>({ from, empty, children }: LoadedProps<Data>) {
  const hasAlert = useAlertStore(({ show }) => show);
  if (from.status === 'pending') {
    return (
      <View style={styles.place}>
        <LoadingAnimation size={60} />
      </View>
    );
  }
  if (from.status === 'error') {
    if (hasAlert) return null;
    return (
      <Message text="No pudimos cargar esta información.">
        <Button text="Reintentar" variant="outlined" onPress={() => from.refetch()} />
      </Message>
    );
  }
  const { data } = from;
  const isEmptyList = Array.isArray(data) && data.length === 0;
  if (data == null || (isEmptyList && empty !== null)) {
    return <Message text={empty ?? 'No hay resultados'} />;
  }
  return children(data);
}

function Message({ text, children }: { text: string; children?: ReactNode }) {
  return (
    <Live says={text} style={styles.place}>
      <Icon type="regular" name="Circleinfo" width={32} height={32} fill={roles.action} />
      <Text variant="h4" align="center">
        {text}
      </Text>
      {children}
    </Live>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center', gap: 16, paddingVertical: 48, paddingHorizontal: 20 },
});
