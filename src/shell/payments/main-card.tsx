import { StyleSheet, View } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { formatMoney } from '@/core/money';
import { Card, CardContent } from '@/kit/card/card';
import { Fact } from '@/kit/fact/fact';
import { IncrementalInput } from '@/kit/incremental-input/incremental-input';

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
          <Fact
            label="Número de contrato"
            value={`${props.numContrato} - ${props.famUser}`}
            variant="h4"
            bold
            style={styles.contract}
          />
        </CardContent>
      </Card>
      {Boolean(quantity) && (
        <Card>
          <CardContent style={styles.content}>
            <IncrementalInput
              label="Cantidad de vales a comprar"
              aria-label="los vales"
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
              <Fact beside label="Valor neto:" value={formatMoney(valorNeto)} variant="h4" bold />
              <Fact beside label="Valor IVA:" value={formatMoney(valorIva)} variant="h4" bold />
            </>
          )}
          <Fact
            beside
            boldLabel
            label="Total a pagar:"
            value={formatMoney(valorTotal)}
            variant="h4"
            bold
          />
        </CardContent>
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 16 },
  content: { gap: 12, padding: 20 },
  contract: { gap: 12 },
});
