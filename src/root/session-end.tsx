import { StyleSheet, View } from 'react-native';
import { useBottomSheetStore } from '@/core/bottom-sheet-store';
import { GlobalData } from '@/core/global-data';
import { Button } from '@/kit/button/button';
import { Text } from '@/kit/text/text';
import { onSessionEnd } from '@/services/session-end';
import { deleteTgtAndPrivateToken } from '@/services/tokens';
import { useLayoutStatus } from '@/shell/layout-status';
import { exitUserfromApp } from './logout';

function SessionClosed() {
  const closeBottomSheet = useBottomSheetStore((state) => state.closeBottomSheet);
  const { TITTLE_SESSION, MSG_SESSION_INACTIVIDAD } = GlobalData.StringConstants;
  const close = () => {
    useLayoutStatus.setState({ sessionClosed: false });
    closeBottomSheet();
  };
  return (
    <View style={styles.sheet}>
      <Text variant="h3" bold align="center" role="heading">
        {TITTLE_SESSION}
      </Text>
      <Text>{MSG_SESSION_INACTIVIDAD}</Text>
      <Button text="Cerrar" onPress={close} />
    </View>
  );
}

const styles = StyleSheet.create({ sheet: { gap: 16 } });

/** The back end no longer accepts the session: the member is told and logged out. */
export function endRefusedSessions(): void {
  onSessionEnd(async ({ ticket, reason }) => {
    const deletion = deleteTgtAndPrivateToken(ticket);
    if (reason === 'unknown-ticket') {
      useLayoutStatus.setState({ sessionClosed: true });
      useBottomSheetStore.getState().openBottomSheet(<SessionClosed />, false);
    }
    await Promise.all([deletion, exitUserfromApp()]);
  });
}
