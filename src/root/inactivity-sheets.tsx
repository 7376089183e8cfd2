/*
 * Draws the two sheets of an idle session: the warning with its count-down and the notice that the
 * session has ended. They decide nothing themselves: the seconds come from the inactivity store,
 * and the choices go back through callbacks.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { Button } from '@/kit/button/button';
import { ModalActions } from '@/kit/modal/modal-actions';
import { Text } from '@/kit/text/text';
import { marks } from '@/shell/notices/marks';
import { useCloseSheet } from '@/shell/sheet-closing';
import { SheetTitle } from '@/shell/sheet-title';
import { useInactivityStore } from './inactivity-store';

function Warning({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.sheet}>
      <SheetTitle icon={marks.warning} title={title} />
      {children}
    </View>
  );
}

export function InactivityModalSession({
  onStay,
  onLeave,
}: {
  /**
   * Staying is a request: the caller looks at the count-down first and may end the session
   * instead.
   */
  onStay: () => void;
  onLeave: () => void;
}) {
  // The sheet's element is created once, when the warning is raised, so this subscription is what
  // makes the seconds move.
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
      <ModalActions>
        <Button text="Cerrar sesión" variant="outlined" caseType="Capitalize" onPress={onLeave} />
        <Button text="Continuar" onPress={onStay} />
      </ModalActions>
    </Warning>
  );
}

/**
 * Closing it just dismisses the notice, since the logout has already been started when it is
 * shown.
 */
export function FinalInactivityModal() {
  const close = useCloseSheet();
  return (
    <Warning title="Sesión expirada">
      <Text>
        Tu sesión ha superado el tiempo de inactividad, vuelve a ingresar e inicia sesión con tu
        usuario y contraseña.
      </Text>
      <Button text="Aceptar" onPress={close} />
    </Warning>
  );
}

const styles = StyleSheet.create({ sheet: { alignItems: 'center', gap: 16 } });
