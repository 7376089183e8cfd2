import { StyleSheet } from 'react-native';
import { formatMoney } from '@/core/money';
import { Card, CardContent } from '@/kit/card/card';
import { Divider } from '@/kit/divider/divider';
import { Fact } from '@/kit/fact/fact';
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
          <Fact key={label} label={label} value={value} variant="h4" bold />
        ))}
        <Divider />
        <Fact label="Total a pagar" value={formatMoney(total)} variant="h2" bold />
      </CardContent>
    </Card>
  </>
);

const styles = StyleSheet.create({
  card: { gap: 12, padding: 20 },
});
