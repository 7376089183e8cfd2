import { StyleSheet } from 'react-native';
import { Card, CardContent } from '@/kit/card/card';
import { useTheme } from '@/kit/context/quorvane-context';
import { Icon } from '@/kit/icon/icon';
import { Text } from '@/kit/text/text';

export function DeletionCard({ onPress }: { onPress: () => void }) {
  const { error } = useTheme().colors.semanticColors;
  return (
    <Card onPress={onPress} style={{ borderColor: error }}>
      <CardContent style={styles.row}>
        <Icon type="regular" name="Trash" width={20} height={20} fill={error} />
        <Text variant="h4" bold style={{ color: error }}>
          Eliminar cuenta
        </Text>
      </CardContent>
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 20 },
});
