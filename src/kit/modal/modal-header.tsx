import { type ReactNode, useContext } from 'react';
import { View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useTheme } from '../context/quorvane-context';
import { Control } from '../control/control';
import { Icon } from '../icon/icon';
import { Text } from '../text/text';
import { TouchArea } from '../touch-area/touch-area';
import { useWindowTitle } from '../window/window-title';
import { ModalContext } from './modal';
import { modalStyles } from './modal-styles';

export type ModalHeaderProps = {
  title?: string;
  subtitle?: ReactNode;
  /** Drawn only under a subtitle. */
  searchInput?: ReactNode;
  icon?: ReactNode;
  center?: boolean;
  onPressClose?: () => void;
};

export function ModalHeader({
  title,
  subtitle,
  searchInput,
  icon,
  center,
  onPressClose,
}: ModalHeaderProps) {
  const theme = useTheme();
  const [state, setState] = useContext(ModalContext);
  const insets = useContext(SafeAreaInsetsContext);
  const styles = modalStyles(theme);
  const heading = useWindowTitle();
  return (
    <View style={state.fullScreen && { paddingTop: insets?.top }}>
      <View style={styles.icon}>{icon}</View>
      <View
        style={[
          styles.modalHeaderContainer,
          state.fullScreen && styles.modalHeaderContainerFullScreen,
        ]}
      >
        <View style={styles.flex1}>
          {title && (
            <Text
              bold
              variant="h3"
              role="heading"
              {...heading}
              style={[
                styles.modalHeaderTitle,
                state.fullScreen && styles.modalHeaderTitleFullScreen,
                center && styles.textAlignCenter,
              ]}
            >
              {title}
            </Text>
          )}
        </View>
        {onPressClose && (
          <Control
            aria-label="Cerrar"
            onPress={() => {
              onPressClose();
              setState({ ...state, open: !state.open });
            }}
          >
            <TouchArea />
            <Icon
              name="Close"
              {...theme.sizes.icon.ExtraSmall}
              fill={theme.colors.neutralColors[600]}
            />
          </Control>
        )}
      </View>
      {subtitle && (
        <View style={styles.modalHeaderSubtitleContainer}>
          {subtitle}
          {searchInput}
        </View>
      )}
    </View>
  );
}
