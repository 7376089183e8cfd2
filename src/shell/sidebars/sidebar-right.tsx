import { ScrollView, StyleSheet, View } from 'react-native';
import { EnvironmentConfig } from '@/core/environment';
import { useTheme } from '@/kit/context/quorvane-context';
import { Icon } from '@/kit/icon/icon';
import { IconButton } from '@/kit/icon-button/icon-button';
import { Image } from '@/kit/image/image';
import { Text } from '@/kit/text/text';
import { handleSidebarAction } from '../menus/menu-actions';
import type { RemoteMenuEntry } from '../menus/menu-document';
import { readMenus, useMenus } from '../menus/menus-store';
import { usePhotoUserStore } from '../photo-user-store';
import { Loaded } from '../screen/loaded';
import { useLastVisit } from './last-visit';
import { MenuRow } from './menu-row';

/** Whoever can't reach the menu must still be able to leave. */
const WAY_OUT: RemoteMenuEntry = {
  title: 'Cerrar sesión',
  iconName: 'CerrarSesion',
  action: { type: 'closeSession' },
};

/** The profile menu. */
export function SidebarRight({ onClose }: { onClose: () => void }) {
  const { statusBar } = useTheme().colors.otherColors;
  const status = useMenus((menus) => menus.status);
  const data = useMenus((menus) => menus.right);
  const photo = usePhotoUserStore((state) => state.photo);
  const lastVisit = useLastVisit();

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
          aria-label="Cerrar el perfil"
          type="regular"
          name="Arrowright"
          size="ExtraSmall"
          bgColor="main"
          onPress={onClose}
        />
      </View>
      <View style={styles.photo}>
        {photo ? (
          <Image src={{ uri: photo }} style={[styles.portrait, { borderColor: statusBar }]} />
        ) : (
          <Icon type="decorative" name="AvatarDefault" width={80} height={80} />
        )}
      </View>
      <ScrollView style={styles.list}>
        <Loaded from={{ status, data, refetch: readMenus }}>
          {(entries) => entries.filter(({ visible }) => visible).map(row)}
        </Loaded>
        {status === 'error' && row(WAY_OUT)}
      </ScrollView>
      <View style={styles.footer}>
        <Text align="center" bold>
          Última visita:
        </Text>
        <Text align="center">{lastVisit ?? 'Cargando...'}</Text>
        <Text align="center">{EnvironmentConfig.VERSION_TEXT}</Text>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'flex-start', padding: 16 },
  photo: { alignItems: 'center', marginBottom: 16 },
  portrait: { width: 80, height: 80, borderRadius: 40, borderWidth: 4 },
  list: { flex: 1, paddingHorizontal: 16 },
  footer: { padding: 16, gap: 4 },
});
