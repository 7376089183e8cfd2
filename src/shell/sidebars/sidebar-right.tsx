import { ScrollView, StyleSheet, View } from 'react-native';
import { EnvironmentConfig } from '@/core/environment';
import { useTheme } from '@/kit/context/quorvane-context';
import { Fact } from '@/kit/fact/fact';
import { Icon } from '@/kit/icon/icon';
import { IconButton } from '@/kit/icon-button/icon-button';
import { Image } from '@/kit/image/image';
import { List } from '@/kit/list/list';
import { Text } from '@/kit/text/text';
import { handleSidebarAction } from '../menus/menu-actions';
import type { RemoteMenuEntry } from '../menus/menu-document';
import { useMenu } from '../menus/menus-store';
import { usePhotoUserStore } from '../photo-user-store';
import { Loaded } from '../screen/loaded';
import { useLastVisit } from './last-visit';
import { MenuRow } from './menu-row';

/** For a menu that lacks it or is still to come: the member can always log out. */
const WAY_OUT: RemoteMenuEntry = {
  title: 'Cerrar sesión',
  iconName: 'CerrarSesion',
  action: { type: 'closeSession' },
};

/** The profile menu. */
export function SidebarRight({ onClose }: { onClose: () => void }) {
  const { statusBar } = useTheme().colors.otherColors;
  const { data, ...menu } = useMenu('right');
  const photo = usePhotoUserStore((state) => state.photo);
  const lastVisit = useLastVisit();
  const shown = data.filter(({ title, visible }) => title && visible);
  const canLeave = shown.some(({ action }) => action?.type === WAY_OUT.action?.type);

  const row = (entry: RemoteMenuEntry) => (
    <MenuRow
      key={entry.title}
      level="profile"
      entry={entry}
      onPress={() => handleSidebarAction(onClose, entry)}
    />
  );
  return (
    <>
      <View style={styles.header}>
        <IconButton
          aria-label="Cerrar el menú de tu perfil"
          type="regular"
          name="Arrowright"
          size="ExtraSmall"
          bgColor="main"
          onPress={onClose}
        />
      </View>
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.photo}>
          {photo ? (
            <Image src={{ uri: photo }} style={[styles.portrait, { borderColor: statusBar }]} />
          ) : (
            <Icon type="decorative" name="AvatarDefault" width={80} height={80} />
          )}
        </View>
        <View style={styles.list}>
          <Loaded from={{ ...menu, data: shown }}>
            {(entries) => <List style={styles.close}>{entries.map(row)}</List>}
          </Loaded>
          {!canLeave && row(WAY_OUT)}
        </View>
        <View style={styles.footer}>
          <Fact
            boldLabel
            label="Última visita:"
            value={lastVisit ?? 'Cargando...'}
            align="center"
            style={styles.visit}
          />
          <Text align="center">{EnvironmentConfig.VERSION_TEXT}</Text>
        </View>
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'flex-start', padding: 16 },
  photo: { alignItems: 'center', marginBottom: 16 },
  portrait: { width: 80, height: 80, borderRadius: 40, borderWidth: 4 },
  page: { flexGrow: 1 },
  list: { flexGrow: 1, paddingHorizontal: 16 },
  close: { gap: 0 },
  footer: { padding: 16, gap: 4 },
  visit: { gap: 4 },
});
