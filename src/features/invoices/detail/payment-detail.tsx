/*
 * Draws the step before the checkout: what is paid, the total, the ways to pay and the button that
 * goes on. The ways come from readWaysToPay, whose answer may also name a preferred one that
 * counts until the member picks another. The method in use decides whether instalments show and
 * which limit applies to the total. Continuar runs the caller's own step first, then hands
 * payment, method and instalments to openCheckout.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { formatMoney, wholePesos } from '@/core/money';
import { Button } from '@/kit/button/button';
import { Card, CardContent } from '@/kit/card/card';
import { useTheme } from '@/kit/context/quorvane-context';
import { Text } from '@/kit/text/text';
import type { CheckoutRouteParams, MetodoPagoOption, PagoInfo } from '@/services/payment-context';
import { navigationRef } from '@/shell/navigation';
import { Instalments } from '@/shell/payments/instalments';
import { PaymentMethods } from '@/shell/payments/payment-methods';
import { isCard } from '@/shell/payments/payment-options';
import { navigateToAgregarMetodoPago } from '@/shell/payments/use-payment-options';
import { DataScreen } from '@/shell/screen/data-screen';
import { press } from '@/shell/screen/press';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { PaymentTitle, type PaymentTitleProps } from '../payment-title';
import { openCheckout } from './open-checkout';
import { readWaysToPay } from './ways-to-pay';

/**
 * The title is left out because it is read from the payment's own datosAdicionales, so a caller
 * can't pass one that differs from it.
 */
interface PaymentDetailProps extends Omit<PaymentTitleProps, 'title'> {
  pagoInfo: PagoInfo;
  /** What is paid for, above the total. */
  rows: readonly (readonly [label: string, value: string])[];
  /** The product whose cards can pay. */
  product: string;
  /** For amounts that the member typed himself. */
  isLimited?: boolean;
  /** What else a card could do. */
  cardOffer?: ReactNode;
  /** Runs before the checkout opens, and may refuse. */
  beforeCheckout?: (method: MetodoPagoOption) => Promise<Partial<CheckoutRouteParams> | undefined>;
  /** Where closing the alert about the cards leads. */
  leave?: () => void;
}

/**
 * Gives the notice to show when the total is above what the method takes, or undefined when it may
 * go on. The limit itself is still allowed: 15,000,000 with a card passes and 15,000,001 does not,
 * while without a card that same total is far below its 200,000,000.
 */
function limitNotice(method: MetodoPagoOption, total: number): string | undefined {
  const { MSG_CANTIDAD_INSCRITO_MAYOR_PERMITIDO, MSG_CANTIDAD_PSE_MAYOR_PERMITIDO } =
    GlobalData.StringConstants;
  const [most, notice] = isCard(method)
    ? [15_000_000, MSG_CANTIDAD_INSCRITO_MAYOR_PERMITIDO]
    : [200_000_000, MSG_CANTIDAD_PSE_MAYOR_PERMITIDO];
  return total > most ? notice : undefined;
}

/** What is to be paid, and how the member wants to pay it. */
export function PaymentDetail({ pagoInfo, rows, product, leave, ...props }: PaymentDetailProps) {
  const { error } = useTheme().colors.semanticColors;
  const ways = useScreenData({ load: () => readWaysToPay(product, leave) });
  const [chosen, setChosen] = useState<MetodoPagoOption>();
  const [instalments, setInstalments] = useState(1);
  // Becomes true at the first press of Continuar, so that a missing method isn't marked before the
  // member has tried to go on.
  const [isAsked, setAsked] = useState(false);

  const { title } = pagoInfo.datosAdicionales;
  const total = wholePesos(pagoInfo.requestBody.requestRecaudoConcepto.ivaTotal);
  // Stays undefined when nothing is chosen and no preferred way came, so the uses below allow for
  // that.
  const method = chosen ?? ways.data?.preferred;
  // Without isLimited or without a method there is nothing to check, and the button stays enabled,
  // so that pressing it can point out the missing method.
  const limit = props.isLimited && method && limitNotice(method, total);

  // Instalments go back to 1 so that a number picked for one card isn't carried to another or to a
  // bank transfer. Instalments is keyed by the method's id, so for another card it is built anew
  // and starts from this 1.
  function choose(option: MetodoPagoOption) {
    setChosen(option);
    setInstalments(1);
  }

  async function proceed() {
    setAsked(true);
    if (!method) return;
    // If this rejects, the checkout isn't opened; if it gives undefined, the checkout opens
    // without extra parameters.
    const more = await props.beforeCheckout?.(method);
    await openCheckout(pagoInfo, method, instalments, more);
  }

  return (
    <DataScreen
      from={ways}
      subHeader={<PaymentTitle title={title} kind={props.kind} step={props.step} />}
      isButtom
      onPress={navigationRef.goBack}
    >
      {({ options }) => (
        <View style={styles.content}>
          <Text variant="h3" bold role="heading">
            Detalle de pago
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
          <PaymentMethods
            value={method}
            options={options}
            isMissing={isAsked && !method}
            onChange={choose}
          />
          {method && isCard(method) && (
            <>
              <Instalments
                key={method.id}
                label="Cantidad de cuotas:"
                initial={instalments}
                onChange={setInstalments}
              />
              {props.cardOffer}
            </>
          )}
          {limit && (
            <Text role="alert" style={{ color: error }}>
              {limit}
            </Text>
          )}
          <Button
            text="Añadir método de pago"
            variant="outlined"
            onPress={() => navigateToAgregarMetodoPago({ headerTitle: title })}
          />
          <Button text="Continuar" disabled={Boolean(limit)} onPress={press(proceed)} />
        </View>
      )}
    </DataScreen>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 20 },
  card: { gap: 12, padding: 20 },
  line: { height: 1, backgroundColor: '#C4C4C4' },
});
