import { StyleSheet, View } from 'react-native';
import { Text } from '@/kit/text/text';
import { accessMiPlan } from '@/session/plan-access';
import { useAlertStore } from '@/shell/alert-store';
import { goTo, navigationRef, openRoute } from '@/shell/navigation';
import { serverAllows } from '@/shell/screen/contract-checks';
import { DataScreen } from '@/shell/screen/data-screen';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { withParams } from '@/shell/screen/with-params';
import { type Correspondence, readCorrespondence, saveCorrespondence } from './correspondence';
import { CorrespondenceForm } from './correspondence-form';
import { idOf, isNoBeneficiaryOf, type PlanEntry } from './plan-entry';
import { PlanTitle } from './plan-title';

/** The bank's plan keeps its members' data itself. */
const BANK_PLAN = '55';

export interface LettersParams {
  datos: PlanEntry;
  /** Where the member goes when he has saved, if not to his plans. */
  pantallaProcedencia?: string;
}

const leave = () => navigationRef.navigate('InicioMiPlan');

export const DatosCorrespondencia = withParams<'DatosCorrespondencia'>(
  'datos',
  'InicioMiPlan',
  Letters,
);

function Letters(params: LettersParams) {
  const { datos, pantallaProcedencia } = params;
  // The form comes without waiting for the server's word; only saving waits.
  const access = useScreenData({
    checks: [serverAllows('MODULE_DATOS_CORRESPONDENCIA')],
    leave,
  });
  const letters = useScreenData({
    checks: [
      [
        () => accessMiPlan({ name_module: 'CORRESPONDENCIA', ...idOf(datos) }) !== 'hasNoAccess',
        'notAccess',
      ],
      isNoBeneficiaryOf(datos),
    ],
    load: () => readCorrespondence(datos),
    leave,
  });

  function onClose() {
    if (pantallaProcedencia) {
      openRoute(pantallaProcedencia, { infoRegreso: { ...params } });
    } else leave();
  }

  async function save(changed: Correspondence) {
    await saveCorrespondence(datos, changed);
    useAlertStore.getState().showAlert({ messageId: 'actualizacionExito', onClose });
  }

  return (
    <DataScreen
      from={{ ...letters, caseCondition: access.caseCondition ?? letters.caseCondition }}
      subHeader={<PlanTitle plan={datos} />}
      isButtom
      onPress={() => goTo('InicioMiPlan')}
    >
      {(initial) => (
        <View style={styles.content}>
          <Text variant="h3" bold role="heading">
            Datos de correspondencia
          </Text>
          <CorrespondenceForm
            initial={initial}
            isReadOnly={String(datos.idPlan) === BANK_PLAN}
            canSave={access.data === true}
            onCancel={() => goTo('InicioMiPlan')}
            onSave={save}
          />
        </View>
      )}
    </DataScreen>
  );
}

const styles = StyleSheet.create({ content: { gap: 20, padding: 20 } });
