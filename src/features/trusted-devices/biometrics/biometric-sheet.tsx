import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/kit/context/quorvane-context';
import { Text, type TextAligns } from '@/kit/text/text';
import { useBottomSheetStore } from '@/shell/bottom-sheet-store';
import {
  type BiometricParameters,
  StructureParametersBiometrics,
} from './structure-parameters-biometrics';

const SELF_CLOSING_MS = 567_000;

interface BiometricSheetProps extends BiometricParameters {
  title: string;
  align?: TextAligns;
  children: ReactNode;
}

/** The look that the offer and its outcomes share. */
export function BiometricSheet({ icon, title, align, children, ...texts }: BiometricSheetProps) {
  const { main } = useTheme().colors.primaryColors;
  return (
    <View style={styles.sheet}>
      <StructureParametersBiometrics icon={icon} />
      <Text variant="h3" bold align={align ?? 'center'} role="heading" style={{ color: main }}>
        {title}
      </Text>
      <StructureParametersBiometrics {...texts} />
      {children}
    </View>
  );
}

/** For a sheet that doesn't wait for ever. */
export function useSelfClosing(): void {
  useEffect(() => {
    const { closeBottomSheet } = useBottomSheetStore.getState();
    const timer = setTimeout(closeBottomSheet, SELF_CLOSING_MS);
    return () => clearTimeout(timer);
  }, []);
}

const styles = StyleSheet.create({ sheet: { gap: 16 } });
