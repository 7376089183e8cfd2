import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { capitalizeWithException } from '@/core/text';
import { Button } from '@/kit/button/button';
import { Card, CardContent } from '@/kit/card/card';
import { Fact } from '@/kit/fact/fact';
import { TitleCase } from '@/kit/text/case-types';
import { Text } from '@/kit/text/text';
import { ObserverContracts } from '@/session/observer-contracts';
import { isSameContract } from '@/session/records';
import { goTo, resetStackAndNavigate } from '@/shell/navigation';
import { type AccessCheck, menuCheck } from '@/shell/screen/access';
import { isOpen, isPaid, mayUse, serverAllows } from '@/shell/screen/contract-checks';
import { DataScreen } from '@/shell/screen/data-screen';
import { ScreenTitle } from '@/shell/screen/screen-title';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { useCurrentContract } from '@/shell/use-current-contract';
import {
  changeOwnData,
  keepShippingData,
  type OrderAddress,
  ownShippingData,
  type ShippingData,
} from './shipping';

export const goToProcedures = () => resetStackAndNavigate('indexMyInsurance');

const isBeneficiary = () => ObserverContracts.contractSelected.nameRol === 'Beneficiario';

const access: readonly AccessCheck[] = [
  serverAllows('MODULE_DUPLICADO_CARNET'),
  // A beneficiary may order his card even when the contract's menu doesn't say so.
  () => (isBeneficiary() ? undefined : menuCheck('pagoCarnet')()),
  isPaid,
  isOpen,
  mayUse('PAGO_DUPLICADO'),
];

/** Where the duplicates of the member cards will be sent. */
export function PagoDuplicado() {
  const chosen = useRoute().params as OrderAddress | undefined;
  const own = useScreenData({
    checks: access,
    load: ownShippingData,
    leave: goToProcedures,
    everyFocus: true,
  });
  const contract = useCurrentContract();
  const isForThisOrder =
    chosen?.descDeptoDir !== undefined && isSameContract({ ...contract, ...chosen }, contract);

  return (
    <DataScreen
      from={own}
      subHeader={<ScreenTitle title={GlobalData.StringConstants.TITLE_DUPLICADO_CARNE} />}
      isButtom
      onPress={goToProcedures}
    >
      {(ownData) => (
        <View style={styles.content}>
          <Text variant="h4" bold>{`Contrato No. ${contract.numContrato}`}</Text>
          <Text>Ingresa los siguientes datos</Text>
          <Shipping data={isForThisOrder ? chosen : ownData} />
        </View>
      )}
    </DataScreen>
  );
}

const readablePlace = (text: string) => capitalizeWithException(text, ['d.c.']);

function Shipping({ data }: { data: ShippingData }) {
  const { descDeptoDir, descCiudadDir, direccionCompleta, mail } = data;
  const rows = [
    ['Departamento/ciudad', readablePlace(`${descDeptoDir} / ${descCiudadDir}`)],
    ['Dirección', TitleCase(direccionCompleta)],
    ['Correo electrónico', mail.toLowerCase()],
  ];

  const change = () =>
    goTo('EnvioDatos', {
      back: 'PagoDuplicado',
      departamento: descDeptoDir,
      ciudad: descCiudadDir,
      direccion: direccionCompleta,
      correo: mail,
    });

  function order() {
    // Cards without an address would be paid for and never arrive.
    if (![descDeptoDir, descCiudadDir, direccionCompleta, mail].every(Boolean)) return change();
    keepShippingData(data);
    goTo('ListaDuplicado');
  }

  return (
    <>
      <Card>
        <CardContent style={styles.card}>
          <Text variant="h4" bold role="heading">
            Datos para el envío de carnés
          </Text>
          {rows.map(([label, value]) => (
            <Fact key={label} label={label} value={value} variant="h4" />
          ))}
        </CardContent>
      </Card>
      <Button text="Actualizar mis datos" variant="outlined" onPress={changeOwnData} />
      <Button text="Cambiar datos de envío" variant="outlined" onPress={change} />
      <Button text="Solicitar carnés" onPress={order} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 20 },
  card: { gap: 12, padding: 20 },
});
