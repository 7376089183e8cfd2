/*
 * Lists payments as rows of day and amount and adds up the total below them. Rows keep the order
 * they are given in, and idPago is the React key, so it has to differ from row to row.
 */
import { StyleSheet, View } from 'react-native';
import { readDate } from '@/core/dates';
import { formatMoney } from '@/core/money';
import { Card, CardContent } from '@/kit/card/card';
import { Text } from '@/kit/text/text';
import type { RequestPayment } from './request-payments';

/** Payments by day and amount, with their sum. */
export function TablaAbonos({ abonos }: { abonos: readonly RequestPayment[] }) {
  // The amounts are texts, and without Number the plus would join them: '80000' and '120000' give
  // 200000 here. An empty list gives 0.
  const total = abonos.reduce((sum, { valorTotal }) => sum + Number(valorTotal), 0);
  return (
    <>
      <Card>
        <CardContent style={styles.card}>
          <View style={styles.row}>
            <Text bold>Fecha</Text>
            <Text bold>Valor</Text>
          </View>
          {abonos.map(({ idPago, fechaPago, valorTotal }) => (
            <View key={idPago} accessible style={styles.row}>
              <Text>{readDate(fechaPago)?.format('DD/MM/YYYY')}</Text>
              <Text style={styles.value}>{formatMoney(valorTotal)}</Text>
            </View>
          ))}
        </CardContent>
      </Card>
      <Text variant="h4" bold align="right">
        Total Pagado: {formatMoney(total)}
      </Text>
    </>
  );
}

/**
 * The automatic margin keeps an amount at the right edge even when a narrow screen wraps it below
 * its date.
 */
const styles = StyleSheet.create({
  card: { gap: 12, padding: 20 },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
  value: { marginLeft: 'auto' },
});
