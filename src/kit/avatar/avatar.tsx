import { cloneElement, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '../context/quorvane-context';
import { Image, type ImageProps } from '../image/image';
import { namesTable } from '../theme/names-table';
import type { IconSizes } from '../theme/theme';

export const SizesAvatar = namesTable('extraSmall', 'little', 'medium', 'big');
export type SizesAvatar = keyof typeof SizesAvatar;

const sides: Record<SizesAvatar, number> = { extraSmall: 40, little: 60, medium: 100, big: 150 };

type AvatarProps = Omit<ImageProps, 'width' | 'height'> & {
  size?: SizesAvatar;
  /** The badge at the lower right. */
  icon?: ReactElement<{ size?: IconSizes }>;
};

export function Avatar({ size = 'medium', icon, style, ...rest }: AvatarProps) {
  const { colors } = useTheme();
  const side = { width: sides[size], height: sides[size] };
  const round = {
    ...side,
    borderRadius: 2 * sides[size],
    borderWidth: 2,
    borderColor: colors.neutralColors[200],
  };
  return (
    <View style={side}>
      <Image {...rest} style={[round, style]} />
      {icon && <View style={styles.badge}>{cloneElement(icon, { size: 'Medium' })}</View>}
    </View>
  );
}

const styles = StyleSheet.create({ badge: { position: 'absolute', bottom: -5, right: 3 } });
