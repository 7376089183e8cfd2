import { StyleSheet, View } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { List } from '@/kit/list/list';
import { Text } from '@/kit/text/text';
import { goTo, navigationRef } from '@/shell/navigation';
import { type AccessCheck, menuCheck } from '@/shell/screen/access';
import {
  isCovered,
  isNoBeneficiary,
  isOpen,
  isPaid,
  mayUse,
  serverAllows,
} from '@/shell/screen/contract-checks';
import { DataScreen } from '@/shell/screen/data-screen';
import { ScreenTitle } from '@/shell/screen/screen-title';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { PlanCard } from './plan-card';
import { readPlans } from './plan-entry';

/** The selected contract alone decides whether the member may look after all of his plans. */
const access = (): AccessCheck[] => [
  serverAllows('MODULE_MIPLAN'),
  isNoBeneficiary,
  menuCheck('miPlan'),
  isCovered,
  isPaid,
  isOpen,
  mayUse('Mi_PLAN'),
];

export function InicioMiPlan() {
  const { MSG_MIS_PLANES = '', MSG_MIS_PLANES1 = '' } = GlobalData.StringConstants;
  const plans = useScreenData({
    checks: access(),
    load: readPlans,
    leave: () => navigationRef.navigate('Microfront'),
    everyFocus: true,
  });
  return (
    <DataScreen
      from={plans}
      subHeader={
        <ScreenTitle title="Mis Planes" text={`${MSG_MIS_PLANES}\n${MSG_MIS_PLANES1}`.trim()} />
      }
      isButtom
      onPress={() => goTo('InicioMisDatos')}
    >
      {(entries) => (
        <View style={styles.list}>
          <Text>
            Selecciona el <Text bold>plan</Text> que deseas <Text bold>gestionar</Text>
          </Text>
          <List>
            {entries.map((plan) => (
              <PlanCard key={`${plan.contratoNumber}-${plan.famUsr}`} plan={plan} />
            ))}
          </List>
        </View>
      )}
    </DataScreen>
  );
}

const styles = StyleSheet.create({ list: { gap: 16, padding: 20 } });
