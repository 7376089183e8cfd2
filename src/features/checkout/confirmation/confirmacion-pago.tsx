import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { DATE_FORMATS } from '@/core/dates';
import { Button } from '@/kit/button/button';
import { Card, CardContent } from '@/kit/card/card';
import { Text } from '@/kit/text/text';
import { useAlertStore } from '@/shell/alert-store';
import { Container } from '@/shell/container/container';
import { navigationRef, resetStackAndNavigate } from '@/shell/navigation';
import { type CheckoutRouteParams, kindOf } from '@/shell/payments/payment-context';
import { forgetChoice } from '@/shell/payments/payment-entries';
import { PaymentTitle } from '@/shell/payments/payment-title';
import { press } from '@/shell/screen/press';
import { withParams } from '@/shell/screen/with-params';
import { ItemDetail } from '../item-detail';
import { isCash, pay } from './pay';
import { summaryOf } from './summary';

const SCREEN_VIEW = { key: 'screen_view', format: DATE_FORMATS.default };

/** The last look before the money moves. */
function Confirmation(params: CheckoutRouteParams) {
  const { pagoInfo } = params;
  const kind = kindOf(pagoInfo);

  // Locks the buttons under an alert: a keyboard connected to the phone still reaches them.
  const isTold = useAlertStore((state) => state.show);

  useEffect(() => {
    const name = 'Confirma_pago';
    reportFirebaseEvent(SCREEN_VIEW, { screen_name: name, screen_class: name });
  }, []);

  const leave = () => resetStackAndNavigate(pagoInfo.navigationActions.onClose);

  function back() {
    forgetChoice('DatosPagadorPse');
    if (navigationRef.routes().length > 1) navigationRef.goBack();
    else leave();
  }

  async function confirm() {
    reportFirebaseEvent(FIREBASE_EVENTS.PAY_CONTINUE_BUY_VALES, {
      description: 'Usuario hizo clic en el botón Pagar/Continuar',
    });
    await pay(params);
  }

  return (
    <Container
      subHeader={
        <PaymentTitle
          of={kind}
          at="confirmation"
          title={kind === 'reactivation' ? 'Resumen de pago' : undefined}
        />
      }
      isButtom
      onPress={back}
    >
      <View style={styles.content}>
        <Text variant="h3" bold role="heading">
          Pago
        </Text>
        <Card>
          <CardContent style={styles.card}>
            {summaryOf(pagoInfo).map((detail) => (
              <ItemDetail key={detail.title} {...detail} />
            ))}
          </CardContent>
        </Card>
        <Button
          text={isCash(pagoInfo) ? 'CONTINUAR' : 'Pagar'}
          disabled={isTold}
          onPress={press(confirm, isCash(pagoInfo) ? leave : undefined)}
        />
      </View>
    </Container>
  );
}

export const ConfirmacionPago = withParams<'ConfirmacionPago'>(
  'pagoInfo',
  'InicioPago',
  Confirmation,
);

const styles = StyleSheet.create({
  content: { gap: 16, padding: 20 },
  card: { gap: 12, padding: 20 },
});
