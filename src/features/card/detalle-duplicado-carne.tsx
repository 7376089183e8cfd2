import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/kit/button/button';
import type { MetodoPagoOption } from '@/services/payment-context';
import { ObserverContracts } from '@/session/observer-contracts';
import { navigationRef } from '@/shell/navigation';
import { Instalments } from '@/shell/payments/instalments';
import { MainCard } from '@/shell/payments/main-card';
import { PaymentMethods } from '@/shell/payments/payment-methods';
import { CORRESPONSAL, isCard } from '@/shell/payments/payment-options';
import {
  navigateToAgregarMetodoPago,
  useConsultarListadoTarjetas,
} from '@/shell/payments/use-payment-options';
import { DataScreen } from '@/shell/screen/data-screen';
import { press } from '@/shell/screen/press';
import { withParams } from '@/shell/screen/with-params';
import type { CarnetValues } from './cardholders';
import { countCards, duplicatePayment, type OrderedCards } from './duplicate-payment';
import { DuplicateTitle } from './duplicate-title';
import { goToProcedures } from './pago-duplicado';
import type { ShippingData } from './shipping';

export interface OrderParams {
  beneficiaries: OrderedCards[];
  carnetValues: CarnetValues;
  shipping: ShippingData;
}

/** What the cards cost, and how they are paid. */
export const DetalleDuplicadoCarne = withParams<'DetalleDuplicadoCarne'>(
  'beneficiaries',
  'PagoDuplicado',
  OrderPayment,
);

function OrderPayment({ beneficiaries, carnetValues, shipping }: OrderParams) {
  const { numContrato, famUsr } = ObserverContracts.contractSelected;
  const methods = useConsultarListadoTarjetas(goToProcedures);
  const [instalments, setInstalments] = useState(1);
  const method = methods.paymentMethodSelected;
  const quantity = countCards(beneficiaries);

  function change(chosen: MetodoPagoOption) {
    methods.changePaymentMethod(chosen);
    setInstalments(1);
  }

  async function pay() {
    const order = { beneficiaries, carnetValues, shipping, method, instalments };
    navigationRef.navigate('DatosPagador', { pagoInfo: await duplicatePayment(order) });
  }

  return (
    <DataScreen
      from={methods}
      subHeader={<DuplicateTitle step={2} />}
      isButtom
      onPress={navigationRef.goBack}
    >
      {(options) => (
        <View style={styles.content}>
          <MainCard
            numContrato={numContrato}
            famUser={famUsr}
            valorNeto={carnetValues.valorBase * quantity}
            valorIva={carnetValues.valorIVA * quantity}
            valorTotal={carnetValues.valorTotal * quantity}
          >
            <PaymentMethods
              value={method}
              options={options.filter(({ id }) => id !== CORRESPONSAL.id)}
              onChange={change}
            />
            {isCard(method) && <Instalments key={method.id} onChange={setInstalments} />}
          </MainCard>
          <Button
            text="Añadir método de pago"
            variant="outlined"
            onPress={() => navigateToAgregarMetodoPago()}
          />
          <Button text="Continuar" onPress={press(pay)} />
        </View>
      )}
    </DataScreen>
  );
}

const styles = StyleSheet.create({ content: { gap: 16, padding: 20 } });
