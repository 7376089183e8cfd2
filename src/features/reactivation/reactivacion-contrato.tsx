import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatMoney } from '@/core/money';
import { Button } from '@/kit/button/button';
import { Card, CardContent } from '@/kit/card/card';
import { Fact } from '@/kit/fact/fact';
import { Radio } from '@/kit/radio/radio';
import { RadioGroup } from '@/kit/radio/radio-group';
import { Text } from '@/kit/text/text';
import type { ReactivableContract, ReactivacionParams } from '@/session/reactivation';
import { Container } from '@/shell/container/container';
import { goTo, navigationRef } from '@/shell/navigation';
import { PaymentTitle } from '@/shell/payments/payment-title';
import { withParams } from '@/shell/screen/with-params';

/** The number alone may belong to several families. */
const keyOf = ({ numContract, familyNumber }: ReactivableContract) =>
  `${numContract}-${familyNumber}`;

/** Which of his cancelled contracts the member wants back. */
function ChooseContract({ userData, contractsToReactivation: contracts }: ReactivacionParams) {
  const [chosen, choose] = useState(contracts.length === 1 ? contracts[0] : undefined);
  const isAmbiguous = ({ numContract }: ReactivableContract) =>
    contracts.filter((one) => one.numContract === numContract).length > 1;
  return (
    <Container
      subHeader={<PaymentTitle of="reactivation" at="start" title="Reactivación de contrato" />}
      isButtom
      onPress={navigationRef.goBack}
    >
      <View style={styles.content}>
        <Text variant="h3" bold role="heading">
          Resumen de contrato
        </Text>
        <Text>
          Esta es la información de los contratos que registras para el pago de la reactivación de
          los servicios de médicina prepagada.
        </Text>
        <RadioGroup value={chosen && keyOf(chosen)}>
          {contracts.map((contract) => (
            <Card key={keyOf(contract)}>
              <CardContent style={styles.card}>
                {contracts.length > 1 && (
                  <Radio
                    label="Seleccionar contrato"
                    aria-label={`Seleccionar contrato ${keyOf(contract)}`}
                    value={keyOf(contract)}
                    onPress={() => choose(contract)}
                  />
                )}
                <Fact
                  label="Contrato"
                  value={`No. ${isAmbiguous(contract) ? keyOf(contract) : contract.numContract}`}
                  variant="h4"
                  bold
                />
                <Fact
                  label="Valor"
                  value={formatMoney(contract.reactivadoSaldoAFecha)}
                  variant="h4"
                  bold
                />
              </CardContent>
            </Card>
          ))}
        </RadioGroup>
        <Button
          text="Continuar"
          disabled={!chosen}
          onPress={() =>
            chosen && goTo('ComprarReactivacion', { userData, contractToReactivate: chosen })
          }
        />
      </View>
    </Container>
  );
}

export const ReactivacionContrato = withParams<'ReactivacionContrato'>(
  'contractsToReactivation',
  'InicioPago',
  ChooseContract,
);

const styles = StyleSheet.create({
  content: { gap: 16, padding: 20 },
  card: { gap: 12, padding: 20 },
});
