import { StyleSheet, View } from 'react-native';
import { documentStoreUrl } from '@/core/constants/addresses';
import { EnvironmentConfig } from '@/core/environment';
import { GlobalData } from '@/core/global-data';
import { readAt, readText } from '@/core/read';
import { useTheme } from '@/kit/context/quorvane-context';
import { Text } from '@/kit/text/text';
import { leaveApplication } from '@/platform/back-button';
import { startKeyPinning } from '@/platform/key-pinning';
import { reportCrash } from '@/platform/monitoring';
import { hideSplash } from '@/platform/splash';
import { getDirect } from '@/services/direct-request';
import { useAlertStore } from '@/shell/alert-store';
import { LayoutActions } from '@/shell/layout-actions';
import { marks } from '@/shell/notices/marks';

/** From here on our hosts are trusted only with their known keys. The splash screen waits for it. */
export async function startTransportSecurity(): Promise<void> {
  const { AMBIENTE, AMBIENTES } = EnvironmentConfig;
  const document = AMBIENTE === AMBIENTES.PREPRODUCCION ? 'home/ssl' : 'app_mp_content_pro/ssl';
  try {
    const answer = await getDirect(documentStoreUrl + document);
    await startKeyPinning(
      JSON.parse(readText(readAt(answer, 'fields', 'data', 'stringValue')) || '{}'),
    );
  } catch (error) {
    // The application goes on with the system's own check of certificates, but not in silence.
    reportCrash(error as Error);
  }
  hideSplash();
}

function CompromisedDevice() {
  const { neutralColors } = useTheme().colors;
  const constants = GlobalData.StringConstants;
  return (
    <View>
      <Text style={styles.text}>{constants.MSG_DEVICE_COMPROMISE_CONTENT}</Text>
      <Text bold style={{ color: neutralColors[400] }}>
        {constants.MSG_DEVICE_COMPROMISE_REF + constants.MSG_DEVICE_COMPROMISE_TYPE_SSL}
      </Text>
    </View>
  );
}

/** Somebody stands between this phone and our servers: the application can only be left. */
export function showCompromisedDevice(): void {
  useAlertStore.getState().closeAlert();
  LayoutActions.interrupt('security', {
    icon: marks.warning,
    title: GlobalData.StringConstants.MSG_DEVICE_COMPROMISE_TITLE,
    content: <CompromisedDevice />,
    actions: [{ text: 'Cerrar', variant: 'outlined' }],
    onPressAction: (_, key) => {
      if (key === 0) leaveApplication();
    },
  });
}

const styles = StyleSheet.create({ text: { marginBottom: 8 } });
