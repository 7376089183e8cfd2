import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Container } from '@/shell/container/container';
import { Pager } from '@/shell/lists/pager';
import { navigationRef } from '@/shell/navigation';
import { ScreenTitle } from '@/shell/screen/screen-title';
import type { PrestadorRecord } from './providers';
import { TarjetaPrestador } from './tarjeta-prestador';

const PER_PAGE = 10;

/** Whom a search has found. */
export function ListadoPrestadores() {
  const { prestadores } = useRoute().params as { prestadores: PrestadorRecord[] };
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
      withScroll={false}
    >
      <Pager
        data={prestadores}
        numItems={PER_PAGE}
        renderPagination={prestadores.length > PER_PAGE}
        renderItem={({ item }) => <TarjetaPrestador prestador={item} />}
        ItemSeparatorComponent={Gap}
        ListHeaderComponent={Gap}
      />
    </Container>
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({ gap: { height: 16 } });
