import { StyleSheet, View } from 'react-native';
import type { RemoteMenuEntry } from '../menus/menu-document';
import { toggleSubmenu, useMenus } from '../menus/menus-store';
import { MenuRow } from './menu-row';
import { Appearing, UnfoldButton } from './unfolding';

interface MainMenuEntryProps {
  entry: RemoteMenuEntry;
  position: number;
  follow: (entry: RemoteMenuEntry) => void;
  followOption: (option: RemoteMenuEntry) => void;
}

/** An entry with its submenu, and the options that always show below it. */
export function MainMenuEntry({ entry, position, follow, followOption }: MainMenuEntryProps) {
  const isUnfolded = useMenus(({ unfolded }) => unfolded.includes(position));
  const { title, submenu = [], optionsNative = [] } = entry;
  return (
    <View>
      {title && (
        <MenuRow
          entry={entry}
          onPress={() => follow(entry)}
          hasLine={!isUnfolded}
          end={
            submenu.length > 0 && (
              <UnfoldButton
                title={title}
                isUnfolded={isUnfolded}
                onPress={() => toggleSubmenu(position)}
              />
            )
          }
        />
      )}
      {title &&
        isUnfolded &&
        submenu.map(
          (one, at) =>
            one.visible && (
              <Appearing key={one.title} position={at}>
                <MenuRow level="submenu" entry={one} onPress={() => follow(one)} />
              </Appearing>
            ),
        )}
      <View style={optionsNative.length > 0 && styles.options}>
        {optionsNative.map(
          (option, at) =>
            option.visible && (
              <MenuRow
                key={option.title}
                level="option"
                entry={option}
                hasLine={at < optionsNative.length - 1}
                onPress={() => followOption(option)}
              />
            ),
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ options: { marginTop: 14 } });
