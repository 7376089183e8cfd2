/*
 * Shows one changeable authorisation as a card that unfolds. The card itself holds only whether it
 * is open; `Details` is mounted while it is, and works out which changes to offer. Extending is
 * left to the `onExtend` of the parent, whereas the other two changes report an event and go on to
 * the form with the patient, the title and the authorisation.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { convertFirstUpperAndLowerCase } from '@/core/names';
import { Button, type ButtonProps } from '@/kit/button/button';
import { Card, CardContent } from '@/kit/card/card';
import { Divider } from '@/kit/divider/divider';
import { Icon } from '@/kit/icon/icon';
import type { RegularIcons } from '@/kit/icon/icon-names';
import { Text } from '@/kit/text/text';
import { DetailsButton } from '@/shell/lists/details-button';
import { goTo } from '@/shell/navigation';
import { press } from '@/shell/screen/press';
import { Field, shownDay } from '../consultation/authorization-parts';
import type { PatientParams } from '../patient';
import type { ChangeTitle } from './change-screen';
import {
  type ChangeableAuthorization,
  isForMedicines,
  isStillValid,
  lastDayOf,
  namesOf,
  numberOf,
} from './changeable-authorizations';

interface ChangeableProps {
  authorization: ChangeableAuthorization;
  patient: PatientParams;
  onExtend: () => Promise<void>;
}

export function CardChangesAuthorizations({
  isFirst,
  ...changeable
}: ChangeableProps & { isFirst: boolean }) {
  const { authorization } = changeable;
  // `isFirst` counts only when the card is mounted. After that the member's own taps decide, even
  // if the card moves to another place in the list.
  const [isOpen, setOpen] = useState(isFirst);
  const number = numberOf(authorization);
  return (
    <Card style={styles.card}>
      <CardContent style={styles.content}>
        <View style={styles.row}>
          <Field label="Solicitud" value={`No. ${number}`} />
          <DetailsButton
            aria-label={`Detalles de la solicitud ${number}`}
            isOpen={isOpen}
            onChange={setOpen}
          />
        </View>
        <Field label="Fecha de solicitud" value={shownDay(authorization.occurrence.start)} />
        <Field label="Fecha de vigencia" value={lastDayOf(authorization)?.format('DD/MM/YYYY')} />
        {isOpen && <Details {...changeable} />}
      </CardContent>
    </Card>
  );
}

function Details({ authorization, patient, onExtend }: ChangeableProps) {
  const isMedicine = isForMedicines(authorization);
  const isValid = isStillValid(authorization);
  const number = numberOf(authorization);

  // The title does two jobs: it picks the event to report, and it travels on to the form, where it
  // selects the fields to ask for. It must therefore be one of the exact `ChangeTitle` texts, not
  // the text on the button.
  function openForm(title: ChangeTitle) {
    reportFirebaseEvent(
      title === 'Otro cambio'
        ? FIREBASE_EVENTS.OTHER_CHANGE_CHANGE_AUTHORIZACION
        : FIREBASE_EVENTS.CHANGE_OFFICIAL_CHANGE_AUTHORIZACION,
      { numero_autorizacion: number },
    );
    // The patient is spread first, so the title and the authorisation given here win over fields
    // of the same name.
    goTo('FormAuthorization', { ...patient, title, dataAuthorization: authorization });
  }

  // Medicines get 'Otro cambio' alone, whatever `isStillValid` says. A service gets 'Cambiar
  // prestador' and 'Otro cambio' while it is valid and neither afterwards. 'Ampliar vigencia'
  // depends on `isSuitableRenewal` instead of `isValid`, so a service that is no longer valid can
  // still offer it.
  const actions: [string, RegularIcons, isOffered: boolean, ButtonProps['onPress']][] = [
    [
      'Ampliar vigencia',
      'Calendar',
      !isMedicine && authorization.isSuitableRenewal,
      press(onExtend),
    ],
    ['Cambiar prestador', 'Building', !isMedicine && isValid, () => openForm('Cambio Prestador')],
    ['Otro cambio', 'Rotate', isMedicine || isValid, () => openForm('Otro cambio')],
  ];

  // An action that is not offered yields `false`, which React draws as nothing. The text serves as
  // the key, so no two actions may share one.
  return (
    <>
      <Divider isPale />
      <Text bold>Servicios o medicamentos asociados a la autorización</Text>
      <Text>{namesOf(authorization).map(convertFirstUpperAndLowerCase).join('\n')}</Text>
      {actions.map(
        ([text, icon, isOffered, onPress]) =>
          isOffered && (
            <Button
              key={text}
              text={text}
              aria-label={`${text} de la solicitud ${number}`}
              variant="outlined"
              caseType="noChange"
              startIcon={<Icon type="regular" name={icon} width={16} height={16} />}
              onPress={onPress}
            />
          ),
      )}
    </>
  );
}

const styles = StyleSheet.create({
  card: { marginVertical: 8 },
  content: { gap: 12, padding: 20 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
});
