import { type ReactNode, useContext, useLayoutEffect, useRef } from 'react';
import {
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { AppDynamicsMannager, useTheme } from '../context/quorvane-context';
import { Control } from '../control/control';
import type { ControlProps } from '../control/control-props';
import { DoublePressShield } from '../control/double-press-shield';
import { Icon } from '../icon/icon';
import { Text } from '../text/text';
import { namesTable } from '../theme/names-table';
import { TouchArea } from '../touch-area/touch-area';
import { CheckBoxContext } from './checkbox-group';

const CheckboxVariants = namesTable('standard', 'contained');
type CheckboxVariants = keyof typeof CheckboxVariants;

const CheckVariants = namesTable('regular', 'solid');
type CheckVariants = keyof typeof CheckVariants;

const checkIcons = { regular: 'Squarecheck', solid: 'SquareCheck' } as const;

export type CheckboxProps = Omit<ControlProps, 'children' | 'style' | 'onPress'> & {
  variant?: CheckboxVariants;
  checkVariant?: CheckVariants;
  colorSelect?: string;
  /** The box is checked while its group's list has this value. */
  value?: string;
  /** Of the label. */
  bold?: boolean;
  onPress?: (event: GestureResponderEvent, value?: string) => void;
  style?: StyleProp<ViewStyle>;
} & ({ label: ReactNode } | { label?: undefined; 'aria-label': string });

export function Checkbox({
  label,
  bold,
  value,
  variant = 'standard',
  checkVariant = 'solid',
  colorSelect = '#002F87',
  onPress,
  style,
  ...rest
}: CheckboxProps) {
  const { colors, sizes } = useTheme();
  const [list, setList] = useContext(CheckBoxContext);
  const lastPress = useRef<{ before: typeof list; after: typeof list }>(null);
  const checked = Boolean(value) && list?.includes(value as string) === true;

  // Some callers keep the list and answer a press with another `value` ("true", "false"). There, the
  // press's own change of the list is undone, or the next press would fail to check the box.
  useLayoutEffect(() => {
    if (lastPress.current && lastPress.current.after === list) setList(lastPress.current.before);
    lastPress.current = null;
  }, [value]);

  const press = (event: GestureResponderEvent) => {
    if (value) {
      const others = list?.filter((entry) => entry !== value) ?? [];
      const after = checked ? others : [...others, value];
      lastPress.current = { before: list, after };
      setList(after);
    }
    if (!onPress) return;
    AppDynamicsMannager.setSessionFrame(`NMB Checkbox onPress label: ${label}`);
    onPress(event, value);
  };

  return (
    <View style={[styles.outer, style]}>
      <Control
        role="checkbox"
        aria-checked={checked}
        {...rest}
        onPress={press}
        style={[styles.row, styles[variant]]}
      >
        <TouchArea />
        {checked ? (
          <Icon
            type={checkVariant}
            name={checkIcons[checkVariant]}
            {...sizes.icon.Little}
            fill={colorSelect}
          />
        ) : (
          <Icon
            type="regular"
            name="Square"
            {...sizes.icon.Little}
            fill={colors.neutralColors[400]}
          />
        )}
        {label !== undefined && (
          <Text
            variant="h4"
            bold={bold}
            style={[styles.label, checked && { color: colors.tonalitys.main[900] }]}
          >
            {label}
          </Text>
        )}
      </Control>
      <DoublePressShield />
    </View>
  );
}

const styles = StyleSheet.create({
  outer: { marginVertical: 7 },
  row: { flexGrow: 1, flexDirection: 'row', alignItems: 'center' },
  standard: {},
  contained: {
    paddingHorizontal: 15,
    paddingVertical: 13.5,
    borderRadius: 5,
    backgroundColor: '#f8f8f8',
  },
  label: { flexShrink: 1, paddingStart: 15 },
});
