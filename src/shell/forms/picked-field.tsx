import { Icon } from '@/kit/icon/icon';
import type { RegularIcons } from '@/kit/icon/icon-names';
import { Input, type InputProps } from '@/kit/text-input/text-input';

type Fixed = 'variant' | 'editable' | 'endIcon' | 'onPressContainer';

interface PickedFieldProps extends Omit<InputProps, Fixed | 'onPress'> {
  /** At the field's end; null for none. */
  icon?: RegularIcons | null;
  onPress?: InputProps['onPressContainer'];
}

/** A press opens the list, the calendar or the clock that fills it. */
export const PickedField = ({ icon = 'ChevronDown', onPress, ...field }: PickedFieldProps) => (
  <Input
    {...field}
    variant="outlined"
    editable={false}
    endIcon={icon && <Icon type="regular" name={icon} width={16} height={16} />}
    onPressContainer={onPress}
  />
);
