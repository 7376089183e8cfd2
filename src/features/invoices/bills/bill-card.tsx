import { StyleSheet, View } from 'react-native';
import { formatMoney } from '@/core/money';
import { Button } from '@/kit/button/button';
import { Card, CardContent } from '@/kit/card/card';
import { useTheme } from '@/kit/context/quorvane-context';
import { Divider } from '@/kit/divider/divider';
import { Fact } from '@/kit/fact/fact';
import { Radio } from '@/kit/radio/radio';
import { Text } from '@/kit/text/text';
import type { Bill } from '@/session/bills';
import { press } from '@/shell/screen/press';

interface BillCardProps {
  bill: Bill;
  /** The bill's place in the list, which is also the radio's value. */
  position: number;
  numContrato: string;
  /** Only where there is something to choose from. */
  onChoose?: () => void;
  onDownload?: () => Promise<void>;
}

/** Voice control finds a choice by the words that stand there: its longer name begins with them. */
const PAY = 'Pagar esta factura';

const LINES = [
  ['Fecha oportuna de pago', 'fechaOportuna'],
  ['Fecha límite de pago', 'fechaLimite'],
] as const;

export function BillCard({ bill, position, numContrato, onChoose, onDownload }: BillCardProps) {
  const { warning } = useTheme().colors.semanticColors;
  const isLate = bill.estadoFactura === 'Factura vencida';
  return (
    <Card>
      <CardContent style={styles.card}>
        {onChoose && (
          <Radio
            label={PAY}
            aria-label={`${PAY} del ${bill.fechaInicioPeriodo} al ${bill.fechaFinPeriodo}`}
            value={position}
            onPress={onChoose}
          />
        )}
        <View accessible style={styles.row}>
          <Text variant="h4" bold>{`Contrato • No. ${numContrato}`}</Text>
          <Text style={[styles.state, { backgroundColor: isLate ? warning : '#00876752' }]}>
            {bill.estadoFactura}
          </Text>
        </View>
        {LINES.map(([label, field]) => (
          <Fact key={field} beside label={label} value={bill[field]} />
        ))}
        <Fact beside label="Valor" value={formatMoney(bill.valorPeriodo)} variant="h3" bold />
        {onDownload && (
          <>
            <Divider />
            <Button text="Descargar factura" variant="text" onPress={press(onDownload)} />
          </>
        )}
      </CardContent>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 20 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
  },
  state: { paddingHorizontal: 10, paddingVertical: 4, borderRadius: 4, overflow: 'hidden' },
});
