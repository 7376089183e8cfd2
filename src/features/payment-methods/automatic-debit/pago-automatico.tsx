import { StyleSheet, View } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { capitalizeFirstLetter } from '@/core/text';
import { Button } from '@/kit/button/button';
import { Text } from '@/kit/text/text';
import { consultarDomiciliacion } from '@/services/automatic-debit';
import { navigateToAgregarMetodoPago } from '@/shell/card-gate';
import { ModalFactories } from '@/shell/modal-factories';
import { goTo, resetStackAndNavigate } from '@/shell/navigation';
import { DataScreen } from '@/shell/screen/data-screen';
import { ScreenTitle } from '@/shell/screen/screen-title';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { useCurrentContract } from '@/shell/use-current-contract';
import { pagoAutomaticoAccess } from '../access';
import { selectedContract } from '../debit';
import { reachableMember } from '../reachable-member';
import { consultarTarjetasDebito } from '../read-cards';
import { DebitForm } from './debit-form';

const HOME = 'InicioPago';
const TITLE = 'Pago automático';

const goToPayments = () => resetStackAndNavigate(HOME);

async function open() {
  const onPressClose = () => goTo('EditarContacto', { back: HOME });
  await reachableMember(
    ({ mail, celular }) => mail && celular !== '' && celular !== '0',
    () => ModalFactories.forContinueUpdateData({ onPressClose }),
  );
  const contract = selectedContract();
  const [cards, debit] = await Promise.all([
    consultarTarjetasDebito(),
    consultarDomiciliacion(contract),
  ]);
  return { contract, cards, debit };
}

/** Which card pays the invoices of the selected contract by itself. */
export function PagoAutomatico() {
  const found = useScreenData({ checks: pagoAutomaticoAccess, read: open, leave: goToPayments });
  const { SUBTITLE_PAGO_AUTOMATICO, MSG_DATOS_INCOMPLETOS } = GlobalData.StringConstants;
  const { namePlan, numContrato } = useCurrentContract();
  return (
    <DataScreen
      from={found}
      empty={MSG_DATOS_INCOMPLETOS}
      subHeader={<ScreenTitle title={TITLE} text={SUBTITLE_PAGO_AUTOMATICO} />}
      isButtom
      onPress={goToPayments}
    >
      {(data) => (
        <View style={styles.content}>
          <View accessible>
            <Text variant="h4" bold>
              {capitalizeFirstLetter(namePlan)}
            </Text>
            <Text>{`Contrato No. ${numContrato}`}</Text>
          </View>
          <DebitForm {...data} onFail={found.refetch} onEnd={goToPayments}>
            <Button
              text="Añadir tarjeta de crédito"
              variant="outlined"
              caseType="Capitalize"
              onPress={() =>
                navigateToAgregarMetodoPago({
                  headerTitle: TITLE,
                  subTitle: SUBTITLE_PAGO_AUTOMATICO,
                })
              }
            />
          </DebitForm>
        </View>
      )}
    </DataScreen>
  );
}

const styles = StyleSheet.create({ content: { gap: 16, padding: 20 } });
