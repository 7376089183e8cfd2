import { StyleSheet, View } from 'react-native';
import { capitalizeFirstLetter } from '@/core/text';
import { Card, CardContent } from '@/kit/card/card';
import { useTheme } from '@/kit/context/quorvane-context';
import { Divider } from '@/kit/divider/divider';
import { FactText } from '@/kit/fact/fact';
import { IconButton } from '@/kit/icon-button/icon-button';
import { Text } from '@/kit/text/text';
import { goTo } from '@/shell/navigation';
import { PhoneRow } from './phone-row';
import { type PrestadorRecord, readPhones } from './providers';

export function TarjetaPrestador({ prestador }: { prestador: PrestadorRecord }) {
  const { primaryColors } = useTheme().colors;
  const { nombrePrestador, nombreEspecialidad, direccion, telefono } = prestador;
  return (
    <Card>
      <CardContent style={styles.card}>
        <Text variant="h4" bold role="heading" style={{ color: primaryColors.main }}>
          {capitalizeFirstLetter(nombrePrestador)}
        </Text>
        <Divider isPale />
        <View style={styles.row}>
          <Text bold caseType="Capitalize" style={styles.text}>
            {nombreEspecialidad}
          </Text>
          <IconButton
            aria-label={`Ver las especialidades de ${nombrePrestador}`}
            type="regular"
            name="Plus"
            size="ExtraSmall"
            onPress={() =>
              goTo('detallePrestador', { prestador, especialidadSeleccionada: nombreEspecialidad })
            }
          />
        </View>
        <FactText label="Dirección:" value={direccion} caseType="Capitalize" />
        {readPhones(telefono).map((phone) => (
          <PhoneRow key={phone} label="Teléfono:" phone={phone} />
        ))}
      </CardContent>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 20 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1 },
});
