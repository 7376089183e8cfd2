import { StyleSheet, View } from 'react-native';
import { Icon } from '@/kit/icon/icon';
import { IconButton } from '@/kit/icon-button/icon-button';
import { Text } from '@/kit/text/text';
import { Input } from '@/kit/text-input/text-input';

interface FileFieldProps {
  placeholder: string;
  /** Which files are taken. It stays below an error, which it may explain. */
  hint: string;
  errorText?: string;
  icon: 'Paperclip' | 'Plus';
  disabled: boolean;
  onPress: () => void;
}

/** Opens the picker for one more file. */
export function FileField({ hint, icon, disabled, onPress, ...field }: FileFieldProps) {
  return (
    <>
      <View style={styles.row}>
        <View style={styles.grow}>
          <Input
            {...field}
            variant="outlined"
            editable={false}
            disabled={disabled}
            startIcon={<Icon type="regular" name="Paperclip" width={16} height={16} />}
            onPressContainer={disabled ? undefined : onPress}
          />
        </View>
        <IconButton
          aria-label="Agregar un archivo"
          type="regular"
          name={icon}
          size="ExtraSmall"
          disabled={disabled}
          style={styles.button}
          onPress={onPress}
        />
      </View>
      <Text>{hint}</Text>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  grow: { flex: 1, minWidth: 0 },
  button: { marginTop: 7 },
});
