import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { Button } from '@/kit/button/button';
import { Icon } from '@/kit/icon/icon';
import type { RegularIcons } from '@/kit/icon/icon-names';
import { Text } from '@/kit/text/text';
import { Input, type InputProps } from '@/kit/text-input/text-input';
import { FormButtons } from '@/shell/forms/form-buttons';
import { PickedField } from '@/shell/forms/picked-field';
import { byPhoneRules, byRules, ofName, useFields } from '@/shell/forms/use-fields';
import { HtmlText } from '@/shell/html-text';
import { goToHome, navigationRef } from '@/shell/navigation';
import { press } from '@/shell/screen/press';
import { findTravellers } from '../travellers';
import { activate } from './activate';
import type { ActivationFormParams } from './order';
import { RequirementsNote } from './requirements-note';
import { today, useStartDay } from './start-day';

const CHECKS = {
  nameUser: ofName(byRules({ required: true, letters: true, maxlength: 50 })),
  phoneUser: byPhoneRules({ onlynumbers: true, maxlength: 50, required: true }),
  emailUser: byRules({ required: true, maxlength: 50, email: true }),
};

type Contact = keyof typeof CHECKS;

const icon = (name: RegularIcons) => <Icon type="regular" name={name} width={16} height={16} />;

const CONTACT_FIELDS: [name: Contact, look: InputProps][] = [
  [
    'nameUser',
    { label: 'Nombres y apellidos', placeholder: 'Escribe los nombres', endIcon: icon('User') },
  ],
  [
    'phoneUser',
    {
      label: 'Teléfono',
      placeholder: 'Ingresa el teléfono',
      inputMode: 'numeric',
      endIcon: icon('Phone'),
    },
  ],
  [
    'emailUser',
    {
      label: 'Correo electrónico',
      placeholder: 'Correo electrónico',
      inputMode: 'email',
      endIcon: icon('Envelope'),
    },
  ],
];

const CONTACT = CONTACT_FIELDS.map(([name]) => name);
const EMPTY = { nameUser: '', phoneUser: '', emailUser: '' };

/** When the journey begins, and whom to call when something happens. */
export function TripForm({ isAlone }: { isAlone: boolean }) {
  const { values, errors, clear, areRight, typed } = useFields(EMPTY, CHECKS);
  const [start, setStart] = useState(today);
  const chooseStartDay = useStartDay();
  const [lastTyped, setLastTyped] = useState<Contact>();

  /** The button is locked while the field typed in last is wrong. Its press checks all fields. */
  function field(name: Contact, next?: Contact) {
    const props = typed(name, next);
    const onChangeText = (text: string) => {
      props.onChangeText(text);
      setLastTyped(name);
    };
    return { ...props, onChangeText };
  }

  function startAnew() {
    clear(...CONTACT);
    setLastTyped(undefined);
  }

  async function accept() {
    if (!areRight()) return;
    const trip: ActivationFormParams = {
      fechaInicioVigencia: start,
      nombreContactoEmergencia: values.nameUser,
      telefonoContactoEmergencia: values.phoneUser,
      correoContactoEmergencia: values.emailUser,
    };
    const [person, ...others] = await findTravellers();
    if (person && others.length === 0) {
      await activate([{ person, start, hasOwnSpelling: true }], trip, startAnew);
    } else navigationRef.navigate('listaBeneficiariosActivateInsurance', { trip });
  }

  return (
    <View style={styles.form}>
      {isAlone && <RequirementsNote />}
      <Text variant="h3" bold role="heading">
        Detalles del viaje
      </Text>
      <Text>Ingresa los siguientes datos.</Text>
      <PickedField
        required
        label="Fecha inicio"
        placeholder="Seleccione una fecha"
        value={start}
        icon="Calendar"
        onPress={press(() => chooseStartDay('Selecciona la fecha', start, setStart))}
      />
      <HtmlText html={GlobalData.StringConstants.MSG_HTML_SEGURO_VIAJE} />
      <Text variant="h3" bold role="heading">
        Contacto
      </Text>
      <Text>Ingresa los siguientes datos</Text>
      {CONTACT_FIELDS.map(([name, look], at) => (
        <Input key={name} {...field(name, CONTACT[at + 1])} {...look} required />
      ))}
      <FormButtons onCancel={isAlone ? goToHome : undefined}>
        <Button
          text={isAlone ? 'Activar' : 'Continuar'}
          disabled={!lastTyped || Boolean(errors[lastTyped])}
          onPress={press(accept)}
        />
      </FormButtons>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 16, padding: 20 },
});
