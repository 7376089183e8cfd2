/*
 * Shows the member's basic data as a form and hands over the edited fields, with the attached
 * files, when they may be sent. `useFields` holds the values and their checks, while the files and
 * the mark of a first attempt are kept beside it. Document type and birth date are picked from
 * sheets, names and number are typed, and the choices end up in the same values through `change`.
 * Nothing is sent from here: `save` passes values and files to `onSave`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { epochTo_DD_MM_YYYY2, readDate } from '@/core/dates';
import { convertFirstUpperAndLowerCase } from '@/core/names';
import { Button } from '@/kit/button/button';
import { Radio } from '@/kit/radio/radio';
import { RadioGroup } from '@/kit/radio/radio-group';
import { Text } from '@/kit/text/text';
import { Input } from '@/kit/text-input/text-input';
import type { PickedFile } from '@/shell/file-picker/picked-file';
import { FormButtons } from '@/shell/forms/form-buttons';
import { PickedField } from '@/shell/forms/picked-field';
import { useFields } from '@/shell/forms/use-fields';
import { useDaySheet } from '@/shell/pickers/day-sheet';
import { useRadioList } from '@/shell/pickers/use-radio-list';
import { press } from '@/shell/screen/press';
import { AttachmentPanel } from './attachment-panel';
import { finalChecks, TYPED, typingChecks } from './basic-checks';
import { type BasicFields, readDocumentTypes } from './basic-data';

interface BasicFormProps {
  /**
   * Both the starting values and the names on record, which the checks accept unchanged.
   */
  initial: BasicFields;
  /** The bank's members change their data by telephone only. */
  isReadOnly: boolean;
  onCancel: () => void;
  /**
   * Called only when the fields are right and at least one file is attached.
   */
  onSave: (fields: BasicFields, files: readonly PickedFile[]) => Promise<void>;
  /** Hears when the choice of a file begins and ends. */
  onPicking: (isOpen: boolean) => void;
}

export function BasicForm({ initial, isReadOnly, onCancel, onSave, onPicking }: BasicFormProps) {
  const { values, change, areRight, picked, typed } = useFields(
    initial,
    typingChecks(initial),
    finalChecks(initial),
  );
  const [files, setFiles] = useState<readonly PickedFile[]>([]);
  const openRadioList = useRadioList();
  const openDaySheet = useDaySheet();
  // Keeps the panel from asking for a file before the member has first pressed Guardar.
  const [hasTried, setTried] = useState(false);

  const chooseType = async () =>
    openRadioList({
      header: 'Tipo de documento',
      headerSubtitle: 'Selecciona tu tipo de documento',
      items: await readDocumentTypes(),
      label: 'label',
      value: 'code',
      selected: values.tipoDocumento,
      // Label and code have to change together: the member sees the label, but `listChanges` files
      // the code.
      onSelect: ({ label, code }) => {
        change('labelTipoDocumento', convertFirstUpperAndLowerCase(label));
        change('tipoDocumento', code);
      },
    });

  const chooseBirthDate = () =>
    openDaySheet({
      title: 'Selecciona la fecha de nacimiento',
      // Without a birth date, null keeps the calendar from marking today.
      initialDate: readDate(values.fechaNacimiento)?.valueOf() ?? null,
      maxDate: Date.now(),
      // The day must be written just as `birthDateOf` writes the one on record. `listChanges`
      // compares them as text, so the same day in another format would be filed as a change.
      onAccept: (midnight) => change('fechaNacimiento', epochTo_DD_MM_YYYY2(midnight)),
    });

  async function save() {
    // Set before the checks, so that a missing file is reported even when a field is wrong too.
    setTried(true);
    if (areRight() && files.length > 0) await onSave(values, files);
  }

  // With `isReadOnly`, the pickers lose their handler, the inputs and radios are locked and
  // Guardar is disabled. In the typed fields, `TYPED[at + 1]` names the one that follows; the
  // last, `segundoApellido`, has none and gets undefined.
  return (
    <View style={styles.form}>
      <PickedField
        {...picked('labelTipoDocumento')}
        required
        label="Tipo de documento"
        onPress={isReadOnly ? undefined : press(chooseType)}
      />
      {TYPED.map(({ name, ...field }, at) => (
        <Input key={name} {...typed(name, TYPED[at + 1]?.name)} {...field} editable={!isReadOnly} />
      ))}
      <PickedField
        {...picked('fechaNacimiento')}
        required
        label="Fecha de nacimiento"
        icon="Calendar"
        onPress={isReadOnly ? undefined : press(chooseBirthDate)}
      />
      <View>
        <Text bold>Género</Text>
        <RadioGroup value={values.genero}>
          <Radio
            label="Femenino"
            value="F"
            disabled={isReadOnly}
            onPress={() => change('genero', 'F')}
          />
          <Radio
            label="Masculino"
            value="M"
            disabled={isReadOnly}
            onPress={() => change('genero', 'M')}
          />
        </RadioGroup>
      </View>
      <Text>
        Si deseas guardar cambios a tus datos o a los de tus beneficiarios debes adjuntar el
        documento de identidad actual.
      </Text>
      <AttachmentPanel
        files={files}
        isReadOnly={isReadOnly}
        errorText={hasTried && files.length === 0 ? 'Campo requerido.' : undefined}
        onChange={setFiles}
        onToggle={onPicking}
      />
      <FormButtons onCancel={onCancel}>
        <Button text="Guardar" disabled={isReadOnly} onPress={press(save)} />
      </FormButtons>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 20 },
});
