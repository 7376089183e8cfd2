/*
 * Lets the member choose how many cards to order for each person and shows what they cost. The
 * people and the price are loaded first; the quantities then live in the state of the inner
 * component, from which rows and total are worked out anew at each render. Going on needs a
 * delivery address, which is kept outside this screen: without one the member is sent to give it,
 * with one the whole order is passed to the payment details. Leaving the list ends the order's
 * hold on that address.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { formatMoney } from '@/core/money';
import { Button } from '@/kit/button/button';
import { Card, CardContent } from '@/kit/card/card';
import { List } from '@/kit/list/list';
import { Live } from '@/kit/live/live';
import { Text } from '@/kit/text/text';
import type { ContractBeneficiary } from '@/session/records';
import { FormButtons } from '@/shell/forms/form-buttons';
import { goTo, navigationRef } from '@/shell/navigation';
import { PaymentTitle } from '@/shell/payments/payment-title';
import { DataScreen } from '@/shell/screen/data-screen';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { CardUserCarne } from './card-user-carne';
import { type CarnetValues, readCardholders, readCarnetValues } from './cardholders';
import { countCards } from './duplicate-payment';
import { goToProcedures } from './pago-duplicado';
import { askForAddress, forgetShippingData, shippingData } from './shipping';

/**
 * Both are read at the same time, and one failure fails the whole load: a list without a price
 * could not be ordered from.
 */
async function readOrder() {
  const [people, carnetValues] = await Promise.all([readCardholders(), readCarnetValues()]);
  return { people, carnetValues };
}

/** How many cards are ordered for whom. */
export function ListaDuplicado() {
  // When loading fails, the member is led out to the procedures rather than one screen back.
  const order = useScreenData({ load: readOrder, leave: goToProcedures });

  // The next order asks for its own address.
  useEffect(() => () => forgetShippingData(), []);

  return (
    <DataScreen
      from={order}
      subHeader={
        <PaymentTitle
          of="cards"
          at="start"
          title={GlobalData.StringConstants.TITLE_SOLICITAR_CARNE}
        />
      }
      isButtom
      onPress={navigationRef.goBack}
    >
      {({ people, carnetValues }) => <Quantities people={people} carnetValues={carnetValues} />}
    </DataScreen>
  );
}

interface QuantitiesProps {
  people: readonly ContractBeneficiary[];
  carnetValues: CarnetValues;
}

/** A number alone may belong to two people: a child's new document often keeps that of the old one. */
const documentOf = (person: ContractBeneficiary) =>
  `${person.tipoidentificacionbeneficiario} ${person.numidentificacionbeneficiario}`;

function Quantities({ people, carnetValues }: QuantitiesProps) {
  // Keyed by document type and number; a person who was never touched has no entry and counts as
  // 0.
  const [quantities, setQuantities] = useState<Record<string, number>>({});
  // Copies the people with their quantities added, so the loaded records stay unchanged. These
  // copies are also what the payment details receive.
  const beneficiaries = people.map((person) => {
    return { ...person, quantitySelected: quantities[documentOf(person)] ?? 0 };
  });
  // The price includes tax. With 2 cards for one person and 1 for another at 21.420 each, the
  // total is 3 × 21.420 = 64.260. A total of 0 disables the button.
  const total = countCards(beneficiaries) * carnetValues.valorTotal;

  function continueDetalle() {
    // Read at the press and not while rendering, because this address is no React state: one given
    // since the last render would otherwise go unnoticed.
    const shipping = shippingData();
    // Some ways lead here before the address. The screen that asks for it leads back to these quantities.
    if (!shipping) askForAddress();
    else goTo('DetalleDuplicadoCarne', { beneficiaries, carnetValues, shipping });
  }

  return (
    <View style={styles.list}>
      <Text>{GlobalData.StringConstants.MSG_NUM_CARNES}</Text>
      <List>
        {beneficiaries.map((person) => {
          // Serves both as the row's key and as the key of its quantity. The update builds on the
          // held quantities, so a change in one row keeps those of the others.
          const document = documentOf(person);
          return (
            <CardUserCarne
              key={document}
              person={person}
              valor={person.quantitySelected * carnetValues.valorTotal}
              onChange={(quantity) => setQuantities((held) => ({ ...held, [document]: quantity }))}
            />
          );
        })}
      </List>
      <Card>
        <CardContent row style={styles.total}>
          <Text variant="h4">Total a pagar</Text>
          <Live changesOnly says={`Total a pagar ${formatMoney(total)}`}>
            <Text variant="h3" bold>
              {formatMoney(total)}
            </Text>
          </Live>
        </CardContent>
      </Card>
      <FormButtons onCancel={navigationRef.goBack}>
        <Button text="Continuar" disabled={total === 0} onPress={continueDetalle} />
      </FormButtons>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 16, padding: 20 },
  total: { flexWrap: 'wrap', justifyContent: 'space-between', gap: 8, padding: 20 },
});
