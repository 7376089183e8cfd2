import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { useTheme } from '@/kit/context/quorvane-context';
import { Icon } from '@/kit/icon/icon';
import { Text } from '@/kit/text/text';
import { getBiometryType } from '@/platform/credentials';

const FINGER = {
  icons: { iconType: 'Fingerprint', iconTypeDegradate: 'Fingerprintdegraded' },
  texts: {
    notificationDataIncomplete: 'MSG_NOTIFY_BIOMETRIC',
    verificationIdentity: 'MSG_VALIDATE_IDENTITY',
    activateSuccess: 'MSG_CONFIRMATION_SUCCESS',
    errorIdentity: 'MSG_ERROR_IDENTITY_BIOMETRIC',
  },
} as const;

const FACE = {
  icons: { iconType: 'Faceid', iconTypeDegradate: 'Faceiddegraded' },
  texts: {
    notificationDataIncomplete: 'MSG_NOTIFY_BIOMETRIC_FACE_ID',
    verificationIdentity: 'MSG_VALIDATE_IDENTITY_FACE_ID',
    activateSuccess: 'MSG_CONFIRMATION_SUCCESS_FACE_ID',
    errorIdentity: 'MSG_ERROR_IDENTITY_BIOMETRIC_FACE_ID',
  },
} as const;

export interface BiometricParameters {
  icon?: keyof typeof FINGER.icons;
  infoModal?: keyof typeof FINGER.texts;
  textTerminos?: string;
}

/** The part of a biometric notice that depends on what the phone reads. */
export function StructureParametersBiometrics({
  icon,
  infoModal,
  textTerminos,
}: BiometricParameters) {
  const { error } = useTheme().colors.semanticColors;
  const [kind, setKind] = useState<typeof FINGER | typeof FACE>(FINGER);

  useEffect(() => {
    getBiometryType().then(
      // An Android phone that reads faces takes a finger, too.
      (type) => setKind(type === null || type === 'FaceID' ? FACE : FINGER),
      () => {},
    );
  }, []);

  return (
    <>
      {icon && (
        <View style={styles.icon}>
          <Icon type="regular" name={kind.icons[icon]} width={48} height={48} fill={error} />
        </View>
      )}
      {infoModal && <Text>{GlobalData.StringConstants[kind.texts[infoModal]]}</Text>}
      {textTerminos && <Text style={styles.terms}>{textTerminos}</Text>}
    </>
  );
}

const styles = StyleSheet.create({
  icon: { alignItems: 'center' },
  terms: { marginVertical: 12 },
});
