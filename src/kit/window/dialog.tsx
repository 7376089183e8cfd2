import { useRef } from 'react';
import { View, type ViewProps } from 'react-native';
import { useDialogFocus } from '@/platform/dialog-focus';

type DialogProps = ViewProps & {
  'aria-label': string;
  /** For one that the member may send away. */
  onClose?: () => void;
};

/** What opens over a part of the screen, where a window of its own would cover too much. */
export function Dialog({ onClose, ...rest }: DialogProps) {
  const box = useRef<View>(null);
  useDialogFocus(box, onClose);
  return (
    <View
      ref={box}
      role="dialog"
      aria-modal
      accessibilityViewIsModal
      onAccessibilityEscape={onClose}
      {...rest}
    />
  );
}
