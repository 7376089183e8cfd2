import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { Button } from '@/kit/button/button';
import { ErrorText } from '@/kit/text-input/error-text';
import { navigateToAgregarMetodoPago } from '../card-gate';
import { navigationRef } from '../navigation';
import type { AccessCheck } from '../screen/access';
import { DataScreen } from '../screen/data-screen';
import { press, run } from '../screen/press';
import { useScreenData } from '../screen/use-screen-data';
import { useIsHere } from '../screen/use-screen-sheets';
import { type Order, openCheckout, preparePayment } from './checkout-entry';
import { Instalments } from './instalments';
import {
  type CheckoutRouteParams,
  type MetodoPagoOption,
  PAYMENTS,
  type PaymentKind,
} from './payment-context';
import { PaymentMethods } from './payment-methods';
import { isCard, readWaysToPay } from './payment-options';
import { PaymentTitle } from './payment-title';

interface PaymentDetailProps<Kind extends PaymentKind> {
  kind: Kind;
  /** At the head, where it isn't the payment's own. */
  title?: string;
  checks?: readonly AccessCheck[];
  /** What is paid for, with the total. */
  summary: ReactNode;
  /** The same for the collection service, once the member goes on. */
  order: (instalments: number) => Order<Kind> | Promise<Order<Kind>>;
  /** An amount that the member typed himself: each way to pay has a limit for it. */
  typedAmount?: number;
  methodLabel?: string;
  /** An offer for members who pay by card. */
  cardOffer?: ReactNode;
  /** Hears of each press on "Continuar", also while the member hasn't chosen how he pays. */
  onContinue?: () => void;
  /** Runs before the checkout opens. It may refuse, and so may the member, who then stays. */
  beforeCheckout?: (
    method: MetodoPagoOption,
  ) => Promise<Partial<CheckoutRouteParams> | 'stays' | undefined>;
  /** The member comes back with his choice made, and goes on at once. */
  resumesWith?: MetodoPagoOption;
}

/** What the form for a new card is called, where it has no name of its own. */
const CARD_FORM_TITLES: { [Kind in PaymentKind]?: string } = {
  bill: 'Pagar factura',
  advance: 'Pago anticipado',
};

function limitNotice(method: MetodoPagoOption, amount: number): string | undefined {
  const { MSG_CANTIDAD_INSCRITO_MAYOR_PERMITIDO, MSG_CANTIDAD_PSE_MAYOR_PERMITIDO } =
    GlobalData.StringConstants;
  const [most, notice] = isCard(method)
    ? [15_000_000, MSG_CANTIDAD_INSCRITO_MAYOR_PERMITIDO]
    : [200_000_000, MSG_CANTIDAD_PSE_MAYOR_PERMITIDO];
  return amount > most ? notice : undefined;
}

/** How the member wants to pay for something: every payment but that of vouchers chooses it here. */
export function PaymentDetail<Kind extends PaymentKind>(props: PaymentDetailProps<Kind>) {
  const { kind, title = PAYMENTS[kind].title, typedAmount = 0, resumesWith } = props;
  const [chosen, setChosen] = useState(resumesWith);
  const [instalments, setInstalments] = useState(1);
  const [isAsked, setAsked] = useState(false);
  const isHere = useIsHere();

  const ways = useScreenData({ checks: props.checks, load: () => readWaysToPay(kind) });
  const method = chosen ?? ways.data?.preferred;
  const limit = method && limitNotice(method, typedAmount);

  function choose(option: MetodoPagoOption) {
    setChosen(option);
    setInstalments(1);
  }

  async function proceed() {
    props.onContinue?.();
    setAsked(true);
    if (!method) return;
    // Before any wait: the order is for the contract seen now.
    const order = await props.order(instalments);
    const more = await props.beforeCheckout?.(method);
    if (more === 'stays') return;
    const pagoInfo = await preparePayment(kind, order, { method, instalments });
    // Whoever has left meanwhile, or changed his contract, doesn't want to pay it any more.
    if (isHere()) await openCheckout(pagoInfo, method, more);
  }

  useEffect(() => {
    if (resumesWith) run(proceed);
  }, []);

  return (
    <DataScreen
      from={ways}
      subHeader={<PaymentTitle of={kind} at="detail" title={title} />}
      isButtom
      onPress={navigationRef.goBack}
    >
      {(found) => (
        <View style={styles.content}>
          {props.summary}
          <PaymentMethods
            label={props.methodLabel}
            value={method}
            ways={found}
            isMissing={isAsked && !method}
            onChange={choose}
          />
          {method && isCard(method) && (
            <>
              <Instalments
                key={method.id}
                label={kind === 'cards' ? undefined : 'Cantidad de cuotas:'}
                initial={instalments}
                onChange={setInstalments}
              />
              {props.cardOffer}
            </>
          )}
          {limit && <ErrorText>{limit}</ErrorText>}
          {kind !== 'reactivation' && (
            <Button
              text="Añadir método de pago"
              variant="outlined"
              caseType="Capitalize"
              onPress={press(() =>
                navigateToAgregarMetodoPago({ headerTitle: CARD_FORM_TITLES[kind] }),
              )}
            />
          )}
          <Button text="Continuar" disabled={Boolean(limit)} onPress={press(proceed)} />
        </View>
      )}
    </DataScreen>
  );
}

const styles = StyleSheet.create({ content: { gap: 16, padding: 20 } });
