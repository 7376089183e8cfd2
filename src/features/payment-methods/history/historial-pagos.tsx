/*
 * Shows the payments collected for the selected contract as a list of cards that grows while the
 * member scrolls. `useScreenData` is given the access checks, the reading and the way out, and
 * `DataScreen` draws what comes of them. All payments are read in one request; only the number of
 * cards drawn is limited, by a count that the scroll events raise. An empty history is treated as
 * a refusal, with a notice that leads back to the payments.
 */
import { useEffect, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet } from 'react-native';
import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { readDate } from '@/core/dates';
import { GlobalData } from '@/core/global-data';
import { Card, CardContent } from '@/kit/card/card';
import { Divider } from '@/kit/divider/divider';
import { Fact } from '@/kit/fact/fact';
import { List } from '@/kit/list/list';
import { ObserverContracts } from '@/session/observer-contracts';
import { ModalFactories } from '@/shell/modal-factories';
import { navigationRef, resetStackAndNavigate } from '@/shell/navigation';
import { Refusal } from '@/shell/screen/access';
import { DataScreen } from '@/shell/screen/data-screen';
import { ScreenTitle } from '@/shell/screen/screen-title';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { historialPagosAccess } from '../access';
import { consultaHistorico, type HistoricoPagoCuota } from './payment-history';

/**
 * Replaces the whole stack, so the member can't step back into a history that had nothing to show.
 */
const goToPayments = () => resetStackAndNavigate('InicioPago');

async function readHistory(): Promise<HistoricoPagoCuota[]> {
  const { idProduct, idPlan, numContrato, idFrequencyPayment } = ObserverContracts.contractSelected;
  const payments = await consultaHistorico({
    producto: idProduct,
    codigoplan: idPlan,
    numcontrato: numContrato,
    idFrequencyPayment,
  });
  if (payments.length > 0) return payments;
  // Thrown rather than returned as an empty list, so that the member gets a notice whose closing
  // takes him to the payments.
  throw new Refusal(ModalFactories.dontRegisterPay({ onPressClose: goToPayments }));
}

/** After years of monthly payments a slow phone takes seconds for all of them. */
const DRAWN_AT_ONCE = 40;

/** How many are drawn: more as the member nears the end of those that are there. */
function useGrowingCount() {
  const [count, setCount] = useState(DRAWN_AT_ONCE);
  // A ref, since it must change at once: several scroll events can arrive before the next render,
  // and each has to see the height that the one before it has used.
  const lastHeight = useRef(0);

  function grow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    // What is still hidden under the visible part. With a content height of 8000, an offset of
    // 6000 and a screen of 800 it is 1200, which is within two screens, so more payments are
    // added.
    const below = contentSize.height - contentOffset.y - layoutMeasurement.height;
    // Until the payments added last are drawn, each scroll event still tells the old height.
    if (below > 2 * layoutMeasurement.height || contentSize.height === lastHeight.current) return;
    lastHeight.current = contentSize.height;
    // The count may pass the number of payments, as from 80 to 120 with 100 of them; `slice` then
    // simply gives them all.
    setCount((before) => before + DRAWN_AT_ONCE);
  }

  return { count, grow };
}

/** What the selected contract has paid. */
export function HistorialPagos() {
  const { SUBTITLE_HISTORIAL_PAGOS, MSG_PAGOS_SIN_HISTORICO } = GlobalData.StringConstants;
  const payments = useScreenData({
    checks: historialPagosAccess,
    read: readHistory,
    leave: goToPayments,
  });
  const { count, grow } = useGrowingCount();
  // The empty list of dependencies reports one view for each time the screen is mounted, however
  // often it is drawn again while scrolling.
  useEffect(() => {
    reportFirebaseEvent(FIREBASE_EVENTS.VIEW_PAYMENT_HISTORY, {
      description: 'Ver historial de pagos',
    });
  }, []);

  return (
    <DataScreen
      from={payments}
      empty={MSG_PAGOS_SIN_HISTORICO}
      subHeader={<ScreenTitle title="Historial de pagos" text={SUBTITLE_HISTORIAL_PAGOS} />}
      isButtom
      onPress={navigationRef.goBack}
      onScroll={grow}
    >
      {(found) => (
        <List style={styles.list}>
          {found.slice(0, count).map((payment, row) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two payments may be alike
            <PaymentCard key={row} payment={payment} />
          ))}
        </List>
      )}
    </DataScreen>
  );
}

function PaymentCard({ payment }: { payment: HistoricoPagoCuota }) {
  // The labels serve as keys below, so they must differ from one another. A date that `readDate`
  // can't make out leaves its row without a value instead of breaking the card.
  const rows: [label: string, value?: string][] = [
    ['Tipo de pago:', 'Pago de factura'],
    ['Fecha de recaudo', readDate(payment.fechaRecaudo)?.format('DD/MM/YYYY')],
    ['Origen', payment.nombreOrigenRecaudoHomologado.toLowerCase()],
  ];
  return (
    <Card>
      <CardContent style={styles.card}>
        {rows.map(([label, value]) => (
          <Fact key={label} beside label={label} value={value} />
        ))}
        <Divider />
        <Fact beside label="Valor" value={payment.valorRecaudos} variant="h3" bold />
      </CardContent>
    </Card>
  );
}

const styles = StyleSheet.create({
  list: { gap: 16, padding: 20, paddingTop: 24 },
  card: { gap: 12, padding: 20 },
});
