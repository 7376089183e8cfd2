import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/kit/icon-button/icon-button';
import { Text } from '@/kit/text/text';
import { openAddress } from '@/platform/links';
import { numberToDial } from './providers';

const dial = (phone: string) => openAddress(`tel:${numberToDial(phone)}`).catch(() => {});

export function PhoneRow({ phone, label }: { phone: string; label?: string }) {
  return (
    <View style={styles.row}>
      <Text style={styles.text}>
        {label && <Text bold>{`${label} `}</Text>}
        {phone}
      </Text>
      <IconButton
        aria-label={`Llamar al ${phone}`}
        type="regular"
        name="Phone"
        variant="outlined"
        size="ExtraSmall"
        onPress={() => dial(phone)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1 },
});
