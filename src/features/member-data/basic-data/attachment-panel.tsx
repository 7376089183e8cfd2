import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { AttachedFile } from '@/shell/file-picker/attached-file';
import { FileField } from '@/shell/file-picker/file-field';
import { FilePicker } from '@/shell/file-picker/file-picker';
import type { PickedFile } from '@/shell/file-picker/picked-file';
import { LayoutActions } from '@/shell/layout-actions';
import { ModalFactories } from '@/shell/modal-factories';
import { refusalOf, TOO_LARGE } from './attachment-rules';

interface AttachmentPanelProps {
  files: readonly PickedFile[];
  isReadOnly: boolean;
  errorText?: string;
  onChange: (files: readonly PickedFile[]) => void;
  onToggle: (isOpen: boolean) => void;
}

/** The documents that prove what the member asks to have changed. */
export function AttachmentPanel({ files, isReadOnly, errorText, ...on }: AttachmentPanelProps) {
  const [isPicking, setPicking] = useState(false);
  const [refusal, setRefusal] = useState<string>();

  function toggle(isOpen: boolean) {
    setPicking(isOpen);
    on.onToggle(isOpen);
  }

  function open() {
    Keyboard.dismiss();
    toggle(true);
  }

  function receive(file: PickedFile) {
    const reason = refusalOf(file, files);
    setRefusal(reason);
    if (!reason) on.onChange([...files, file]);
  }

  function fail(failure: unknown) {
    if (failure === 'errorMaxSize') setRefusal(TOO_LARGE);
    else LayoutActions.notifyModal(ModalFactories.errorUploadingFile);
  }

  function remove(file: PickedFile) {
    setRefusal(undefined);
    on.onChange(files.filter((held) => held !== file));
  }

  return (
    <View style={styles.panel}>
      {files.map((file) => (
        // The others move up when one goes: the second of two taps there removes no more.
        <AttachedFile
          key={`${file.uri} ${files.length}`}
          file={file}
          onRemove={() => remove(file)}
        />
      ))}
      <FileField
        placeholder="Cargar Archivo"
        hint="Tipo formato: jpeg, jpg, gif, tif, png, bmp, pdf."
        errorText={refusal ?? errorText}
        icon="Paperclip"
        disabled={isReadOnly}
        onPress={open}
      />
      <FilePicker
        title="Cargar archivo"
        isOpen={isPicking}
        onToggle={toggle}
        onPick={receive}
        onFail={fail}
      />
    </View>
  );
}

const styles = StyleSheet.create({ panel: { gap: 16 } });
