import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/kit/context/quorvane-context';
import { IconButton } from '@/kit/icon-button/icon-button';
import { Text } from '@/kit/text/text';
import { type PickedFile, shownName } from './picked-file';

interface AttachedFileProps {
  file: PickedFile;
  onRemove: () => void;
}

/** A file that the member has attached to a form, and the way to take it off again. */
export function AttachedFile({ file, onRemove }: AttachedFileProps) {
  const { error } = useTheme().colors.semanticColors;
  return (
    <View style={styles.row}>
      <Text bold style={styles.name}>
        {shownName(file)}
      </Text>
      <IconButton
        aria-label={`Quitar ${file.fileName}`}
        type="regular"
        name="Trash"
        size="ExtraSmall"
        customStyles={{ icon: { fill: error }, pressed: {}, disabled: {} }}
        onPress={onRemove}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  // A long file name may break anywhere.
  name: { flex: 1, minWidth: 0 },
});
