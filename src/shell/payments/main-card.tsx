import { StyleSheet, View } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { formatMoney } from '@/core/money';
import { Card, CardContent } from '@/kit/card/card';
import { IncrementalInput } from '@/kit/incremental-input/incremental-input';
import { Text } from '@/kit/text/text';

type Amount = number | string;

interface MainCardProps {
  numContrato: string;
  famUser: string;
  /** How many are bought at first; without it nothing is counted. */
  quantity?: number;
  onQuantityChange?: (quantity: number) => void;
  valorNeto?: Amount;
  valorIva?: Amount;
  valorTotal: Amount;
}

/** The contract that pays, how much is bought, and what it costs. */
export function MainCard(props: MainCardProps) {
  const { quantity, valorNeto, valorIva, valorTotal } = props;
  return (
    <View style={styles.cards}>
      <Card>
        <CardContent style={styles.content}>
          <Text>Número de contrato</Text>
          <Text variant="h4" bold>{`${props.numContrato} - ${props.famUser}`}</Text>
        </CardContent>
      </Card>
      {Boolean(quantity) && (
        <Card>
          <CardContent style={styles.content}>
            <IncrementalInput
              label="Cantidad de vales a comprar"
              initialValue={quantity}
              maxValue={Number(GlobalData.StringConstants.MAX_VALES)}
              onChange={props.onQuantityChange}
            />
          </CardContent>
        </Card>
      )}
      <Card>
        <CardContent style={styles.content}>
          {(valorNeto !== undefined || valorIva !== undefined) && (
            <>
              <Line label="Valor neto:" amount={valorNeto} />
              <Line label="Valor IVA:" amount={valorIva} />
            </>
          )}
          <Line label="Total a pagar:" amount={valorTotal} isTotal />
        </CardContent>
      </Card>
    </View>
  );
}

interface LineProps {
  label: string;
  amount?: Amount;
  isTotal?: boolean;
}

function Line({ label, amount, isTotal = false }: LineProps) {
  return (
    <View accessible style={styles.line}>
      <Text bold={isTotal}>{label}</Text>
      <Text variant="h4" bold>
        {formatMoney(amount)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 16 },
  content: { gap: 12, padding: 20 },
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
});
