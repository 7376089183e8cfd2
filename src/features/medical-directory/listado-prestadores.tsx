import { StyleSheet } from 'react-native';
import { Container } from '@/shell/container/container';
import { Pager } from '@/shell/lists/pager';
import { navigationRef } from '@/shell/navigation';
import { ScreenTitle } from '@/shell/screen/screen-title';
import { withParams } from '@/shell/screen/with-params';
import type { PrestadorRecord } from './providers';
import { TarjetaPrestador } from './tarjeta-prestador';

const PER_PAGE = 10;

/** Whom a search has found. */
export const ListadoPrestadores = withParams<'listadoPrestadoresServicios'>(
  'prestadores',
  'InicioDirectorio',
  ProviderList,
);

function ProviderList({ prestadores }: { prestadores: PrestadorRecord[] }) {
  return (
    <Container
      subHeader={
        <ScreenTitle
          title="Listado de prestadores"
          text="Los resultados dependen del plan que tienes."
        />
      }
      isButtom
      onPress={navigationRef.goBack}
    >
      <Pager
        data={prestadores}
        numItems={PER_PAGE}
        renderPagination={prestadores.length > PER_PAGE}
        renderItem={({ item }) => <TarjetaPrestador prestador={item} />}
        contentContainerStyle={styles.list}
      />
    </Container>
  );
}

const styles = StyleSheet.create({
  list: { gap: 16, paddingHorizontal: 20, paddingTop: 24 },
});
