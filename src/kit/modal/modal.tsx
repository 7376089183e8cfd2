import { createContext, type ReactNode, useContext, useState } from 'react';
import { type ModalProps as PlatformModalProps, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useKeyboardHeight } from '@/platform/keyboard';
import { AppDynamicsMannager, useTheme } from '../context/quorvane-context';
import { DoublePressShield } from '../control/double-press-shield';
import { namesTable } from '../theme/names-table';
import { Backdrop } from '../window/backdrop';
import { Window } from '../window/window';
import { modalStyles, stylesV2 } from './modal-styles';

export const animationTypes = namesTable('none', 'slide', 'fade');

type ModalState = { open: boolean; fullScreen: boolean; halfscreen?: boolean };

/** What the pieces inside a modal read and change; they also work without one. */
export const ModalContext = createContext<[ModalState, (state: ModalState) => void]>([
  { open: false, fullScreen: false },
  () => undefined,
]);

export type ModalProps = Omit<PlatformModalProps, 'visible' | 'onRequestClose'> & {
  /** May change later, unlike `fullScreen` and `halfscreen`. */
  open?: boolean;
  fullScreen?: boolean;
  halfscreen?: boolean;
  // biome-ignore lint/suspicious/noExplicitAny: a press or the system's back, each with its event.
  onRequestClose?: (...event: any[]) => void;
  /** For a modal without a button that closes it. */
  closeLabel?: string;
  appDynamics?: { moreData?: string };
  children?: ReactNode;
};

export function Modal({
  open = false,
  fullScreen = false,
  halfscreen = false,
  onRequestClose,
  closeLabel,
  appDynamics,
  children,
  ...rest
}: ModalProps) {
  const theme = useTheme();
  const insets = useContext(SafeAreaInsetsContext);
  const keyboard = useKeyboardHeight();
  const [state, setState] = useState<ModalState>({ open, fullScreen, halfscreen });
  const [followedOpen, setFollowedOpen] = useState(open);
  if (open !== followedOpen) {
    setFollowedOpen(open);
    setState({ ...state, open });
  }

  const styles = modalStyles(theme);
  const { container, modalContainer } = state.halfscreen ? stylesV2(theme) : styles;
  const isCard = !state.fullScreen && !state.halfscreen;
  const bars = Math.max(insets?.top ?? 0, insets?.bottom ?? 0);

  const requestClose = (...event: unknown[]) => {
    if (!onRequestClose) return;
    const detail = appDynamics?.moreData ? `moreData: ${appDynamics.moreData}` : '';
    AppDynamicsMannager.setSessionFrame(`NMB Modal onRequestClose ${detail}`);
    onRequestClose(...event);
  };

  return (
    <Window
      aria-label="Aviso"
      animationType={state.fullScreen ? 'slide' : 'fade'}
      visible={state.open}
      onRequestClose={requestClose}
      {...rest}
    >
      <ModalContext value={[state, setState]}>
        <View
          style={[
            container,
            state.fullScreen && styles.containerFullscreen,
            isCard && { paddingVertical: Math.max(bars, styles.container.padding) },
            keyboard > 0 && { paddingBottom: keyboard },
          ]}
        >
          {/* Beside the card, not around it: a touch on the card never gets here. */}
          <Backdrop closeLabel={closeLabel} onPress={requestClose} />
          <View style={[modalContainer, state.fullScreen && styles.modalContainerFullScreen]}>
            {children}
            {!isCard && <View style={{ height: insets?.bottom }} />}
          </View>
          <DoublePressShield />
        </View>
      </ModalContext>
    </Window>
  );
}
