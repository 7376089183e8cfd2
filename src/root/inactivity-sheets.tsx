import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBottomSheetStore } from '@/core/bottom-sheet-store';
import { GlobalData } from '@/core/global-data';
import { Button } from '@/kit/button/button';
import { useTheme } from '@/kit/context/quorvane-context';
import { Icon } from '@/kit/icon/icon';
import { Text } from '@/kit/text/text';
import { useInactivityStore } from './inactivity-store';

function Warning({ title, children }: { title: string; children: ReactNode }) {
  const { primaryColors, semanticColors } = useTheme().colors;
  return (
    <View style={styles.sheet}>
      <Icon
        type="regular"
        name="Circleexclamation"
        width={48}
        height={48}
        fill={semanticColors.warning}
      />
      <Text variant="h3" bold align="center" role="heading" style={{ color: primaryColors.main }}>
        {title}
      </Text>
      {children}
    </View>
  );
}

export function InactivityModalSession({
  onStay,
  onLeave,
}: {
  onStay: () => void;
  onLeave: () => void;
}) {
  const secondsLeft = useInactivityStore((state) => state.inactivityCounter);
  const { MSG_TITLE_STILL_THERE, MSG_BODY_STILL_THERE } = GlobalData.StringConstants;
  return (
    <Warning title={MSG_TITLE_STILL_THERE}>
      <View role="timer">
        <Text bold align="center">
          Por tu seguridad cerraremos esta sesión en:
        </Text>
        <Text bold align="center">{`00:${secondsLeft}`}</Text>
      </View>
      <Text>{MSG_BODY_STILL_THERE}</Text>
      <View style={styles.buttons}>
        <Button text="Cerrar sesión" variant="outlined" caseType="Capitalize" onPress={onLeave} />
        <Button text="Continuar" onPress={onStay} />
      </View>
    </Warning>
  );
}

export function FinalInactivityModal() {
  const closeBottomSheet = useBottomSheetStore((state) => state.closeBottomSheet);
  return (
    <Warning title="Sesión expirada">
      <Text>
        Tu sesión ha superado el tiempo de inactividad, vuelve a ingresar e inicia sesión con tu
        usuario y contraseña.
      </Text>
      <Button text="Aceptar" onPress={closeBottomSheet} />
    </Warning>
  );
}

const styles = StyleSheet.create({
  sheet: { alignItems: 'center', gap: 16 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12 },
});
