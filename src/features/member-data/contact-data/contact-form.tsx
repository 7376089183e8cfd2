/*
 * Lets the member edit phones, mail, address and place of residence, starting from the contact
 * data it is given. useFields holds the values and errors, the inputs are bound to it by field
 * name, and the place pickers go through changePlaces because each choice touches a name and a
 * code. Guardar runs the checks first and passes the whole set of values to onSave when they hold.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/kit/button/button';
import { Icon } from '@/kit/icon/icon';
import type { RegularIcons } from '@/kit/icon/icon-names';
import { Input } from '@/kit/text-input/text-input';
import { getDeptosAndCities } from '@/services/places';
import { FormButtons } from '@/shell/forms/form-buttons';
import { byPhoneRules, byRules, useFields } from '@/shell/forms/use-fields';
import { PlaceFields, type PlaceForm, type Residence } from '@/shell/pickers/place-fields';
import { press } from '@/shell/screen/press';
import type { ContactData, ContactFields } from './contact-data';

/**
 * The landline is the one field here that may stay empty. The place codes have no check of their
 * own: changePlaces sets or clears them together with the names, and the names are required.
 */
const CHECKS = {
  celular_cont: byPhoneRules({ required: true, numbers: true, maxlength: 20 }),
  telefono_cont: byPhoneRules({ numbers: true, maxlength: 20 }),
  correo_cont: byRules({ required: true, maxlength: 50, email: true }),
  direccion_cont: byRules({ required: true, maxlength: 120 }),
  departamento_cont: byRules({ required: true }),
  municipio_cont: byRules({ required: true }),
};

const icon = (name: RegularIcons) => <Icon type="regular" name={name} width={18} height={18} />;

const PLACES: PlaceForm = {
  departamento: {
    label: 'Departamento de residencia',
    header: 'Departamento de residencia',
    headerSubtitle: 'Selecciona tu departamento',
  },
  ciudad: {
    label: 'Municipio de residencia',
    header: 'Ciudad de residencia',
    headerSubtitle: 'Selecciona la ciudad',
  },
  nameButton: 'Aplicar',
  startIcon: icon('Locationdot'),
};

/** What the form's fields call the department and the town. */
const PLACE_NAMES = { departamento: 'departamento_cont', ciudad: 'municipio_cont' } as const;

interface ContactFormProps {
  contact: ContactData;
  onCancel: () => void;
  onSave: (fields: ContactFields) => Promise<void>;
}

/**
 * The list of places follows contact.places, the same choice with which readContactData began
 * loading it.
 */
export function ContactForm({ contact, onCancel, onSave }: ContactFormProps) {
  const { values, errors, change, clear, areRight, typed } = useFields(contact.fields, CHECKS);

  // Takes department and town together, so that a town of the old department can't stay beside the
  // new one.
  function changePlaces({ departamento, ciudad }: Residence) {
    change('departamento_cont', departamento.name);
    change('cod_dep', departamento.code);
    // A new department may come without a town. Choosing ANTIOQUIA then empties both
    // municipio_cont and cod_ciu, and the required check on the name holds back the saving until a
    // town is chosen.
    if (ciudad.name) {
      change('municipio_cont', ciudad.name);
      change('cod_ciu', ciudad.code);
    } else clear('municipio_cont', 'cod_ciu');
  }

  // onTouch passes a place's present value through change again, so touching a picker alters no
  // data. In Guardar, a false areRight ends the press before onSave.
  return (
    <View style={styles.form}>
      <Input
        {...typed('celular_cont', 'telefono_cont')}
        required
        label="Celular"
        startIcon={icon('Mobile')}
      />
      <Input
        {...typed('telefono_cont', 'correo_cont')}
        label="Número fijo"
        startIcon={icon('Phone')}
      />
      <Input
        {...typed('correo_cont', 'direccion_cont')}
        required
        label="Correo electrónico"
        inputMode="email"
        startIcon={icon('Envelope')}
      />
      <Input
        {...typed('direccion_cont')}
        required
        label="Dirección de residencia"
        autoComplete="street-address"
        startIcon={icon('Locationdot')}
      />
      <PlaceFields
        form={PLACES}
        value={{
          departamento: { code: values.cod_dep, name: values.departamento_cont },
          ciudad: { code: values.cod_ciu, name: values.municipio_cont },
        }}
        errors={{ departamento: errors.departamento_cont, ciudad: errors.municipio_cont }}
        readPlaces={() => getDeptosAndCities(contact.places)}
        onChange={changePlaces}
        onTouch={(field) => change(PLACE_NAMES[field], values[PLACE_NAMES[field]])}
      />
      <FormButtons onCancel={onCancel}>
        <Button text="Guardar" onPress={press(async () => areRight() && onSave(values))} />
      </FormButtons>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 20, padding: 20 },
});
