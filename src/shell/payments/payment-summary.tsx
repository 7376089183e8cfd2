import { StyleSheet, View } from 'react-native';
import { formatMoney } from '@/core/money';
import { Card, CardContent } from '@/kit/card/card';
import { Fact } from '@/kit/fact/fact';
import { Text } from '@/kit/text/text';
import { roles } from '@/kit/theme/theme';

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
          <Fact key={label} label={label} value={value} variant="h4" bold />
        ))}
        <View style={styles.line} />
        <Fact label="Total a pagar" value={formatMoney(total)} variant="h2" bold />
      </CardContent>
    </Card>
  </>
);

const styles = StyleSheet.create({
  card: { gap: 12, padding: 20 },
  line: { height: 1, backgroundColor: roles.line },
});
