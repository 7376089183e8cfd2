import { StyleSheet, View } from 'react-native';
import { capitalizeFirstLetter } from '@/core/text';
import { Card, CardContent } from '@/kit/card/card';
import { useTheme } from '@/kit/context/quorvane-context';
import { Text } from '@/kit/text/text';
import { Container } from '@/shell/container/container';
import { RowArrow } from '@/shell/lists/row-arrow';
import { goTo, navigationRef } from '@/shell/navigation';
import { ScreenTitle } from '@/shell/screen/screen-title';
import { withParams } from '@/shell/screen/with-params';
import { compareTexts, type PrestadorRecord } from './providers';

export interface ProviderParams {
  prestador: PrestadorRecord;
  /** The speciality that the provider was found for: it stands first. */
  especialidadSeleccionada?: string;
}

function specialitiesInOrder({ prestador, especialidadSeleccionada }: ProviderParams) {
  const all = [...(prestador.especialidades ?? [])];
  all.sort((one, other) => compareTexts(one.nombre, other.nombre));
  const selected = all.findIndex(({ nombre }) => nombre === especialidadSeleccionada);
  if (selected > 0) all.unshift(...all.splice(selected, 1));
  return all;
}

/** What a provider offers. */
export const DetallePrestador = withParams<'detallePrestador'>(
  'prestador',
  'InicioDirectorio',
  Provider,
);

function Provider(params: ProviderParams) {
  const { prestador } = params;
  const { main } = useTheme().colors.primaryColors;
  return (
    <Container
      subHeader={<ScreenTitle title={capitalizeFirstLetter(prestador.nombrePrestador)} />}
      isButtom
      onPress={navigationRef.goBack}
    >
      <View style={styles.list}>
        <Text variant="h3" bold align="center" role="heading" style={{ color: main }}>
          Selecciona la especialidad del servicio
        </Text>
        {specialitiesInOrder(params).map((especialidad, at) => (
          <Card
            // biome-ignore lint/suspicious/noArrayIndexKey: one speciality may be given at two places
            key={at}
            onPress={() => goTo('detalleEspecialidad', { especialidad, prestador })}
          >
            <CardContent row style={styles.row}>
              <Text variant="h4" caseType="Capitalize" style={styles.name}>
                {especialidad.nombre}
              </Text>
              <RowArrow />
            </CardContent>
          </Card>
        ))}
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({
  list: { gap: 16, paddingHorizontal: 20, paddingVertical: 24 },
  row: { alignItems: 'center', gap: 12, padding: 20 },
  name: { flex: 1 },
});
