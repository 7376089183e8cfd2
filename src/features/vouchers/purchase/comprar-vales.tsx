/*
 * Asks which type of voucher the member wants and passes the answer to the confirmation screen.
 * The prices are read first, since they tell whether the plan has categories and thus whether
 * there is a question at all. Without categories the screen replaces itself with the confirmation
 * for the general type; otherwise TypeCard reports the choice to ComprarVales, which holds it and
 * enables the button. The prices themselves are not passed on.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { GlobalData } from '@/core/global-data';
import { Button } from '@/kit/button/button';
import { Card, CardContent } from '@/kit/card/card';
import { Divider } from '@/kit/divider/divider';
import { Fact } from '@/kit/fact/fact';
import { Radio } from '@/kit/radio/radio';
import { RadioGroup } from '@/kit/radio/radio-group';
import { Loading } from '@/shell/loading';
import { goTo, navigationRef, resetStackAndNavigate } from '@/shell/navigation';
import { PaymentTitle } from '@/shell/payments/payment-title';
import { FormatBoldText, HighlightText } from '@/shell/rich-text';
import { DataScreen } from '@/shell/screen/data-screen';
import { press } from '@/shell/screen/press';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { useRouteParams } from '@/shell/screen/with-params';
import { useCurrentContract } from '@/shell/use-current-contract';
import { comprarValesAccess } from '../access';
import { downloadCoverage } from '../downloads';
import { hasCategories, readPrices } from './prices';

/** Each type, with the name that the next screen knows it by. */
const TYPES: Record<string, { label: string; tipoVale: string } | undefined> = {
  standard: { label: 'Vale General', tipoVale: 'estandar' },
  special: { label: 'Vale Especial', tipoVale: 'especial' },
};

/**
 * Both ways forward, the automatic replacement and the button, must lead to the same route.
 */
const NEXT = 'ComprarValesConfirmacion';

/** Which vouchers the member buys; where there is one type only, nobody is asked. */
export function ComprarVales() {
  // This parameter holds a key of TYPES, such as 'standard', whereas the next screen is given the
  // other name, such as 'estandar'. Mixing them up would leave no radio chosen.
  const { tipoVale: initial = 'standard' } = useRouteParams<'ComprarVales'>();
  const navigation = useNavigation();
  const [type, choose] = useState(initial);
  const prices = useScreenData({
    checks: comprarValesAccess,
    read: readPrices,
    // Where the prices cannot be had, the member goes back to the vouchers' home on a fresh stack.
    leave: () => resetStackAndNavigate('InicioVales'),
  });
  // Undefined when the route brought a key that TYPES lacks. The button is then disabled until a
  // radio is pressed.
  const chosen = TYPES[type];
  // False while the prices are still on their way, so a pending or failed request is never
  // mistaken for a plan with one type.
  const isSettled = prices.data !== undefined && !hasCategories(prices.data);

  // Runs once per mount, whether or not the question is shown in the end.
  useEffect(() => {
    reportFirebaseEvent(FIREBASE_EVENTS.BUY_VALE);
  }, []);

  // Runs when the answer settles the type. Replacing drops this screen from the stack: the routes
  // become InicioVales and ComprarValesConfirmacion, with ComprarVales gone from between them.
  useEffect(() => {
    // Going back must not lead to a question that answers itself.
    if (isSettled) navigation.dispatch(StackActions.replace(NEXT, { tipoVale: 'estandar' }));
  }, [isSettled]);

  // Covers the moment between the render that learns the answer and the effect that leaves;
  // without it the question would flash by.
  if (isSettled) return <Loading />;
  return (
    <DataScreen
      from={prices}
      empty={GlobalData.StringConstants.MSG_NO_NEED_VALES}
      subHeader={
        <PaymentTitle
          of="vouchers"
          at="start"
          title={GlobalData.StringConstants.LABEL_TITLE_COMPRAR_VALES}
        />
      }
      isButtom
      onPress={navigationRef.goBack}
    >
      {() => (
        <View style={styles.content}>
          <FormatBoldText text="Algunos servicios de tu **plan** tienen un valor de **vale especial.**" />
          <FormatBoldText text="Selecciona el **tipo de vale** que deseas comprar. **Verifica el contrato** que tienes seleccionado para la compra del vale." />
          <TypeCard type={type} onChoose={choose} />
          <Button
            text="continuar"
            disabled={!chosen}
            onPress={() => chosen && goTo(NEXT, { tipoVale: chosen.tipoVale })}
          />
        </View>
      )}
    </DataScreen>
  );
}

/**
 * Holds no state of its own: the radios show the type given and report a press upwards. The link
 * to the coverage document is there for 'special' only, and downloads by contract number and plan.
 * The contract is shown because the purchase applies to the one selected.
 */
function TypeCard({ type, onChoose }: { type: string; onChoose: (type: string) => void }) {
  const { numContrato, famUsr, idPlan } = useCurrentContract();
  return (
    <Card>
      <CardContent style={styles.card}>
        <Fact
          boldLabel
          label="Número de contrato"
          value={`${numContrato} - ${famUsr}`}
          align="center"
        />
        <RadioGroup value={type}>
          {Object.entries(TYPES).map(([value, option]) => (
            <Radio
              key={value}
              variant="contained"
              label={option?.label ?? ''}
              value={value}
              onPress={() => onChoose(value)}
            />
          ))}
        </RadioGroup>
        {type === 'special' && (
          <>
            <Divider />
            <HighlightText
              text={GlobalData.StringConstants.MSG_COBERTURA_VALES_ESPECIALES}
              highlight="aquí"
              isBold
              decorationLine
              onPress={press(
                () => downloadCoverage({ numContract: numContrato, idPlan }),
                navigationRef.goBack,
              )}
            />
          </>
        )}
      </CardContent>
    </Card>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 20 },
  card: { gap: 12, padding: 20 },
});
