import type { ReactNode } from 'react';
import { type GestureResponderEvent, View } from 'react-native';
import { Button, type ButtonProps } from '../button/button';
import { useTheme } from '../context/quorvane-context';
import { modalStyles } from './modal-styles';

/** A button with what tells it apart, such as "cancel"; without a text it isn't drawn. */
type ModalAction = Partial<ButtonProps> & { action?: string | number };

export type ModalActionsProps = {
  actions?: ModalAction[];
  /** Gets the entry's `action`, or its position when that is empty. */
  onPressAction?: (event: GestureResponderEvent, action: string | number) => void;
  /** Take the place of the actions. */
  children?: ReactNode;
};

export function ModalActions({ actions, onPressAction, children }: ModalActionsProps) {
  const styles = modalStyles(useTheme());
  return (
    <View style={styles.modalActionsContainer}>
      {children ??
        actions?.map(
          ({ action, text, ...button }, index) =>
            text && (
              <Button
                // biome-ignore lint/suspicious/noArrayIndexKey: two actions may say the same.
                key={`ButtonModalActions-${index}-${text}`}
                {...button}
                text={text}
                onPress={(event) => onPressAction?.(event, action || index)}
              />
            ),
        )}
    </View>
  );
}
