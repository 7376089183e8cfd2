import { ScrollView, StyleSheet, View } from 'react-native';
import { laterInSession } from '@/core/current-session';
import { EnvironmentConfig } from '@/core/environment';
import { Icon } from '@/kit/icon/icon';
import { IconButton } from '@/kit/icon-button/icon-button';
import { List } from '@/kit/list/list';
import { Text } from '@/kit/text/text';
import { handleSidebarNavigation } from '../menus/menu-actions';
import type { RemoteMenuEntry } from '../menus/menu-document';
import { useMenu } from '../menus/menus-store';
import { goToHome } from '../navigation';
import { Loaded } from '../screen/loaded';
import { useNavGuide } from '../tour/nav-guide';
import { MainMenuEntry } from './main-menu-entry';

const TOUR_DELAY_MS = 400;

/** The main menu. */
export function SidebarLeft({ onClose }: { onClose: () => void }) {
  const menu = useMenu('left');

  function follow({ action = {} }: RemoteMenuEntry) {
    handleSidebarNavigation(onClose, action.type, action.view, action.route);
  }

  function followOption(option: RemoteMenuEntry) {
    if (option.action?.type !== 'navigateGuied') return follow(option);
    goToHome();
    onClose();
    laterInSession(useNavGuide.getState().start, TOUR_DELAY_MS);
  }

  return (
    <>
      <View style={styles.header}>
        <Icon type="decorative" name="LogoMariposaFull" width={110} height={31} />
        <IconButton
          aria-label="Cerrar el menú"
          type="regular"
          name="Arrowback"
          size="ExtraSmall"
          bgColor="main"
          onPress={onClose}
        />
      </View>
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.list}>
          <Loaded from={menu}>
            {(entries) => (
              <List style={styles.close}>
                {entries.map(
                  (entry, position) =>
                    entry.visible && (
                      <MainMenuEntry
                        key={entry.title ?? position}
                        {...{ entry, position, follow, followOption }}
                      />
                    ),
                )}
              </List>
            )}
          </Loaded>
        </View>
        <Text align="center" style={styles.version}>
          {EnvironmentConfig.VERSION_TEXT}
        </Text>
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
  },
  // A phone on its side, or large letters, leave no room for a foot that stays.
  page: { flexGrow: 1 },
  list: { flexGrow: 1, paddingHorizontal: 16 },
  close: { gap: 0 },
  version: { padding: 16 },
});
