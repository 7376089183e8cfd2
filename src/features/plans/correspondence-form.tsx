import { type RefObject, useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { Validator } from '@/core/validator';
import { Button } from '@/kit/button/button';
import { Icon } from '@/kit/icon/icon';
import { getDeptosAndCities } from '@/services/places';
import { FormButtons } from '@/shell/forms/form-buttons';
import { PlaceFields, type PlaceForm } from '@/shell/pickers/place-fields';
import { press } from '@/shell/screen/press';
import type { Correspondence } from './correspondence';
import { LettersInput, TEXT_FIELDS } from './letters-input';

interface CorrespondenceFormProps {
  initial: Correspondence;
  isReadOnly: boolean;
  /** The server has said that the member may change them. */
  canSave: boolean;
  onCancel: () => void;
  onSave: (letters: Correspondence) => Promise<void>;
}

const PLACES: PlaceForm = {
  departamento: {
    label: 'Departamento',
    header: 'Departamento',
    headerSubtitle: 'Selecciona el departamento',
  },
  ciudad: { label: 'Ciudad', header: 'Ciudad', headerSubtitle: 'Selecciona la ciudad' },
  nameButton: 'Aplicar',
  startIcon: <Icon type="regular" name="Locationdot" width={18} height={18} />,
};

const isRight = ({ ciudad, ...letters }: Correspondence) =>
  Boolean(ciudad.name) &&
  TEXT_FIELDS.every(({ name, rules }) => !Validator.validate(letters[name], rules).error);

export function CorrespondenceForm({ isReadOnly, canSave, ...props }: CorrespondenceFormProps) {
  const [letters, setLetters] = useState(props.initial);
  const inputs = useRef<RefObject<TextInput | null>[]>([]);
  const { departamento, ciudad } = letters;

  const change = (changed: Partial<Correspondence>) =>
    setLetters((held) => ({ ...held, ...changed }));

  const save = press(async () => {
    if (!isReadOnly && canSave && isRight(letters)) await props.onSave(letters);
  }, props.onCancel);

  return (
    <View style={styles.form}>
      <PlaceFields
        form={PLACES}
        value={{ departamento, ciudad }}
        errors={{ ciudad: Validator.validate(ciudad.name, { required: true }).errorMessage }}
        isReadOnly={isReadOnly}
        readPlaces={getDeptosAndCities}
        onChange={change}
      />
      {TEXT_FIELDS.map((field, at) => (
        <LettersInput
          key={field.name}
          field={field}
          value={letters[field.name]}
          isReadOnly={isReadOnly}
          onRef={(holder) => {
            inputs.current[at] = holder;
          }}
          onChange={change}
          onNext={
            at + 1 < TEXT_FIELDS.length ? () => inputs.current[at + 1].current?.focus() : undefined
          }
          onSend={save}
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
