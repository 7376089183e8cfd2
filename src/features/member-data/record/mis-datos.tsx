import { StyleSheet, View } from 'react-native';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { GlobalData } from '@/core/global-data';
import { Button } from '@/kit/button/button';
import { hasBankPlan } from '@/session/plan-access';
import { ModalFactories } from '@/shell/modal-factories';
import { ModalsData } from '@/shell/modals-data';
import { goTo, navigationRef } from '@/shell/navigation';
import { Refusal } from '@/shell/screen/access';
import { DataScreen } from '@/shell/screen/data-screen';
import { press } from '@/shell/screen/press';
import { ScreenTitle } from '@/shell/screen/screen-title';
import { useDrawnEvent } from '@/shell/screen/use-drawn-event';
import { stay, useScreenData } from '@/shell/screen/use-screen-data';
import { useScreenSheets } from '@/shell/screen/use-screen-sheets';
import { useCurrentContract } from '@/shell/use-current-contract';
import { misDatosAccess } from '../access';
import { Portrait } from '../portrait/portrait';
import { DataCard } from './data-card';
import { DeletionCard } from './deletion-card';
import { readMember } from './member-record';

const HIDDEN_PASSWORD = [{ icon: 'Lock', value: '*'.repeat(14) }] as const;

/** The member's own record, and the ways to change it. */
export function MisDatos() {
  // Access and data are asked for separately: the data stay when the access can't be checked.
  const access = useScreenData({ checks: misDatosAccess(), leave: stay, everyFocus: true });
  const member = useScreenData({
    load: readMember,
    leave: () => navigationRef.navigate('Microfront'),
    everyFocus: true,
  });
  useDrawnEvent(FIREBASE_EVENTS.MYDATA, { description: 'Ingreso a inicio mis datos' });
  const { openNotice } = useScreenSheets();
  const { nameStateContract } = useCurrentContract();
  const texts = GlobalData.StringConstants;
  const intro = [texts.MSG_MIS_DATOS, texts.MSG_MIS_DATOS1].filter(Boolean).join(' ');
  const canEdit =
    texts.MOSTRAR_OPCION_MIS_DATOS_EDITAR === 'true' && nameStateContract !== 'CANCELADO';

  function infoBasica() {
    if (hasBankPlan()) throw new Refusal('notAccessBcoRepublica');
    goTo('EditarBasicos', { back: 'MisDatos' });
  }

  function infoContacto() {
    if (hasBankPlan()) openNotice(ModalFactories.updatingDataOnlyInBank);
    else goTo('EditarContacto');
  }

  function elimiarCuenta() {
    const onPressAction = (_: unknown, key: string | number) =>
      key === 'continue' && goTo('MotivoEliminarCuenta');
    openNotice(ModalsData('Info', 'deleteAccount', { onPressAction }));
  }

  return (
    <DataScreen
      from={{ ...member, caseCondition: access.caseCondition }}
      subHeader={<ScreenTitle title="Mis datos" text={intro} />}
      isButtom
      onPress={() => goTo('InicioMisDatos')}
    >
      {({ name, kinship, basic, contact }) => (
        <View style={styles.cards}>
          <Portrait name={name} kinship={kinship} />
          <DataCard title="Información básica" rows={basic}>
            <Button
              text="Ver histórico"
              variant="outlined"
              onPress={() => goTo('HistoricoDatos')}
            />
            {canEdit && (
              <Button
                text="Editar"
                aria-label="Editar información básica"
                onPress={press(infoBasica)}
              />
            )}
          </DataCard>
          <DataCard title="Información de contacto" rows={contact}>
            <Button
              text="Editar"
              aria-label="Editar información de contacto"
              onPress={infoContacto}
            />
          </DataCard>
          <DataCard title="Contraseña" rows={HIDDEN_PASSWORD}>
            <Button
              text="Editar"
              aria-label="Editar contraseña"
              onPress={() => goTo('EditarPassword')}
            />
          </DataCard>
          <DeletionCard onPress={elimiarCuenta} />
        </View>
      )}
    </DataScreen>
  );
}

const styles = StyleSheet.create({ cards: { gap: 20, padding: 20 } });
