import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { ModalWindow, type ModalWindowProps } from '@/platform/modal-window';
import { WindowTitle } from './window-title';

type WindowProps = ModalWindowProps & {
  /** Names the window in a browser while it has no title. */
  'aria-label': string;
};

/** Lies over everything else, and keeps keyboards and screen readers in it. */
export function Window({ onRequestClose, children, ...rest }: WindowProps) {
  const titleId = useId();
  return (
    <ModalWindow aria-labelledby={titleId} onRequestClose={onRequestClose} {...rest}>
      <View style={styles.whole} onAccessibilityEscape={onRequestClose as () => void}>
        <WindowTitle value={titleId}>{children}</WindowTitle>
      </View>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
