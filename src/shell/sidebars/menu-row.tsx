import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/kit/context/quorvane-context';
import { Control } from '@/kit/control/control';
import { Icon } from '@/kit/icon/icon';
import { Text } from '@/kit/text/text';
import { getIconName } from '../menus/icon-names';
import type { RemoteMenuEntry } from '../menus/menu-document';

interface MenuRowProps {
  entry: RemoteMenuEntry;
  onPress: () => void;
  level?: 'entry' | 'profile' | 'submenu' | 'option';
  hasLine?: boolean;
  /** A control of its own at the row's end. */
  end?: ReactNode;
}

export function MenuRow({ entry, onPress, level = 'entry', hasLine = true, end }: MenuRowProps) {
  const { primaryColors, secondaryColors, neutralColors } = useTheme().colors;
  const icon = getIconName(entry.iconName);
  const color = {
    entry: primaryColors.main,
    profile: primaryColors.main,
    submenu: secondaryColors.main,
    option: neutralColors[600],
  }[level];
  return (
    <View style={[styles.row, hasLine && styles.line, { borderColor: neutralColors[300] }]}>
      <Control onPress={onPress} style={[styles.entry, level === 'submenu' && styles.indented]}>
        {icon && <Icon type="decorative" name={icon} width={26} height={28} />}
        <Text
          variant={level === 'option' ? 'body' : 'h4'}
          bold={level === 'profile'}
          wholeWords
          style={[styles.title, { color }]}
        >
          {entry.title}
        </Text>
      </Control>
      {end}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  line: { borderBottomWidth: 1 },
  entry: {
    flex: 1,
    minHeight: 52,
    paddingVertical: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
  },
  indented: { paddingLeft: 48, minHeight: 44 },
  title: { flex: 1, minWidth: 0 },
});
