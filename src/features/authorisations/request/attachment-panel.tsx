/*
 * Lets the member add and remove the files of a request, up to one for each of the `SLOTS`. The
 * attachments belong to the parent: the panel keeps only whether the picker is open and which
 * error shows, and hands each change up through `onChange`. A picked file passes `refusalOf`
 * before `attach` gives it a place and a name, while failures of the picker itself go to `fail`.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { useTheme } from '@/kit/context/quorvane-context';
import { Icon } from '@/kit/icon/icon';
import { Text } from '@/kit/text/text';
import { AttachedFile } from '@/shell/file-picker/attached-file';
import { FileField } from '@/shell/file-picker/file-field';
import { FilePicker } from '@/shell/file-picker/file-picker';
import type { PickedFile } from '@/shell/file-picker/picked-file';
import { LayoutActions } from '@/shell/layout-actions';
import { ModalFactories } from '@/shell/modal-factories';
import { type Attachments, attach, refusalOf, SLOTS } from './attachments';

interface AttachmentPanelProps {
  attachments: Attachments;
  /** The patient's name and document number, for the names of the files. */
  owner: string;
  /**
   * Gets the complete new record, not just the place that changed.
   */
  onChange: (attachments: Attachments) => void;
}

/** The medical order, and what else the company needs to decide. */
export function AttachmentPanel({ attachments, owner, onChange }: AttachmentPanelProps) {
  const { otherColors, semanticColors } = useTheme().colors;
  const texts = GlobalData.StringConstants;
  const [isPicking, setPicking] = useState(false);
  const [errorText, setErrorText] = useState<string>();
  // Counts filled places, since a removed file leaves its key behind with `undefined`. At
  // `SLOTS.length` the field is disabled, as `attach` would return the attachments unchanged.
  const count = SLOTS.filter((slot) => attachments[slot]).length;

  // An error from the last attempt goes before a new one starts, and the keyboard closes before
  // the picker opens.
  function open() {
    setErrorText(undefined);
    Keyboard.dismiss();
    setPicking(true);
  }

  // An accepted file has no refusal, so the same call also clears an older error. A refused one
  // never reaches the parent.
  function receive(file: PickedFile) {
    const refusal = refusalOf(file, attachments);
    setErrorText(refusal);
    if (!refusal) onChange(attach(file, attachments, owner));
  }

  // A file that is too large for the picker gets the same text under the field as one that
  // `refusalOf` finds too large; other failures open a modal.
  function fail(failure: unknown) {
    if (failure === 'errorMaxSize') setErrorText(texts.MSG_MAX_ARCHIVOS_SOLIC_AUTORIZACION);
    else LayoutActions.notifyModal(ModalFactories.errorUploadingFile);
  }

  // Only this place is emptied and the other files keep theirs, so the next file picked goes into
  // the first gap.
  function remove(slot: keyof Attachments) {
    setErrorText(undefined);
    onChange({ ...attachments, [slot]: undefined });
  }

  return (
    <View style={styles.panel}>
      <Text variant="h4" bold role="heading">
        {texts.MSG_TITULO_AUTORIZACION_ORDEN_MEDICA}
        <Text style={{ color: semanticColors.error }}>*</Text>
      </Text>
      <View style={styles.list}>
        <Text>1. Orden médica vigente</Text>
        <Text>2. Exámenes médicos disponibles</Text>
        <Text>
          3. Historia clínica (para<Text bold> procedimientos quirúrgicos </Text>la historia clínica
          es <Text bold>obligatoria</Text>)
        </Text>
      </View>
      <View style={[styles.info, { backgroundColor: otherColors.backgroundInfo }]}>
        <Icon type="regular" name="Circleinfo" width={20} height={20} />
        <Text style={styles.grow}>{texts.MSG_MAX_ARCHIVOS_SOLIC_AUTORIZACION}</Text>
      </View>
      <FileField
        placeholder="Adjunta tu orden"
        hint="Tipo formato: jpeg, jpg, gif, tif, png, bmp, pdf"
        errorText={errorText}
        icon="Plus"
        disabled={count === SLOTS.length}
        onPress={open}
      />
      {SLOTS.map((slot) => {
        const file = attachments[slot];
        if (!file) return undefined;
        // The others move up when one goes: the second of two taps there removes no more.
        const key = `${slot} ${count}`;
        // With two files the keys are "file_1 2" and "file_2 2". Once the first is gone the other
        // becomes "file_2 1", which mounts a new row in place of the one that was tapped.
        return <AttachedFile key={key} file={file} onRemove={() => remove(slot)} />;
      })}
      <FilePicker
        title="Cargar Archivo"
        isOpen={isPicking}
        onToggle={setPicking}
        onPick={receive}
        onFail={fail}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 16 },
  list: { gap: 6 },
  info: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, borderRadius: 10 },
  grow: { flex: 1 },
});
