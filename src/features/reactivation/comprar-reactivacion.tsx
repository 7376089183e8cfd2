import { StyleSheet, View } from 'react-native';
import { formatMoney } from '@/core/money';
import { Button } from '@/kit/button/button';
import { Card, CardContent } from '@/kit/card/card';
import { Text } from '@/kit/text/text';
import { Container } from '@/shell/container/container';
import { navigationRef } from '@/shell/navigation';
import { PaymentMethods } from '@/shell/payments/payment-methods';
import { PSE } from '@/shell/payments/payment-options';
import { press } from '@/shell/screen/press';
import { withParams } from '@/shell/screen/with-params';
import { type ReactivationParams, reactivationPayment } from './reactivation-payment';
import { ReactivationTitle } from './reactivation-title';

/** What it costs to have the contract back; only a bank transfer pays for it. */
function PayReactivation(params: ReactivationParams) {
  const { numContract, reactivadoSaldoAFecha } = params.contractToReactivate;

  async function pay() {
    const pagoInfo = await reactivationPayment(params);
    navigationRef.navigate('DatosPagador', {
      pagoInfo,
      flux: 'reactivacion',
      tieneCategoria: false,
    });
  }

  return (
    <Container subHeader={<ReactivationTitle step={2} />} isButtom onPress={navigationRef.goBack}>
      <View style={styles.content}>
        <Text variant="h3" bold role="heading">
          Detalle del pago
        </Text>
        <Card>
          <CardContent style={styles.card}>
            <View accessible>
              <Text>Contrato</Text>
              <Text variant="h4" bold>{`No. ${numContract}`}</Text>
            </View>
            <View style={styles.line} />
            <View accessible>
              <Text>Total a pagar</Text>
              <Text variant="h3" bold>
                {formatMoney(reactivadoSaldoAFecha)}
              </Text>
            </View>
          </CardContent>
        </Card>
        <PaymentMethods value={PSE} options={[PSE]} />
        <Button text="continuar" onPress={press(pay)} />
      </View>
    </Container>
  );
}

export const ComprarReactivacion = withParams<'ComprarReactivacion'>(
  'contractToReactivate',
  'InicioPago',
  PayReactivation,
);

const styles = StyleSheet.create({
  content: { gap: 16, padding: 20 },
  card: { gap: 12, padding: 20 },
  line: { height: 1, backgroundColor: '#C4C4C4' },
});
