import { StyleSheet, View } from 'react-native';
import { IncrementalInput } from '@/kit/incremental-input/incremental-input';
import { Text } from '@/kit/text/text';

const MOST = 12;

interface InstalmentsProps {
  label?: string;
  initial?: number;
  onChange: (instalments: number) => void;
}

/** In how many instalments a card pays each time. */
export function Instalments({
  label = 'Cantidad de cuotas',
  initial = 1,
  onChange,
}: InstalmentsProps) {
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <View style={styles.counter}>
        <IncrementalInput
          aria-label="las cuotas"
          initialValue={initial}
          maxValue={MOST}
          onChange={onChange}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  label: { flexGrow: 1 },
  counter: { width: 160 },
});
