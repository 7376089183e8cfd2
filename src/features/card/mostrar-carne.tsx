import { StyleSheet } from 'react-native';
import { pictureAddress } from '@/core/base64';
import { Button } from '@/kit/button/button';
import { Image } from '@/kit/image/image';
import { Text } from '@/kit/text/text';
import { useAlertStore } from '@/shell/alert-store';
import { Container } from '@/shell/container/container';
import { useFrameRoom } from '@/shell/frame-sizes';
import { Pager } from '@/shell/lists/pager';
import { navigationRef } from '@/shell/navigation';
import { press } from '@/shell/screen/press';
import { ScreenTitle } from '@/shell/screen/screen-title';
import { withParams } from '@/shell/screen/with-params';
import { type CardRecord, generarDescargaCarneDigital } from './member-card';

const PER_PAGE = 4;
/** As on a small phone that is held upright. Nobody could read a lower card. */
const READABLE = 180;

export interface CardsParams {
  imagenes: CardRecord[];
}

/** A member card to be shown at the desk, and to be kept. */
export const MostrarCarne = withParams<'MostrarCarne'>('imagenes', 'MiCarne', Cards);

function Cards({ imagenes }: CardsParams) {
  // At a desk a phone often lies on its side.
  const maxHeight = Math.max(useFrameRoom(), READABLE);

  async function save() {
    await generarDescargaCarneDigital(imagenes);
    useAlertStore.getState().showAlert({ messageId: 'downloadCarne' });
  }

  return (
    <Container subHeader={<ScreenTitle title="Mi Carné" />} isButtom onPress={navigationRef.goBack}>
      <Pager
        data={imagenes}
        numItems={PER_PAGE}
        renderPagination={imagenes.length > PER_PAGE}
        renderItem={({ item: { identification, image } }) => (
          <Image
            src={{ uri: pictureAddress('png', image) }}
            alt={`Carné del documento ${identification}`}
            style={[styles.card, { maxHeight }]}
          />
        )}
        ListEmptyComponent={
          <Text variant="h4" align="center">
            No hay un carné para esta persona.
          </Text>
        }
        afterPager={
          imagenes.length > 0 && (
            <Button text="Descargar" onPress={press(save, navigationRef.goBack)} />
          )
        }
        contentContainerStyle={styles.list}
      />
    </Container>
  );
}

const styles = StyleSheet.create({
  list: { paddingTop: 20, paddingHorizontal: 20 },
  // Of the shape of a bank card; a picture of another shape shows whole, too.
  card: {
    width: '100%',
    aspectRatio: 1.586,
    alignSelf: 'center',
    marginBottom: 16,
    resizeMode: 'contain',
  },
});
