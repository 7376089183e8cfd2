import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { GlobalData } from '@/core/global-data';
import { formatMoney, wholePesos } from '@/core/money';
import { Button } from '@/kit/button/button';
import { Card, CardContent } from '@/kit/card/card';
import { Checkbox } from '@/kit/checkbox/checkbox';
import { CheckboxGroup } from '@/kit/checkbox/checkbox-group';
import { Divider } from '@/kit/divider/divider';
import { Fact } from '@/kit/fact/fact';
import { IncrementalInput } from '@/kit/incremental-input/incremental-input';
import { Live } from '@/kit/live/live';
import { Text } from '@/kit/text/text';
import { goTo } from '@/shell/navigation';
import { startParams } from '@/shell/payments/payment-context';
import { type Advance, usableCredit } from './advance';
import { useSettlement } from './use-settlement';

const MOST_MONTHS = 12;

const pesos = (amount: unknown) => formatMoney(wholePesos(amount));
const lessPesos = (amount: unknown) => `( - ) ${pesos(amount)}`;

/** How many months are paid ahead, and what they cost. */
export function AdvanceForm(advance: Advance) {
  const { info } = advance;
  const { settlement, isSettled, setMonths, counterKey } = useSettlement(advance);
  const [usesCredit, setUsesCredit] = useState(false);
  const credit = usableCredit(info);
  const netoAPagar = usesCredit
    ? String(wholePesos(settlement.netoAPagar) - credit)
    : settlement.netoAPagar;
  const total = pesos(netoAPagar);

  function proceed() {
    reportFirebaseEvent(FIREBASE_EVENTS.CONTINUE_ADVANCE_PAYMENT, {
      description: 'Usuario continuó con pago anticipado',
    });
    const valoresLiquidacion = { ...settlement, netoAPagar };
    goTo(
      'DetallePagoAnticipado',
      startParams('advance', { infoAnticipo: info, valoresLiquidacion }),
    );
  }

  const discount = `Descuento por pago anticipado. ${GlobalData.StringConstants.MSG_PAGOANTICIPADO_DESCUENTO}`;
  return (
    <View style={styles.content}>
      <Card>
        <CardContent style={styles.card}>
          <Text variant="h3" bold role="heading">
            Información cuota del mes
          </Text>
          <Fact beside bold label="Cuota del periodo" value={pesos(info.valorCuotaMes)} />
          <Fact
            beside
            bold
            label="Descuento comercial"
            value={lessPesos(info.valorDescuentoComercial)}
          />
          <Fact beside bold label="Total cuota del mes" value={pesos(info.valorTotalCuota)} />
          <IncrementalInput
            key={counterKey}
            label="Cantidad de cuotas a anticipar"
            initialValue={settlement.cantidad}
            maxValue={info.listaMes?.length || MOST_MONTHS}
            onChange={setMonths}
          />
          <Fact
            beside
            bold
            label="Valor de cuotas anticipadas"
            value={pesos(settlement.baseALiquidar)}
          />
          <Fact beside bold label="Valor IVA" value={pesos(settlement.valorIVA)} />
          <Fact beside bold label={discount} value={lessPesos(settlement.descuentoAnticipo)} />
          {wholePesos(info.totalAnexos) > 0 && (
            <Fact beside bold label="Anexo (Inluye IVA)" value={pesos(info.totalAnexos)} />
          )}
          {credit > 0 && (
            <CheckboxGroup onChange={(checked = []) => setUsesCredit(checked.length > 0)}>
              <Checkbox
                label={`Aplicar mi Saldo A Favor\u00A0\u00A0${formatMoney(credit)}`}
                value="credit"
              />
            </CheckboxGroup>
          )}
          <Divider />
          <Live accessible changesOnly says={isSettled ? `Total a pagar ${total}` : ''}>
            <Text>Total a pagar</Text>
            <Text variant="h2" bold>
              {isSettled ? total : 'Calculando…'}
            </Text>
          </Live>
        </CardContent>
      </Card>
      <Button text="CONTINUAR" disabled={!isSettled} onPress={proceed} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 20 },
  card: { gap: 12, padding: 20 },
});
