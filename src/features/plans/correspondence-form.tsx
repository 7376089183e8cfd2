import { type RefObject, useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { Validator } from '@/core/validator';
import { Button } from '@/kit/button/button';
import { Icon } from '@/kit/icon/icon';
import { Input } from '@/kit/text-input/text-input';
import { getCitiesForDepartament } from '@/services/places';
import { openRadioList } from '@/shell/pickers/open-radio-list';
import { press } from '@/shell/screen/press';
import { type Correspondence, NOWHERE, type Places } from './correspondence';
import { LettersInput, TEXT_FIELDS } from './letters-input';

interface CorrespondenceFormProps {
  initial: Correspondence;
  places: Places;
  isReadOnly: boolean;
  /** The server has said that the member may change them. */
  canSave: boolean;
  onCancel: () => void;
  onSave: (letters: Correspondence) => Promise<void>;
}

const PIN = <Icon type="regular" name="Locationdot" width={18} height={18} />;
const DOWN = <Icon type="regular" name="ChevronDown" width={16} height={16} />;
const PLACE = { variant: 'outlined', required: true, editable: false, startIcon: PIN } as const;

const isRight = ({ ciudad, ...letters }: Correspondence) =>
  Boolean(ciudad.name) &&
  TEXT_FIELDS.every(({ name, rules }) => !Validator.validate(letters[name], rules).error);

export function CorrespondenceForm({
  places,
  isReadOnly,
  canSave,
  ...props
}: CorrespondenceFormProps) {
  const [letters, setLetters] = useState(props.initial);
  const inputs = useRef<RefObject<TextInput | null>[]>([]);
  const { departamento, ciudad } = letters;

  const change = (changed: Partial<Correspondence>) =>
    setLetters((held) => ({ ...held, ...changed }));

  function chooseDepartment() {
    openRadioList({
      header: 'Departamento',
      headerSubtitle: 'Selecciona el departamento',
      items: places.deptos,
      label: 'dptoName',
      value: 'dptoCode',
      selected: departamento.code,
      nameButton: 'Aplicar',
      onSelect: ({ dptoCode, dptoName }) => {
        if (dptoCode === departamento.code) return;
        // Letters go to the city: one that is elsewhere can't stay.
        change({ departamento: { code: dptoCode, name: dptoName }, ciudad: NOWHERE });
      },
    });
  }

  function chooseCity() {
    const near = getCitiesForDepartament(departamento.code, places.cities) ?? [];
    openRadioList({
      header: 'Ciudad',
      headerSubtitle: 'Selecciona la ciudad',
      items: near.length > 0 ? near : places.cities,
      label: 'townName',
      value: 'townCode',
      selected: ciudad.code,
      nameButton: 'Aplicar',
      onSelect: ({ townCode, townName, dptoCode }) => {
        const department = places.deptos.find((one) => one.dptoCode === dptoCode);
        change({
          ciudad: { code: townCode, name: townName },
          departamento: { code: dptoCode, name: department?.dptoName ?? '' },
        });
      },
    });
  }

  const save = press(async () => {
    if (!isReadOnly && canSave && isRight(letters)) await props.onSave(letters);
  }, props.onCancel);

  return (
    <View style={styles.form}>
      <Input
        {...PLACE}
        label="Departamento"
        value={departamento.name}
        endIcon={isReadOnly ? undefined : DOWN}
        onPressContainer={isReadOnly ? undefined : chooseDepartment}
      />
      <Input
        {...PLACE}
        label="Ciudad"
        value={ciudad.name}
        errorText={Validator.validate(ciudad.name, { required: true }).errorMessage}
        endIcon={isReadOnly ? undefined : DOWN}
        onPressContainer={isReadOnly ? undefined : chooseCity}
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
      <View style={styles.buttons}>
        <Button text="Cancelar" variant="outlined" onPress={props.onCancel} />
        <Button text="Guardar" disabled={isReadOnly || !canSave} onPress={save} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 20 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly', gap: 12 },
});
