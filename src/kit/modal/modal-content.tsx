import { type ReactNode, useContext } from 'react';
import { ScrollView } from 'react-native';
import { useTheme } from '../context/quorvane-context';
import { ModalContext } from './modal';
import { modalStyles } from './modal-styles';

export function ModalContent({ children }: { children?: ReactNode }) {
  const [{ fullScreen }] = useContext(ModalContext);
  const styles = modalStyles(useTheme());
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      style={[styles.modalContent, fullScreen && styles.modalContentFullScreen]}
      contentContainerStyle={[
        styles.modalContentContainer,
        fullScreen && styles.modalContentContainerFullScreen,
      ]}
    >
      {children}
    </ScrollView>
  );
}
