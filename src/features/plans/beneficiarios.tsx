import { StyleSheet, View } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { readAt, readText } from '@/core/read';
import { Text } from '@/kit/text/text';
import { ObserverContracts } from '@/session/observer-contracts';
import { queryPatientContactInformation } from '@/session/patients';
import { accessMiPlan } from '@/session/plan-access';
import { goTo, navigationRef } from '@/shell/navigation';
import { serverAllows } from '@/shell/screen/contract-checks';
import { DataScreen } from '@/shell/screen/data-screen';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { withParams } from '@/shell/screen/with-params';
import { type CoveredPerson, readCoveredPeople } from './covered-people';
import { CoveredPersonCard } from './covered-person-card';
import { idOf, type PlanEntry } from './plan-entry';
import { PlanTitle } from './plan-title';

const CENTRAL_BANK = 'VIRAZ IZ UR AVUVOVUVI';

/** The central bank changes the data of its people itself. */
function isCentralBankSelected(): boolean {
  const { namePlan, namePlanOnly } = ObserverContracts.contractSelected;
  return namePlanOnly === CENTRAL_BANK && namePlan === `BRIMORA ${CENTRAL_BANK}`;
}

/** Whom a contract covers, with the ways to their data. */
export const Beneficiarios = withParams<'Beneficiarios'>('datos', 'InicioMiPlan', CoveredPeople);

function CoveredPeople({ datos }: { datos: PlanEntry }) {
  const { MOSTRAR_OPCION_MIS_DATOS_EDITAR } = GlobalData.StringConstants;
  const people = useScreenData({
    checks: [serverAllows('MODULE_BENEFICIARIOS')],
    load: () => readCoveredPeople(datos),
    leave: () => navigationRef.navigate('InicioMiPlan'),
  });

  function open(route: 'HistoricoDatos' | 'EditarBasicos', params: object) {
    if (accessMiPlan({ name_module: 'EDITAR_BASICOS', ...idOf(datos) }) === 'hasNoAccess') {
      people.refuse('notAccessBcoRepublica');
    } else goTo(route, { ...params, backView: 'Beneficiarios', datos });
  }

  async function history({ tipoId, id, name, relationship }: CoveredPerson) {
    const { data } = await queryPatientContactInformation({
      tipoIdentificacion: tipoId,
      numIdentificacion: id,
    });
    const code = readText(readAt(data, 'telecom', 0, 'code'));
    if (!code) throw new Error('La persona no tiene datos de contacto');
    open('HistoricoDatos', { codigo: code, name, relationship });
  }

  function edit({ tipoId, id, name, relationship }: CoveredPerson) {
    if (isCentralBankSelected()) people.refuse('notAccess');
    else open('EditarBasicos', { params: { tipoId, id, name, relationship } });
  }

  return (
    <DataScreen
      from={people}
      subHeader={<PlanTitle plan={datos} />}
      isButtom
      onPress={() => goTo('InicioMiPlan')}
    >
      {(covered) => (
        <View style={styles.list}>
          <Text variant="h3" bold role="heading">
            Beneficiarios
          </Text>
          {covered.map((person) => (
            <CoveredPersonCard
              key={`${person.tipoId} ${person.id}`}
              person={person}
              onHistory={() => history(person)}
              onEdit={MOSTRAR_OPCION_MIS_DATOS_EDITAR === 'true' ? () => edit(person) : undefined}
            />
          ))}
        </View>
      )}
    </DataScreen>
  );
}

const styles = StyleSheet.create({ list: { gap: 16, padding: 20 } });
