import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { Icon } from '@/kit/icon/icon';
import { Text } from '@/kit/text/text';

/** Counts down to the moment when another code may be asked for. Another `key` starts it anew. */
export function Timer({ timeout }: { timeout: () => void }) {
  const [seconds, setSeconds] = useState(() =>
    Number(GlobalData.StringConstants.RESEND_VERIFICATION_CODE_TIMEOUT),
  );

  // The last second reads 0 and counts as well.
  useEffect(() => {
    const tick = () => (seconds > 0 ? setSeconds(seconds - 1) : timeout());
    const timer = setTimeout(tick, 1000);
    return () => clearTimeout(timer);
  }, [seconds]);

  return (
    <View style={styles.row}>
      <Icon type="regular" name="Clock" width={20} height={20} />
      <Text style={styles.text}>Solicítalo nuevamente en {seconds} segundos</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  text: { flexShrink: 1 },
});
