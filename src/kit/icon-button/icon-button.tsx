/*
 * Draws a pressable round glyph and reports a press to AppDynamicsMannager before the caller's
 * handler runs. The colours come from the set named by bgColor and variant, or from customStyles,
 * and are laid over the shared round shape. The glyph's own colour is passed to Icon separately,
 * because it is not inherited from the style of the control.
 */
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
import type { IconName, IconTypes } from '../icon/icon-names';
import { namesTable } from '../theme/names-table';
import type { IconSizes } from '../theme/theme';
import { TouchArea } from '../touch-area/touch-area';
import { type BgColors, type IconButtonColorSet, iconButtonStyles, roundStyle } from './color-sets';

export const IconButtonVariants = namesTable('contained', 'outlined');
export type IconButtonVariants = keyof typeof IconButtonVariants;

export type IconButtonProps = Omit<ControlProps, 'children' | 'style'> & {
  /** What the button does: a picture says nothing to a screen reader. */
  'aria-label': string;
  name: IconName;
  type?: IconTypes;
  size?: IconSizes;
  variant?: IconButtonVariants;
  bgColor?: BgColors;
  /**
   * Replaces the named set in all three states at once, without merging, apart from a missing
   * fill.
   */
  customStyles?: IconButtonColorSet;
  style?: StyleProp<ViewStyle>;
};

export function IconButton({
  name,
  type = 'solid',
  size = 'Medium',
  variant = 'contained',
  bgColor = 'primary',
  customStyles,
  disabled = false,
  style,
  onPress,
  ...rest
}: IconButtonProps) {
  const theme = useTheme();
  // Needed even with customStyles, as the source of a missing fill: custom colours without one on
  // a disabled primary button give a grey[300] glyph.
  const set = iconButtonStyles(theme, bgColor, variant === 'outlined');
  const look = customStyles ?? set;
  // Pressing is left out, so the glyph keeps its colour while the button is held.
  const state = disabled ? 'disabled' : 'icon';

  // Reports first, so the label is recorded even if the handler throws. When there is no onPress
  // the Control gets no handler, and nothing is reported.
  const press = (event: GestureResponderEvent) => {
    AppDynamicsMannager.setSessionFrame(`NMB IconButton onPress name: ${name}`);
    onPress?.(event);
  };

  // In the style list later entries win: disabled overrides pressed and the normal look, and the
  // caller's style overrides them all.
  return (
    <View style={styles.outer}>
      <Control
        disabled={disabled}
        onPress={onPress && press}
        {...rest}
        style={({ pressed }) => [
          roundStyle,
          look.icon,
          pressed && look.pressed,
          disabled && look.disabled,
          style,
        ]}
      >
        <TouchArea />
        <Icon
          name={name}
          type={type}
          {...theme.sizes.icon[size]}
          fill={look[state].fill || set[state].fill}
        />
      </Control>
      <DoublePressShield />
    </View>
  );
}

/**
 * Centring keeps the control from being stretched to the full width of the column, which would
 * turn the circle into a bar.
 */
const styles = StyleSheet.create({ outer: { alignItems: 'center' } });
