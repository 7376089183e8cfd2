import type { ReactNode } from 'react';
import { Modal, type ModalProps } from 'react-native';
import { useTurn } from './window-turn';

export type ModalWindowProps = ModalProps & {
  /** Nothing that opens later covers it. */
  isUrgent?: boolean;
};

/**
 * A window over the application and over whatever is open. It is built anew each time: a browser
 * shows its windows in the order in which they were built.
 */
export function ModalWindow({ visible = true, isUrgent = false, ...props }: ModalWindowProps) {
  const { isOpen, opening } = useTurn(visible, isUrgent);
  return (
    <Modal
      key={opening}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      visible={isOpen}
      {...props}
    />
  );
}

/** Holds the application. An iPhone draws the windows here. */
export const WindowPlace = ({ children }: { children: ReactNode }) => children;
