import type { ReactNode } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import { useTheme } from '../context/quorvane-context';
import { Icon } from '../icon/icon';
import { Text } from '../text/text';
import { PressBox } from '../touch-area/press-box';
import { TouchArea } from '../touch-area/touch-area';
import { type AppBarStyles, type AppBarVariant, appBarStyles } from './app-bar-styles';

type AppBarProps = {
  variant?: AppBarVariant;
  onLayout?: (event: LayoutChangeEvent) => void;
  children?: ReactNode;
};

export function AppBar({ variant = 'AppBarSelector', onLayout, children }: AppBarProps) {
  const styles = appBarStyles[variant](useTheme());
  return (
    <View style={styles.container} onLayout={onLayout}>
      {children}
    </View>
  );
}

type SelectorProps = {
  title: string;
  subtitle: string;
  informativeText?: boolean;
  onPress?: () => void;
  withIconMenu?: boolean;
};

export function AppBarSelector({
  variant = 'AppBarSelector',
  ...props
}: SelectorProps & { variant?: AppBarVariant }) {
  const styles = appBarStyles[variant](useTheme());
  return (
    <Selector
      {...props}
      styles={styles}
      withLogo={variant === 'AppBarSelector'}
      chevron={{ width: 13.51, height: 7.25 }}
    />
  );
}

export function AppBarSelectorV2(props: SelectorProps) {
  const styles = appBarStyles.AppBarSelectorV2(useTheme());
  return (
    <Selector
      {...props}
      styles={{ ...styles, subTitle: styles.text }}
      chevron={{ width: 24, height: 24 }}
    />
  );
}

export function AppBarTitle({ title }: { title: string }) {
  const styles = appBarStyles.AppBarSelector(useTheme());
  return (
    <View style={styles.containerText}>
      <Text role="heading" variant="h3" bold style={styles.text}>
        {title}
      </Text>
    </View>
  );
}

function Selector({
  title,
  subtitle,
  informativeText,
  onPress,
  withIconMenu = false,
  styles,
  withLogo = false,
  chevron,
}: SelectorProps & {
  styles: AppBarStyles;
  withLogo?: boolean;
  chevron: { width: number; height: number };
}) {
  const { white } = useTheme().colors.commonColors;
  return (
    <View style={styles.containerText}>
      <View style={informativeText && styles.containerChildren}>
        <PressBox onPress={onPress} style={styles.containerSelector}>
          {onPress && <TouchArea />}
          {withLogo && (
            <View style={styles.icon}>
              <Icon type="decorative" name="LogoMariposa" fill={white} height={35} />
            </View>
          )}
          <View style={styles.inMiddle}>
            <Text bold numberOfLines={2} style={styles.text}>
              {title}
            </Text>
            <Text style={styles.subTitle}>{subtitle}</Text>
          </View>
          <View style={styles.chevronDown}>
            {withIconMenu && <Icon type="regular" name="ChevronDown" fill={white} {...chevron} />}
          </View>
        </PressBox>
      </View>
    </View>
  );
}
