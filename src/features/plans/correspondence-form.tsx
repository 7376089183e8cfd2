import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/kit/button/button';
import { Icon } from '@/kit/icon/icon';
import type { RegularIcons } from '@/kit/icon/icon-names';
import { Input } from '@/kit/text-input/text-input';
import { getDeptosAndCities } from '@/services/places';
import { FormButtons } from '@/shell/forms/form-buttons';
import { byPhoneRules, byRules, useFields } from '@/shell/forms/use-fields';
import { PlaceFields, type PlaceForm } from '@/shell/pickers/place-fields';
import { press } from '@/shell/screen/press';
import type { Correspondence } from './correspondence';

const PHONE = byPhoneRules({ required: true, onlynumbers: true, maxlength: 20 });

const CHECKS = {
  direccion: byRules({ required: true, maxlength: 120 }),
  celular: PHONE,
  telFijo: PHONE,
  correo: byRules({ required: true, maxlength: 50, email: true }),
};

const isChosen = byRules({ required: true });

const icon = (name: RegularIcons) => <Icon type="regular" name={name} width={18} height={18} />;

/** The fields to type in, from top to bottom. */
const TYPED = [
  {
    name: 'direccion',
    label: 'Dirección',
    startIcon: icon('Locationdot'),
    autoComplete: 'street-address',
  },
  { name: 'celular', label: 'Teléfono celular', startIcon: icon('Mobile') },
  { name: 'telFijo', label: 'Teléfono fijo', startIcon: icon('Phone') },
  {
    name: 'correo',
    label: 'Correo electrónico',
    startIcon: icon('Envelope'),
    inputMode: 'email',
  },
] as const;

const PLACES: PlaceForm = {
  departamento: {
    label: 'Departamento',
    header: 'Departamento',
    headerSubtitle: 'Selecciona el departamento',
  },
  ciudad: { label: 'Ciudad', header: 'Ciudad', headerSubtitle: 'Selecciona la ciudad' },
  nameButton: 'Aplicar',
  startIcon: icon('Locationdot'),
};

interface CorrespondenceFormProps {
  initial: Correspondence;
  isReadOnly: boolean;
  /** The server has said that the member may change them. */
  canSave: boolean;
  onCancel: () => void;
  onSave: (letters: Correspondence) => Promise<void>;
}

export function CorrespondenceForm({ isReadOnly, canSave, ...props }: CorrespondenceFormProps) {
  const { departamento, ciudad, ...letters } = props.initial;
  const [places, setPlaces] = useState({ departamento, ciudad });
  const { values, areRight, typed } = useFields(letters, CHECKS);
  const townError = isChosen(places.ciudad.name);

  const save = press(async () => {
    if (isReadOnly || !canSave || !areRight() || townError) return;
    await props.onSave({ ...places, ...values });
  });

  return (
    <View style={styles.form}>
      <PlaceFields
        form={PLACES}
        value={places}
        errors={{ ciudad: townError }}
        isReadOnly={isReadOnly}
        readPlaces={getDeptosAndCities}
        onChange={setPlaces}
      />
      {TYPED.map(({ name, ...look }, at) => (
        <Input
          key={name}
          {...typed(name, TYPED[at + 1]?.name)}
          {...look}
          {...(name === 'correo' && { returnKeyType: 'send', onSubmitEditing: save })}
          required
          editable={!isReadOnly}
          // A field that the company has no value for shows its error from the start.
          errorText={CHECKS[name](values[name])}
        />
      ))}
      <FormButtons onCancel={props.onCancel}>
        <Button text="Guardar" disabled={isReadOnly || !canSave} onPress={save} />
      </FormButtons>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 20 },
});
