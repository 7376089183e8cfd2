import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/kit/button/button';
import { Icon } from '@/kit/icon/icon';
import type { RegularIcons } from '@/kit/icon/icon-names';
import { Input, type InputProps } from '@/kit/text-input/text-input';
import {
  type City,
  type Department,
  getCitiesForDepartament,
  getDeptosAndCities,
} from '@/services/places';
import { byRules, useFields } from '@/shell/forms/use-fields';
import { openRadioList } from '@/shell/pickers/open-radio-list';
import { press } from '@/shell/screen/press';
import type { ContactData, ContactFields } from './contact-data';

const CHECKS = {
  celular_cont: byRules({ required: true, numbers: true, maxlength: 20 }),
  telefono_cont: byRules({ numbers: true, maxlength: 20 }),
  correo_cont: byRules({ required: true, maxlength: 50, email: true }),
  direccion_cont: byRules({ required: true, maxlength: 120 }),
  departamento_cont: byRules({ required: true }),
  municipio_cont: byRules({ required: true }),
};

type Checked = keyof typeof CHECKS;

const CHECKED = Object.keys(CHECKS) as Checked[];

const icon = (name: RegularIcons) => <Icon type="regular" name={name} width={18} height={18} />;

const PLACE = {
  required: true,
  startIcon: icon('Locationdot'),
  endIcon: <Icon type="regular" name="ChevronDown" width={16} height={16} />,
} as const satisfies InputProps;

interface ContactFormProps {
  contact: ContactData;
  onCancel: () => void;
  onSave: (fields: ContactFields) => Promise<void>;
}

export function ContactForm({ contact, onCancel, onSave }: ContactFormProps) {
  const { values, change, clear, areRight, picked, typed } = useFields(contact.fields, CHECKS);
  const [places, setPlaces] = useState(contact.places);

  const choosePlace = (
    name: Checked,
    choose: (lists: { deptos: Department[]; cities: City[] }) => Promise<void>,
  ) =>
    press(async () => {
      change(name, values[name]);
      await choose(await getDeptosAndCities(places));
    });

  const chooseDepartment = choosePlace('departamento_cont', ({ deptos }) =>
    openRadioList({
      header: 'Departamento de residencia',
      headerSubtitle: 'Selecciona tu departamento',
      items: deptos,
      label: 'dptoName',
      value: 'dptoCode',
      selected: values.cod_dep,
      nameButton: 'Aplicar',
      onSelect: ({ dptoName, dptoCode }) => {
        change('departamento_cont', dptoName);
        if (dptoCode === values.cod_dep) return;
        change('cod_dep', dptoCode);
        setPlaces('coverage');
        // A town of another department would make an address that doesn't exist.
        clear('municipio_cont', 'cod_ciu');
      },
    }),
  );

  const chooseTown = choosePlace('municipio_cont', ({ cities }) =>
    openRadioList({
      header: 'Ciudad de residencia',
      headerSubtitle: 'Selecciona la ciudad',
      items: getCitiesForDepartament(values.cod_dep, cities) ?? [],
      label: 'townName',
      value: 'townCode',
      selected: values.cod_ciu,
      nameButton: 'Aplicar',
      onSelect: ({ townName, townCode }) => {
        change('municipio_cont', townName);
        change('cod_ciu', townCode);
      },
    }),
  );

  return (
    <View style={styles.form}>
      <Input
        {...typed('celular_cont', 'telefono_cont')}
        required
        label="Celular"
        inputMode="tel"
        startIcon={icon('Mobile')}
      />
      <Input
        {...typed('telefono_cont', 'correo_cont')}
        label="Número fijo"
        inputMode="tel"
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
        startIcon={icon('Locationdot')}
      />
      <Input
        {...picked('departamento_cont')}
        {...PLACE}
        label="Departamento de residencia"
        onPressContainer={chooseDepartment}
      />
      <Input
        {...picked('municipio_cont')}
        {...PLACE}
        label="Municipio de residencia"
        onPressContainer={chooseTown}
      />
      <View style={styles.buttons}>
        <Button text="Cancelar" variant="outlined" onPress={onCancel} />
        <Button text="Guardar" onPress={press(async () => areRight(CHECKED) && onSave(values))} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 20, padding: 20 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly', gap: 12 },
});
