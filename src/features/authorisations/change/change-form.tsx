/*
 * Asks the member for the details of a change and hands them to `onContinue` once they pass the
 * checks. The title, the kind of authorisation and the checkbox together give `asked`, the list of
 * fields that are in play. Both the drawing and the checks follow it, so a field that is not shown
 * cannot hold the member up. The texts live in `useFields`, with the chosen branch kept beside
 * them because the caller needs the whole object.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { Button } from '@/kit/button/button';
import { Checkbox } from '@/kit/checkbox/checkbox';
import { CheckboxGroup } from '@/kit/checkbox/checkbox-group';
import { Input } from '@/kit/text-input/text-input';
import { PickedField } from '@/shell/forms/picked-field';
import { useFields } from '@/shell/forms/use-fields';
import { ObserverConnection } from '@/shell/observer-connection';
import { useRadioList } from '@/shell/pickers/use-radio-list';
import { AppointmentFields } from './appointment-fields';
import {
  type Branch,
  CHANGE_CHECKS,
  type ChangeField,
  type ChangeFormData,
  MOST_LETTERS,
} from './change-form-data';
import type { ChangeTitle } from './change-screen';
import { type ChangeableAuthorization, isForMedicines } from './changeable-authorizations';

const NO_VALUES = { reason: '', attention: '', city: '', date: '', hour: '' };

/** What is asked for each kind of change, in the order of the form. */
const FIELDS: Record<ChangeTitle | 'medicines', ChangeField[]> = {
  'Cambio Prestador': ['reason', 'attention', 'city', 'date', 'hour'],
  'Otro cambio': ['reason', 'date', 'city'],
  medicines: ['reason'],
};

interface ChangeFormProps {
  title: ChangeTitle;
  authorization: ChangeableAuthorization;
  branches: readonly Branch[];
  onContinue: (form: ChangeFormData) => void;
}

export function ChangeForm({ title, authorization, branches, onContinue }: ChangeFormProps) {
  const fields = useFields(NO_VALUES, CHANGE_CHECKS);
  const { values, change, areRight, picked, typed } = fields;
  const [branch, setBranch] = useState<Branch>();
  // True at first, so the appointment is asked for until the member ticks the checkbox.
  const [hasAppointment, setAppointment] = useState(true);

  const openRadioList = useRadioList();
  const isForServices = !isForMedicines(authorization);
  // For medicines the title has no say. Without an appointment 'Cambio Prestador' keeps reason,
  // attention and city, and 'Otro cambio' keeps reason and city. With one, 'Otro cambio' asks for
  // the day but not for the hour, so its hour is handed on empty.
  const asked = FIELDS[isForServices ? title : 'medicines'].filter(
    (name) => hasAppointment || (name !== 'date' && name !== 'hour'),
  );
  const asks = (name: ChangeField) => asked.includes(name);

  const chooseBranch = () =>
    openRadioList({
      header: 'Selecciona la ciudad',
      headerSubtitle: 'Elige la ciudad donde quieres ser atendido',
      items: branches,
      label: 'venueDesc',
      value: 'venueId',
      nameButton: 'Aplicar',
      closeInOverlay: true,
      // Both must be set together: the check on `city` sees only the text, while `continueChange`
      // passes on the branch.
      onSelect: (chosen) => {
        setBranch(chosen);
        change('city', chosen.venueDesc);
      },
    });

  function continueChange() {
    // Without a connection the fields are not even checked. The checks cover `asked` alone;
    // checking all fields would stop a medicine at its empty city.
    if (!ObserverConnection.check() || !areRight(asked)) return;
    reportFirebaseEvent(FIREBASE_EVENTS.FORM_VALIDATION_SUCCESS);
    onContinue({
      reason: values.reason,
      attention: values.attention,
      // Medicines ask for no city: the company's branch in the capital handles them.
      branch: branch ?? branches.findLast(({ venueDesc }) => venueDesc.includes('BOGOTA')),
      // The member may have filled in day and hour before he said that he has no appointment.
      date: asks('date') ? values.date : '',
      hour: asks('hour') ? values.hour : '',
    });
  }

  // One element for two places: right after the attention field for a change of provider, below
  // the checkbox for any other change to a service. The two conditions exclude each other, so it
  // is drawn once at most, and for medicines not at all.
  const city = (
    <PickedField
      {...picked('city')}
      required
      label="Ciudad donde se prestará el servicio"
      placeholder="Selecciona la ciudad"
      onPress={chooseBranch}
    />
  );

  return (
    <View style={styles.form}>
      <Input
        {...typed('reason', asks('attention') ? 'attention' : undefined)}
        required
        label="Motivo cambio autorización"
        placeholder="Ingresa el motivo del cambio"
        helperText={`Máximo ${MOST_LETTERS} caracteres`}
        maxLength={MOST_LETTERS}
      />
      {asks('attention') && (
        <>
          <Input
            {...typed('attention')}
            required
            label="¿Dónde desea ser atendido?"
            placeholder="Ingresa una sede"
            helperText="Máximo 100 caracteres"
          />
          {city}
        </>
      )}
      <AppointmentFields fields={fields} asks={asks} />
      {isForServices && (
        <CheckboxGroup onChange={(checked = []) => setAppointment(checked.length === 0)}>
          <Checkbox label="No tengo cita programada" value="sinCita" />
        </CheckboxGroup>
      )}
      {isForServices && !asks('attention') && city}
      <Button text="Continuar" onPress={continueChange} />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 20, paddingHorizontal: 20, paddingVertical: 24 },
});
