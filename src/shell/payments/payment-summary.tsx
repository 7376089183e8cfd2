import { StyleSheet, View } from 'react-native';
import { formatMoney } from '@/core/money';
import { Card, CardContent } from '@/kit/card/card';
import { Text } from '@/kit/text/text';

interface PaymentSummaryProps {
  title?: string;
  /** What is paid for. */
  rows: readonly (readonly [label: string, value: string])[];
  total: number;
}

export const PaymentSummary = ({ title = 'Detalle de pago', rows, total }: PaymentSummaryProps) => (
  <>
    <Text variant="h3" bold role="heading">
      {title}
    </Text>
    <Card>
      <CardContent style={styles.card}>
        {rows.map(([label, value]) => (
          <View key={label} accessible>
            <Text>{label}</Text>
            <Text variant="h4" bold>
              {value}
            </Text>
          </View>
        ))}
        <View style={styles.line} />
        <View accessible>
          <Text>Total a pagar</Text>
          <Text variant="h2" bold>
            {formatMoney(total)}
          </Text>
        </View>
      </CardContent>
    </Card>
  </>
);

const styles = StyleSheet.create({
  card: { gap: 12, padding: 20 },
  line: { height: 1, backgroundColor: '#C4C4C4' },
});
