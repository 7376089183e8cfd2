import { StyleSheet, View } from 'react-native';
import { List } from '@/kit/list/list';
import { Text } from '@/kit/text/text';
import { isContractBeneficiariosSinBeneficios } from '@/session/access-by-day';
import { isEmancipated } from '@/session/emancipation';
import type { ContractBeneficiary } from '@/session/records';
import { memberDocument } from '@/session/signed-in-person';
import { PersonCard } from '@/shell/lists/person-card';
import { usePortraits } from '@/shell/lists/use-portraits';
import { goTo, navigationRef } from '@/shell/navigation';
import { type AccessCheck, menuCheck, Refusal } from '@/shell/screen/access';
import {
  isCovered,
  isOpen,
  isPaid,
  mayUse,
  serverAllows,
  showing,
} from '@/shell/screen/contract-checks';
import { DataScreen } from '@/shell/screen/data-screen';
import { press } from '@/shell/screen/press';
import { ScreenTitle } from '@/shell/screen/screen-title';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { drawCard } from './card-image';
import { readCardPeople } from './card-people';

const access = (): AccessCheck[] => [
  serverAllows('MODULE_MICARNE'),
  isPaid,
  isCovered,
  menuCheck('micarne'),
  [() => !isContractBeneficiariosSinBeneficios(), 'notAccess'],
  showing('notAccess', isOpen),
  mayUse('MICARNE'),
];

const leave = () => navigationRef.navigate('InicioMisDatos');

/** The people of the contract whose card the member may see. */
export function MiCarne() {
  const people = useScreenData({ checks: access(), load: readCardPeople, leave });

  async function show(person: ContractBeneficiary) {
    // An emancipated minor's card is nobody else's to see.
    const { documentNumber } = await memberDocument();
    const isPrivate =
      person.numidentificacionbeneficiario !== documentNumber &&
      (await isEmancipated(person.numidentificacionbeneficiario));
    if (isPrivate === undefined) throw new Error('La cobertura no incluye a la persona');
    if (isPrivate) throw new Refusal('NotPermissions');
    navigationRef.navigate('MostrarCarne', { imagenes: await drawCard(person) });
  }

  return (
    <DataScreen
      from={people}
      empty="Sin datos"
      subHeader={<ScreenTitle title="Mi Carné" />}
      isButtom
      onPress={() => goTo('InicioMisDatos')}
    >
      {(allowed) => <PeopleList people={allowed} onShow={show} />}
    </DataScreen>
  );
}

interface PeopleListProps {
  people: readonly ContractBeneficiary[];
  onShow: (person: ContractBeneficiary) => Promise<void>;
}

function PeopleList({ people, onShow }: PeopleListProps) {
  const shown = usePortraits(people);
  return (
    <View style={styles.list}>
      <Text>Selecciona el usuario que deseas consultar.</Text>
      <List>
        {shown.map((person) => (
          <PersonCard
            key={`${person.tipoidentificacionbeneficiario} ${person.numidentificacionbeneficiario}`}
            person={person}
            onPressCard={press(() => onShow(person), leave)}
          />
        ))}
      </List>
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: 16, padding: 20 } });
