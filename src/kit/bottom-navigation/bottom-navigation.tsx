import { createContext, type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppDynamicsMannager, useTheme } from '../context/quorvane-context';
import { Control } from '../control/control';
import { Icon } from '../icon/icon';
import type { RegularIcons, SolidIcons } from '../icon/icon-names';
import { useFollowedState } from '../state/followed-state';
import { useMediaQuery } from '../text/devices';
import { Text } from '../text/text';
import { useTextScale } from '../text/text-scale';
import { roles } from '../theme/theme';
import { TouchArea } from '../touch-area/touch-area';
import { type BottomNavigationVariant, navigationStyles } from './navigation-styles';

/** In points at normal text size; with less, the tabs stand in two rows. */
const ROOM_FOR_ONE_ROW = 300;
/** The same; with less, labels of several words stand in two lines. */
const ROOM_FOR_ONE_LINE = 550;

/** One route, or all the routes that a tab stands for. */
type TabValue = string | string[];

type Selection = { selected?: TabValue; select: (value?: TabValue) => void };

const SelectionContext = createContext<Selection>({ select: () => {} });

type BottomNavigationProps = {
  selected?: TabValue;
  variant?: BottomNavigationVariant;
  children?: ReactNode;
};

export function BottomNavigation({
  selected,
  variant = 'BottomNavigationV2',
  children,
}: BottomNavigationProps) {
  const [held, hold] = useFollowedState(selected);
  const { bar } = navigationStyles(useTheme(), variant, useMediaQuery().width);
  return (
    <SelectionContext value={{ selected: held, select: hold }}>
      <View role="tablist" style={[styles.bar, bar]}>
        {children}
      </View>
    </SelectionContext>
  );
}

type BottomNavigationActionProps = {
  label: string;
  value?: TabValue;
  iconRegular?: RegularIcons;
  iconSolid?: SolidIcons;
  onSelected?: (value?: TabValue) => void;
  variant?: BottomNavigationVariant;
};

export function BottomNavigationAction({
  label,
  value,
  iconRegular,
  iconSolid,
  onSelected,
  variant = 'BottomNavigationV2',
}: BottomNavigationActionProps) {
  const { selected, select } = useContext(SelectionContext);
  const theme = useTheme();
  const { width } = useMediaQuery();
  const scale = useTextScale();
  const set = navigationStyles(theme, variant, width);
  const isSelected = isTabSelected(value, selected);
  const icon = isSelected ? iconSolid : iconRegular;
  const room = width / scale;
  const isOneRow = room >= ROOM_FOR_ONE_ROW;

  const press = () => {
    select(value);
    if (!onSelected) return;
    AppDynamicsMannager.setSessionFrame(`NMB BottomNavigationAction onPress label: ${label}`);
    onSelected(value);
  };

  return (
    <Control
      role="tab"
      aria-label={label}
      aria-selected={isSelected}
      onPress={press}
      style={[
        styles.action,
        !isOneRow && styles.halfRow,
        set.action,
        isSelected && [styles.pill, { backgroundColor: roles.action }],
      ]}
    >
      <TouchArea />
      {icon && (
        <Icon
          type={isSelected ? 'solid' : 'regular'}
          name={icon}
          width={19}
          height={19}
          fill={isSelected ? set.selectedIcon : set.icon}
        />
      )}
      <Text
        bold={variant === 'BottomNavigation' && !isSelected}
        numberOfLines={scale > 1 ? undefined : linesFor(label)}
        ellipsizeMode="tail"
        style={[styles.label, set.label, isSelected && set.selectedLabel]}
      >
        {isOneRow && room < ROOM_FOR_ONE_LINE ? inTwoLines(label) : label}
      </Text>
    </Control>
  );
}

/** A selection of several routes never highlights a tab with a single one. */
function isTabSelected(value?: TabValue, selected?: TabValue) {
  if (!Array.isArray(value)) return value !== undefined && value === selected;
  return value.some((entry) => [selected].flat().includes(entry));
}

function linesFor(label: string) {
  return label.includes(' ') ? 2 : 1;
}

/** A text that wraps by itself takes all the width, and pushes its icon to the tab's edge. */
function inTwoLines(label: string) {
  return label.replace(/ (?=\S+$)/, '\n');
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', flexWrap: 'wrap' },
  action: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 50,
    paddingVertical: 4,
  },
  halfRow: { flexBasis: '50%' },
  // Keeps the icon off the round corners.
  pill: { paddingLeft: 4 },
  label: { fontSize: 11, lineHeight: 12, flexShrink: 1 },
});
