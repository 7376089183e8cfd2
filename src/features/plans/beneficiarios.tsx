import { StyleSheet, View } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { Text } from '@/kit/text/text';
import { isCentralBank } from '@/session/access-by-day';
import { accessMiPlan } from '@/session/plan-access';
import { usePortraits } from '@/shell/lists/use-portraits';
import { goTo, navigationRef } from '@/shell/navigation';
import { Refusal } from '@/shell/screen/access';
import { serverAllows } from '@/shell/screen/contract-checks';
import { DataScreen } from '@/shell/screen/data-screen';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { withParams } from '@/shell/screen/with-params';
import { type CoveredPerson, readCoveredPeople } from './covered-people';
import { CoveredPersonCard } from './covered-person-card';
import { idOf, isNoBeneficiaryOf, type PlanEntry } from './plan-entry';
import { PlanTitle } from './plan-title';

const toRoute = ({ name, relationship, ...person }: CoveredPerson) => ({
  tipoId: person.tipoidentificacionbeneficiario,
  id: person.numidentificacionbeneficiario,
  name,
  relationship,
});

/** Whom a contract covers, with the ways to their data. */
export const Beneficiarios = withParams<'Beneficiarios'>('datos', 'InicioMiPlan', CoveredPeople);

function CoveredPeople({ datos }: { datos: PlanEntry }) {
  const { MOSTRAR_OPCION_MIS_DATOS_EDITAR } = GlobalData.StringConstants;
  const people = useScreenData({
    checks: [serverAllows('MODULE_BENEFICIARIOS'), isNoBeneficiaryOf(datos)],
    read: () => readCoveredPeople(datos),
    leave: () => navigationRef.navigate('InicioMiPlan'),
  });

  function open(route: 'HistoricoDatos' | 'EditarBasicos', params: object) {
    if (accessMiPlan({ name_module: 'EDITAR_BASICOS', ...idOf(datos) }) === 'hasNoAccess') {
      throw new Refusal('notAccessBcoRepublica');
    }
    goTo(route, { ...params, backView: 'Beneficiarios', datos });
  }

  const history = (person: CoveredPerson) => open('HistoricoDatos', toRoute(person));

  function edit(person: CoveredPerson) {
    if (isCentralBank()) throw new Refusal('notAccess');
    open('EditarBasicos', { params: toRoute(person) });
  }

  return (
    <DataScreen
      from={people}
      subHeader={<PlanTitle plan={datos} />}
      isButtom
      onPress={() => goTo('InicioMiPlan')}
    >
      {(covered) => (
        <PeopleList
          people={covered}
          onHistory={history}
          onEdit={MOSTRAR_OPCION_MIS_DATOS_EDITAR === 'true' ? edit : undefined}
        />
      )}
    </DataScreen>
  );
}

interface PeopleListProps {
  people: readonly CoveredPerson[];
  onHistory: (person: CoveredPerson) => void;
  onEdit?: (person: CoveredPerson) => void;
}

function PeopleList({ people, onHistory, onEdit }: PeopleListProps) {
  return (
    <View style={styles.list}>
      <Text variant="h3" bold role="heading">
        Beneficiarios
      </Text>
      {usePortraits(people).map((person) => (
        <CoveredPersonCard
          key={`${person.tipoidentificacionbeneficiario} ${person.numidentificacionbeneficiario}`}
          person={person}
          onHistory={() => onHistory(person)}
          onEdit={onEdit && (() => onEdit(person))}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: 16, padding: 20 } });
