import { Icon } from '@/kit/icon/icon';
import type { RegularIcons } from '@/kit/icon/icon-names';
import { Input, type InputProps } from '@/kit/text-input/text-input';

type Fixed = 'variant' | 'editable' | 'endIcon' | 'onPressContainer';

interface PickedFieldProps extends Omit<InputProps, Fixed | 'onPress'> {
  icon?: RegularIcons;
  /** Puts the icon at the field's start. */
  iconFirst?: boolean;
  onPress?: InputProps['onPressContainer'];
}

/** A press opens the list, the calendar or the clock that fills it. */
export const PickedField = ({
  icon = 'ChevronDown',
  iconFirst,
  onPress,
  ...field
}: PickedFieldProps) => (
  <Input
    {...field}
    {...{
      [iconFirst ? 'startIcon' : 'endIcon']: (
        <Icon type="regular" name={icon} width={16} height={16} />
      ),
    }}
    variant="outlined"
    editable={false}
    onPressContainer={onPress}
  />
);
