import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/kit/button/button';
import { Card, CardContent } from '@/kit/card/card';
import { useTheme } from '@/kit/context/quorvane-context';
import { FactText } from '@/kit/fact/fact';
import { Icon } from '@/kit/icon/icon';
import { Text } from '@/kit/text/text';
import { DetailsButton } from '@/shell/lists/details-button';
import type { SecureDeviceView } from './secure-device-view';

interface SecureDeviceCardProps extends SecureDeviceView {
  onDelete: (macId: string) => void;
}

export function SecureDeviceCard({ onDelete, ...device }: SecureDeviceCardProps) {
  const { neutralColors } = useTheme().colors;
  const [isOpen, setOpen] = useState(false);
  const details = [
    ['Plataforma:', device.platform],
    ['Primer acceso:', device.registerDate],
    ['Ultima actualización:', device.updateDate],
    ['Dirección IP:', device.ip],
  ];
  return (
    <Card style={styles.card}>
      <CardContent>
        <View style={styles.row}>
          <Icon
            type="decorative"
            name={device.platform === 'APP' ? 'Movil' : 'Pc'}
            width={40}
            height={40}
          />
          <View style={styles.name}>
            <Text variant="h4" bold>
              {device.deviceName}
            </Text>
            <Text>{device.messageSession}</Text>
          </View>
          <DetailsButton
            aria-label={`Detalles de ${device.deviceName}`}
            isOpen={isOpen}
            onChange={setOpen}
          />
        </View>
        {isOpen && (
          <View style={[styles.details, { borderColor: neutralColors[300] }]}>
            <Text bold>{device.location}</Text>
            {details.map(([label, value]) => (
              <FactText key={label} label={label} value={value} />
            ))}
            <Button
              text="Eliminar dispositivo"
              aria-label={`Eliminar dispositivo ${device.deviceName}`}
              variant="outlined"
              caseType="noChange"
              style={styles.button}
              onPress={() => onDelete(device.macId)}
            />
          </View>
        )}
      </CardContent>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginVertical: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
  details: { gap: 6, marginTop: 16, paddingTop: 16, borderTopWidth: 1 },
  button: { marginTop: 12 },
});
