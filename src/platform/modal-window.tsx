import { useLayoutEffect, useState } from 'react';
import { Modal, type ModalProps, Platform } from 'react-native';

const LEAVING_MS = 500;
export const lastWindow = { closedAt: Number.NEGATIVE_INFINITY };

/** Whether a window that is wanted may open now. Without an animation it leaves at once. */
function useTurn(isWanted: boolean, animationType: ModalProps['animationType']): boolean {
  const [isOpen, setOpen] = useState(false);
  useLayoutEffect(() => {
    if (!isWanted) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const wait = lastWindow.closedAt + LEAVING_MS - Date.now();
    if (wait > 0) timer = setTimeout(() => setOpen(true), wait);
    else setOpen(true);
    return () => {
      clearTimeout(timer);
      setOpen(false);
      if (animationType !== 'none') lastWindow.closedAt = Date.now();
    };
  }, [isWanted]);
  return isWanted && (isOpen || Platform.OS !== 'ios');
}

/**
 * A window over the application. On an iPhone one that opens while another is still leaving never
 * shows, or stays as an invisible layer that takes every touch: there it waits for its turn.
 */
export function ModalWindow({ visible = true, animationType = 'none', ...props }: ModalProps) {
  const isOpen = useTurn(visible, animationType);
  return <Modal {...props} animationType={animationType} visible={isOpen} />;
}
