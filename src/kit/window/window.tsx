import { useId } from 'react';
import { type ModalProps, StyleSheet, View } from 'react-native';
import { ModalWindow } from '@/platform/modal-window';
import { WindowTitle } from './window-title';

/** Without them an iPhone turns back to portrait whenever a window opens. */
const ALL_WAYS: ModalProps['supportedOrientations'] = [
  'portrait',
  'portrait-upside-down',
  'landscape',
];

type WindowProps = ModalProps & {
  /** Its name in a browser while it has no title, or for good. */
  'aria-label': string;
};

/** A window of the system's own over everything else, which keeps keyboards and screen readers in it. */
export function Window({ onRequestClose, children, ...rest }: WindowProps) {
  const titleId = useId();
  return (
    <ModalWindow
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      supportedOrientations={ALL_WAYS}
      aria-labelledby={titleId}
      onRequestClose={onRequestClose}
      {...rest}
    >
      <View style={styles.whole} onAccessibilityEscape={onRequestClose as () => void}>
        <WindowTitle value={titleId}>{children}</WindowTitle>
      </View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
