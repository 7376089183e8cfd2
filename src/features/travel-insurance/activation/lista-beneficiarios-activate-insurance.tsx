import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { Button } from '@/kit/button/button';
import { List } from '@/kit/list/list';
import { Text } from '@/kit/text/text';
import { validacionAccesoContratoCancelado } from '@/session/access-by-day';
import type { ContractBeneficiary } from '@/session/records';
import { useAlertStore } from '@/shell/alert-store';
import { FormButtons } from '@/shell/forms/form-buttons';
import { PersonCard } from '@/shell/lists/person-card';
import { usePortraits } from '@/shell/lists/use-portraits';
import { ModalFactories } from '@/shell/modal-factories';
import { goToHome, navigationRef, resetStackAndNavigate } from '@/shell/navigation';
import type { AccessCheck } from '@/shell/screen/access';
import { mayUse } from '@/shell/screen/contract-checks';
import { DataScreen } from '@/shell/screen/data-screen';
import { press } from '@/shell/screen/press';
import { ScreenTitle } from '@/shell/screen/screen-title';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { withParams } from '@/shell/screen/with-params';
import { keyOf, readTravellers } from '../travellers';
import { useChosen } from '../use-chosen';
import { activate } from './activate';
import type { ActivationFormParams } from './order';
import { RequirementsNote } from './requirements-note';
import { useStartDay } from './start-day';

/** The form before this screen has made all other checks. */
const access: AccessCheck[] = [
  [
    () => validacionAccesoContratoCancelado(),
    () => ModalFactories.userContractDiscontinued({ onPressClose: goToHome }),
  ],
  mayUse('SEGUROS'),
];

const goToForm = () => navigationRef.navigate('activateInsurance');

/** Who travels, and from which day on each of them. */
export const ListaBeneficiariosActivateInsurance =
  withParams<'listaBeneficiariosActivateInsurance'>('trip', 'activateInsurance', TravellerChoice);

function TravellerChoice({ trip }: { trip: ActivationFormParams }) {
  const travellers = useScreenData({ checks: access, load: readTravellers, leave: goToForm });
  const { TITLE_ACTIVAR_SEGURO_BENEFICIARIOS, SUBTITLE_ACTIVAR_SEGURO_BENEFICIARIOS } =
    GlobalData.StringConstants;
  return (
    <DataScreen
      from={travellers}
      empty={null}
      subHeader={
        <ScreenTitle
          title={TITLE_ACTIVAR_SEGURO_BENEFICIARIOS}
          text={SUBTITLE_ACTIVAR_SEGURO_BENEFICIARIOS}
        />
      }
      isButtom
      onPress={goToForm}
    >
      {(people) => <TravellerList people={people} trip={trip} />}
    </DataScreen>
  );
}

interface TravellerListProps {
  people: readonly ContractBeneficiary[];
  trip: ActivationFormParams;
}

function TravellerList({ people, trip }: TravellerListProps) {
  const shown = usePortraits(people);
  const { chosen, isChosen, toggle } = useChosen(people);
  const [ownStarts, setOwnStarts] = useState<Record<string, string>>({});
  const chooseStartDay = useStartDay();
  const startOf = (person: ContractBeneficiary) =>
    ownStarts[keyOf(person)] ?? trip.fechaInicioVigencia;

  const changeStart = (person: ContractBeneficiary) =>
    chooseStartDay('Editar Fecha', startOf(person), (day) => {
      setOwnStarts((held) => ({ ...held, [keyOf(person)]: day }));
      useAlertStore.getState().showAlert({ messageId: 'actualizacionExito' });
    });

  const accept = () =>
    activate(
      chosen.map((person) => ({ person, start: startOf(person) })),
      trip,
      () => resetStackAndNavigate('activateInsurance'),
    );

  return (
    <View style={styles.list}>
      <RequirementsNote />
      {people.length === 0 ? (
        <Text align="center">Sin datos</Text>
      ) : (
        <>
          <List>
            {shown.map((person) => (
              <PersonCard
                key={keyOf(person)}
                person={person}
                withCheckBox
                checked={isChosen(person)}
                onPressCheckbox={() => toggle(person)}
                hasDate
                date={startOf(person)}
                textButtton="Editar fecha"
                enableDate={isChosen(person)}
                onPressButton={press(() => changeStart(person))}
              />
            ))}
          </List>
          <FormButtons onCancel={goToHome}>
            <Button text="Activar" disabled={chosen.length === 0} onPress={press(accept)} />
          </FormButtons>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 16, padding: 20 },
});
