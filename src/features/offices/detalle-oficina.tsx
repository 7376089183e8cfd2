import { StyleSheet, View } from 'react-native';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { Button } from '@/kit/button/button';
import { useTheme } from '@/kit/context/quorvane-context';
import { Fact } from '@/kit/fact/fact';
import { Icon } from '@/kit/icon/icon';
import { Text } from '@/kit/text/text';
import { Container } from '@/shell/container/container';
import { openRoute } from '@/shell/navigation';
import { press } from '@/shell/screen/press';
import { ScreenTitle } from '@/shell/screen/screen-title';
import { useScreenSheets } from '@/shell/screen/use-screen-sheets';
import { withParams } from '@/shell/screen/with-params';
import { type Place, placeOf } from './map-boot-data';
import { MapModal } from './map-modal';
import { reportOfficeEvent } from './office-events';
import { lastSearch, type OfficeWithServices } from './offices';

/** One office: where it is, what it does, and when. */
export const DetalleOficina = withParams<'DetalleOficina'>(
  'detalleOficina',
  'InicioDirectorioOficinas',
  OfficeDetail,
);

function OfficeDetail({ detalleOficina: office }: { detalleOficina: OfficeWithServices }) {
  const { main } = useTheme().colors.primaryColors;
  const place = placeOf(office);
  const { openSheet } = useScreenSheets();

  function openMap(at: Place) {
    reportOfficeEvent(FIREBASE_EVENTS.VIEW_OFFICE_MAP, {
      descripcion: 'Usuario solicitó ver mapa de oficina',
      oficina: office.nombreOficina,
      direccion: office.direccionOficina,
    });
    return openSheet(<MapModal office={office} place={at} />, false);
  }

  return (
    <Container
      subHeader={<ScreenTitle title="Detalle de oficinas" />}
      isButtom
      onPress={() => openRoute('listadoOficinas', lastSearch())}
    >
      <View style={styles.office}>
        <Text variant="h3" bold role="heading" style={{ color: main }}>
          {office.nombreOficina}
        </Text>
        <Fact boldLabel label="Dirección:" value={office.direccionOficina} />
        {place && (
          <Button
            text="Ver mapa"
            variant="outlined"
            startIcon={<Icon type="regular" name="Map" />}
            onPress={press(() => openMap(place))}
          />
        )}
        <Text variant="h4" bold role="heading">
          Servicios
        </Text>
        {office.services.map(({ codigoServicio, nombreServicio }) => (
          <Fact
            key={codigoServicio}
            boldLabel
            label={nombreServicio}
            value={office.HorariosOficina}
          />
        ))}
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({
  office: { gap: 20, paddingHorizontal: 20, paddingVertical: 24 },
});
