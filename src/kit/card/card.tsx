import { isValidElement, type ReactElement, type ReactNode } from 'react';
import {
  type GestureResponderEvent,
  type LayoutChangeEvent,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { AppDynamicsMannager, useTheme } from '../context/quorvane-context';
import { Text } from '../text/text';
import { PressBox } from '../touch-area/press-box';
import { cardStyles, headerStyles } from './card-styles';

type CardProps = {
  onPress?: (event: GestureResponderEvent) => void;
  onLayout?: (event: LayoutChangeEvent) => void;
  style?: StyleProp<ViewStyle>;
  appDynamics?: { moreData?: string };
  'aria-label'?: string;
  children?: ReactNode;
};

export function Card({ onPress, style, appDynamics, ...rest }: CardProps) {
  const { container } = cardStyles(useTheme());

  const press = (event: GestureResponderEvent) => {
    const moreData = appDynamics?.moreData;
    const detail = moreData ? `moreData: ${moreData}` : '';
    AppDynamicsMannager.setSessionFrame(`NMB Card onPress ${detail}`);
    onPress?.(event);
  };

  return <PressBox onPress={onPress && press} style={[container, style]} {...rest} />;
}

type CardHeaderProps = {
  title?: string | ReactElement;
  tag?: ReactElement;
  action?: ReactElement;
  styles?: { container?: ViewStyle; title?: TextStyle };
};

export function CardHeader({ title, tag, action, styles }: CardHeaderProps) {
  const theme = useTheme();
  const { flex1, tagContainer } = cardStyles(theme);
  const header = headerStyles(theme, styles);
  return (
    <View style={header.container}>
      <View style={flex1}>
        {tag && <View style={tagContainer}>{tag}</View>}
        <View style={flex1}>
          {typeof title === 'string' && <Text style={header.title}>{title}</Text>}
          {isValidElement(title) && title}
        </View>
      </View>
      {action}
    </View>
  );
}

type CardContentProps = {
  row?: boolean;
  center?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export function CardContent({ row = false, center = false, style, children }: CardContentProps) {
  const styles = cardStyles(useTheme());
  return (
    <View style={[styles.cardContent, row && styles.row, center && styles.center, style]}>
      {children}
    </View>
  );
}

export function CardActions({ children }: { children?: ReactNode }) {
  return <View style={cardStyles(useTheme()).cardContent}>{children}</View>;
}
