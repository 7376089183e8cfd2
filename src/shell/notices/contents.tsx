import { useEffect, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { builtInConstants } from '@/core/constants/catalogue';
import { GlobalData, type TextConstant } from '@/core/global-data';
import { Button } from '@/kit/button/button';
import { Checkbox } from '@/kit/checkbox/checkbox';
import { CheckboxGroup } from '@/kit/checkbox/checkbox-group';
import { ModalActions } from '@/kit/modal/modal-actions';
import { Text } from '@/kit/text/text';
import { messageBiometricsSaveDevice } from '@/session/keychain';
import { useBottomSheetStore } from '../bottom-sheet-store';
import type { PropsModal } from '../notice-types';
import { styleBoldText } from '../rich-text';

/** Bodies of notices that are more than a text of the constants. */

export function CentredText({ name }: { name: TextConstant }) {
  return (
    <Text align="center" style={styles.text}>
      {GlobalData.StringConstants[name]}
    </Text>
  );
}

/** No remote list may change what is said about the deletion. */
export function AccountDeletionText() {
  const texts = builtInConstants;
  return (
    <Text style={styles.text}>
      {styleBoldText(texts.MSG_CONFIRMA_ELIMINAR_CUENTA)}{' '}
      <Text bold>{texts.MSG_CONFIRMA_ELIMINAR_CUENTA_2}</Text>{' '}
      {styleBoldText(texts.MSG_CONFIRMA_ELIMINAR_CUENTA_3)}
    </Text>
  );
}

export function BiometricConfirmation() {
  const [text, setText] = useState<string>();
  useEffect(() => {
    messageBiometricsSaveDevice().then(setText, () => {});
  }, []);
  return <Text style={styles.text}>{text}</Text>;
}

export function RegisterSecureDeviceContent() {
  const [reminder, setReminder] = useState('inactive');
  const flip = () => {
    const flipped = reminder === 'active' ? 'inactive' : 'active';
    setReminder(flipped);
    GlobalData.setItem('dontAskAgain', flipped);
  };
  return (
    <View>
      <Text bold style={styles.text}>
        Te permitirá iniciar sesión sin pedirte el código de seguridad desde este dispositivo.
        Administra tus dispositivos seguros desde tu cuenta.
      </Text>
      <CheckboxGroup value={['active']} style={styles.text}>
        <Checkbox
          label={GlobalData.StringConstants.MSG_REMINDER_DEVICE}
          value={reminder}
          onPress={flip}
        />
      </CheckboxGroup>
    </View>
  );
}

const WAIT_SECONDS = 30;

/** After too many attempts the phone's sensor needs a rest; the password works at once. */
export function TryAgainComponent({ onPressAction }: Pick<PropsModal, 'onPressAction'>) {
  const [seconds, setSeconds] = useState(WAIT_SECONDS);

  useEffect(() => {
    if (seconds === 0) return;
    const timer = setTimeout(() => setSeconds(seconds - 1), 1000);
    return () => clearTimeout(timer);
  }, [seconds]);

  const press = (key: number) => (event: GestureResponderEvent) => {
    onPressAction?.(event, key);
    useBottomSheetStore.getState().closeBottomSheet();
  };

  return (
    <View>
      <Text style={styles.text}>
        No se puede verificar tu identidad. Inténtalo de nuevo en 30 segundos o ingresa con tu
        contraseña.
      </Text>
      <ModalActions>
        <Button
          text={seconds > 0 ? `Vuelve a intentarlo en ${seconds} seg` : 'vuelve a intentarlo'}
          variant="outlined"
          caseType="Capitalize"
          disabled={seconds > 0}
          onPress={press(0)}
        />
        <Button text="ingresa con contraseña" caseType="Capitalize" onPress={press(1)} />
      </ModalActions>
    </View>
  );
}

const styles = StyleSheet.create({
  text: { marginBottom: 25 },
});
