import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, type ButtonProps } from '@/kit/button/button';

interface FormButtonsProps {
  onCancel?: ButtonProps['onPress'];
  /** The button that goes on. */
  children: ReactNode;
}

/** The two ways out of a form. */
export const FormButtons = ({ onCancel, children }: FormButtonsProps) => (
  <View style={styles.buttons}>
    {onCancel && <Button text="Cancelar" variant="outlined" onPress={onCancel} />}
    {children}
  </View>
);

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly', gap: 12 },
});
