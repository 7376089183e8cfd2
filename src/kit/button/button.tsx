import { cloneElement, type ReactElement } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTheme } from '../context/quorvane-context';
import { Control } from '../control/control';
import type { ControlProps } from '../control/control-props';
import { DoublePressShield } from '../control/double-press-shield';
import type { CaseTypes } from '../text/case-types';
import { Text } from '../text/text';
import { useTextScale } from '../text/text-scale';
import { namesTable } from '../theme/names-table';
import { TouchArea } from '../touch-area/touch-area';
import {
  type ButtonSize,
  containedButtonStyles,
  outlinedButtonStyles,
  textButtonStyles,
} from './button-styles';

export const ButtonVariants = namesTable('contained', 'outlined', 'text');
export type ButtonVariants = keyof typeof ButtonVariants;

const variantStyles = {
  contained: containedButtonStyles,
  outlined: outlinedButtonStyles,
  text: textButtonStyles,
};

type ButtonIcon = ReactElement<{ fill?: string }>;

export type ButtonProps = Omit<ControlProps, 'children' | 'style'> & {
  text: string | number;
  startIcon?: ButtonIcon;
  endIcon?: ButtonIcon;
  variant?: ButtonVariants;
  size?: ButtonSize;
  enablePressed?: boolean;
  caseType?: CaseTypes;
  style?: StyleProp<ViewStyle>;
};

export function Button({
  text,
  startIcon,
  endIcon,
  variant = 'contained',
  size = 'Medium',
  disabled = false,
  enablePressed = false,
  caseType = 'Title Case',
  style,
  ...rest
}: ButtonProps) {
  const theme = useTheme();
  const set = variantStyles[variant](theme, size);
  // The larger the letters, the narrower the padding beside them.
  const beside = { paddingHorizontal: set.button.paddingHorizontal / useTextScale() };
  const textStyle = [set.text, disabled && set.textDisabled];
  const iconColor = disabled ? set.textDisabled.color : set.text.color;
  return (
    <View style={styles.outer}>
      <Control
        disabled={disabled}
        {...rest}
        style={({ pressed }) => [
          set.button,
          beside,
          enablePressed && pressed && set.pressed,
          disabled && set.disabled,
          style,
        ]}
      >
        <TouchArea />
        <IconBox icon={startIcon} color={iconColor} />
        <Text variant="button" align="center" caseType={caseType} style={textStyle}>
          {text}
        </Text>
        <IconBox icon={endIcon} color={iconColor} />
      </Control>
      {/* Screens and sheets open at once, with a button of theirs where the last press was. */}
      <DoublePressShield />
    </View>
  );
}

function IconBox({ icon, color }: { icon?: ButtonIcon; color: string }) {
  const { sizes } = useTheme();
  if (!icon) return null;
  return (
    <View style={[sizes.icon.ExtraSmall, styles.icon]}>{cloneElement(icon, { fill: color })}</View>
  );
}

const styles = StyleSheet.create({
  outer: { alignItems: 'center', maxWidth: '100%' },
  icon: { marginHorizontal: 5 },
});
