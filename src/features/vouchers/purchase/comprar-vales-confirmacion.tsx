/*
 * Lets the member set quantity, payment method and instalments for one type of voucher, then hands
 * the purchase to the checkout. BuyVouchers loads two things side by side: the offer, which the
 * whole screen waits for, and the ways to pay, which only the order form waits for. Order mounts
 * once both are there and holds the choices. On "continuar" it builds the request with
 * createRequest(), opens the checkout and, for a card, updates that card afterwards.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { GlobalData } from '@/core/global-data';
import { Button } from '@/kit/button/button';
import { Divider } from '@/kit/divider/divider';
import { metodoPago } from '@/services/payment-methods';
import { navigateToAgregarMetodoPago } from '@/shell/card-gate';
import { navigationRef, resetStackAndNavigate } from '@/shell/navigation';
import { openCheckout } from '@/shell/payments/checkout-entry';
import { Instalments } from '@/shell/payments/instalments';
import { MainCard } from '@/shell/payments/main-card';
import { PaymentMethods } from '@/shell/payments/payment-methods';
import { isCard, PSE, readWaysToPay, type WaysToPay } from '@/shell/payments/payment-options';
import { PaymentTitle } from '@/shell/payments/payment-title';
import { FormatBoldText } from '@/shell/rich-text';
import { DataScreen } from '@/shell/screen/data-screen';
import { Loaded } from '@/shell/screen/loaded';
import { press } from '@/shell/screen/press';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { useIsHere } from '@/shell/screen/use-screen-sheets';
import { useRouteState, withParams } from '@/shell/screen/with-params';
import { useCurrentContract } from '@/shell/use-current-contract';
import { comprarValesAccess } from '../access';
import { createRequest } from './order-vouchers';
import { readOffer, type VoucherOffer } from './prices';

/**
 * Shared exit for an offer that cannot be shown: it resets the stack, so neither this screen nor
 * the type question stays beneath the vouchers' home.
 */
const leave = () => resetStackAndNavigate('InicioVales');

/** How many vouchers the member buys, and how he pays. */
function BuyVouchers({ tipoVale }: { tipoVale: string }) {
  const offer = useScreenData({
    checks: comprarValesAccess,
    // Reads the prices afresh instead of taking them from the previous screen, so the route needs
    // to carry nothing but the type.
    read: () => readOffer(tipoVale),
    leave,
  });
  // Kept apart from the offer so that a failing card service does not take the prices down with
  // it.
  const ways = useScreenData({ load: () => readWaysToPay('vouchers') });
  const {
    LABEL_TITLE_COMPRAR_VALES,
    MSG_INFO_VERIFY_CONTRACT,
    MSG_INFO_VALES_CONFIRMACION,
    MSG_NO_NEED_VALES,
  } = GlobalData.StringConstants;

  // The empty dependency list sends the event once per mount, not again as data arrives.
  useEffect(() => {
    reportFirebaseEvent(FIREBASE_EVENTS.BUY_VALE);
  }, []);

  return (
    <DataScreen
      from={offer}
      empty={MSG_NO_NEED_VALES}
      subHeader={<PaymentTitle of="vouchers" at="detail" title={LABEL_TITLE_COMPRAR_VALES} />}
      isButtom
      onPress={() => navigationRef.navigate('InicioVales')}
    >
      {(voucher) => (
        <View style={styles.content}>
          <FormatBoldText text={MSG_INFO_VERIFY_CONTRACT} />
          <FormatBoldText text={MSG_INFO_VALES_CONFIRMACION} />
          <Divider />
          <Loaded from={ways}>{(found) => <Order voucher={voucher} ways={found} />}</Loaded>
        </View>
      )}
    </DataScreen>
  );
}

interface OrderProps {
  voucher: VoucherOffer;
  ways: WaysToPay;
}

function Order({ voucher, ways }: OrderProps) {
  const { numContrato, famUsr } = useCurrentContract();
  // The initial value counts at the first render only. That works because Loaded renders Order
  // after the ways are found; without a preferred one PSE is chosen.
  const [method, choose] = useState(ways.preferred ?? PSE);
  // Kept with the route rather than in plain state, because adding a payment method reloads this
  // screen and would set the quantity back to 1.
  const [cantidadVales, setQuantity] = useRouteState('quantity', 1);
  const [instalments, setInstalments] = useState(1);
  const isHere = useIsHere();
  // Each amount is the unit price times the quantity: a voucher of 58.000 plus 2.900 IVA costs
  // 60.900, so three give 174.000, 8.700 and 182.700.
  const amounts = {
    valorNeto: voucher.valorBase * cantidadVales,
    valorIva: voucher.valorIVA * cantidadVales,
    totalPagar: voucher.valorTotal * cantidadVales,
  };

  // The member chooses the instalments anew for another card, and after a look at the checkout.
  const choice = `${method.id} ${useIsFocused()}`;
  // The string changes with the method and with the focus, for example from "55 true" to "55
  // false". It also serves as the key of Instalments, so the control restarts together with the
  // number held here; with only one of the two, the display and the amount sent could differ.
  useEffect(() => setInstalments(1), [choice]);

  async function pay() {
    const purchase = { ...voucher.type, ...amounts, cantidadVales };
    const pagoInfo = await createRequest(purchase, { method, instalments });
    // He may have left meanwhile, or changed his contract.
    if (!isHere()) return;
    // From here on the purchase belongs to the checkout. The card is updated only after this has
    // succeeded, and PSE or a counter has no card to update.
    await openCheckout(pagoInfo, method);
    if (!isCard(method)) return;
    // Neither awaited nor reported: the checkout is already open, and a failure here must not
    // disturb the payment.
    metodoPago('actualizar', { idMetodoPago: method.id, flagPrincipal: 1 }).catch(() => {});
  }

  return (
    <>
      <MainCard
        numContrato={numContrato}
        famUser={famUsr}
        quantity={cantidadVales}
        onQuantityChange={setQuantity}
        valorNeto={amounts.valorNeto}
        valorIva={amounts.valorIva}
        valorTotal={amounts.totalPagar}
      />
      <PaymentMethods value={method} ways={ways} onChange={choose} />
      {isCard(method) && <Instalments key={choice} onChange={setInstalments} />}
      <Button
        text="Añadir método de pago"
        variant="outlined"
        caseType="Capitalize"
        onPress={() => navigateToAgregarMetodoPago()}
      />
      <Button text="continuar" onPress={press(pay)} />
    </>
  );
}

export const ComprarValesConfirmacion = withParams<'ComprarValesConfirmacion'>(
  'tipoVale',
  'ComprarVales',
  BuyVouchers,
);

const styles = StyleSheet.create({ content: { gap: 16, padding: 20 } });
