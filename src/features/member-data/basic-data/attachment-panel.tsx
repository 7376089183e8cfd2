import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Icon } from '@/kit/icon/icon';
import { IconButton } from '@/kit/icon-button/icon-button';
import { Text } from '@/kit/text/text';
import { Input } from '@/kit/text-input/text-input';
import { AttachedFile } from '@/shell/file-picker/attached-file';
import type { PickedFile } from '@/shell/file-picker/picked-file';
import { LayoutActions } from '@/shell/layout-actions';
import { ModalFactories } from '@/shell/modal-factories';
import { FilePicker } from '../file-picker';
import { refusalOf } from './attachment-rules';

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

  function remove(file: PickedFile) {
    setRefusal(undefined);
    on.onChange(files.filter((held) => held !== file));
  }

  return (
    <View style={styles.panel}>
      {files.map((file) => (
        <AttachedFile key={file.uri} file={file} onRemove={() => remove(file)} />
      ))}
      <View style={styles.row}>
        <View style={styles.grow}>
          <Input
            variant="outlined"
            editable={false}
            disabled={isReadOnly}
            placeholder="Cargar Archivo"
            errorText={refusal ?? errorText}
            startIcon={<Icon type="regular" name="Paperclip" width={16} height={16} />}
            onPressContainer={isReadOnly ? undefined : open}
          />
        </View>
        <IconButton
          aria-label="Agregar un archivo"
          type="regular"
          name="Paperclip"
          size="ExtraSmall"
          disabled={isReadOnly}
          onPress={open}
        />
      </View>
      <Text>Tipo formato: jpeg, jpg, gif, tif, png, bmp, pdf.</Text>
      <FilePicker
        title="Cargar archivo"
        isOpen={isPicking}
        onToggle={toggle}
        onPick={receive}
        onFail={() => LayoutActions.notifyModal(ModalFactories.errorUploadingFile)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 16 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  grow: { flex: 1 },
});
