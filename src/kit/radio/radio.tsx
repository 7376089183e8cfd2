import { useContext } from 'react';
import {
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useTheme } from '../context/quorvane-context';
import { Control } from '../control/control';
import type { ControlProps } from '../control/control-props';
import { DoublePressShield } from '../control/double-press-shield';
import { Icon } from '../icon/icon';
import { Text } from '../text/text';
import { namesTable } from '../theme/names-table';
import { TouchArea } from '../touch-area/touch-area';
import { RadioContext } from './radio-group';

const RadioVariants = namesTable('standard', 'contained');
type RadioVariants = keyof typeof RadioVariants;

export type RadioProps<Value> = Omit<ControlProps, 'children' | 'style' | 'onPress'> & {
  label: string;
  value?: Value;
  variant?: RadioVariants;
  colorSelect?: string;
  sizeIcon?: number;
  onPress?: (event: GestureResponderEvent, value: Value) => void;
  style?: StyleProp<ViewStyle>;
};

export function Radio<Value>({
  label,
  value,
  variant = 'standard',
  colorSelect = '#0071CE',
  sizeIcon = 20,
  onPress,
  style,
  ...rest
}: RadioProps<Value>) {
  const { neutralColors } = useTheme().colors;
  const [selectedValue, select] = useContext(RadioContext);
  const selected = selectedValue === value;
  return (
    <View style={[styles.outer, style]}>
      <Control
        role="radio"
        aria-checked={selected}
        {...rest}
        onPress={(event) => {
          select(value);
          onPress?.(event, value as Value);
        }}
        style={[styles.row, styles[variant]]}
      >
        <TouchArea />
        <Icon
          type="regular"
          name={selected ? 'CircleDot' : 'Circle'}
          width={sizeIcon}
          height={sizeIcon}
          fill={selected ? colorSelect : neutralColors[400]}
        />
        <Text
          variant="h4"
          bold={selected}
          style={[styles.label, selected && { color: colorSelect }]}
        >
          {label}
        </Text>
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
  label: { flex: 1, minWidth: 0, paddingStart: 15 },
});
