import { StyleSheet, View } from 'react-native';
import { Card, CardContent } from '@/kit/card/card';
import { useTheme } from '@/kit/context/quorvane-context';
import { FactText } from '@/kit/fact/fact';
import { List } from '@/kit/list/list';
import { Text } from '@/kit/text/text';
import { RowArrow } from '@/shell/lists/row-arrow';
import { goToHome, navigationRef, resetStackAndNavigate } from '@/shell/navigation';
import { DataScreen } from '@/shell/screen/data-screen';
import { ScreenTitle } from '@/shell/screen/screen-title';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { withParams } from '@/shell/screen/with-params';
import { type OfficeSearch, type OfficeWithServices, readOffices } from './offices';

/** The offices of a town. */
export const ListadoOficinas = withParams<'listadoOficinas'>(
  'municipality',
  'InicioDirectorioOficinas',
  OfficeList,
);

function OfficeList(search: OfficeSearch) {
  const offices = useScreenData({ load: () => readOffices(search), leave: goToHome });
  return (
    <DataScreen
      from={offices}
      empty="No encontramos oficinas en esta ciudad"
      subHeader={<ScreenTitle title="Listado de oficinas" />}
      isButtom
      onPress={() => resetStackAndNavigate('InicioDirectorioOficinas')}
    >
      {(found) => (
        <List style={styles.list}>
          {found.map((office) => (
            <OfficeCard key={office.codigoOficina} office={office} />
          ))}
        </List>
      )}
    </DataScreen>
  );
}

function OfficeCard({ office }: { office: OfficeWithServices }) {
  const { main } = useTheme().colors.primaryColors;
  return (
    <Card onPress={() => navigationRef.navigate('DetalleOficina', { detalleOficina: office })}>
      <CardContent row style={styles.card}>
        <View style={styles.texts}>
          <Text variant="h4" bold style={{ color: main }}>
            {office.nombreOficina}
          </Text>
          <FactText label="Dirección:" value={office.direccionOficina} />
        </View>
        <RowArrow />
      </CardContent>
    </Card>
  );
}

const styles = StyleSheet.create({
  list: { gap: 16, padding: 20 },
  card: { alignItems: 'center', gap: 12, padding: 20 },
  texts: { flex: 1, gap: 6 },
});
