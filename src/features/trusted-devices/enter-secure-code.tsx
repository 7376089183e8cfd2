import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { Button } from '@/kit/button/button';
import { FactText } from '@/kit/fact/fact';
import { ModalActions } from '@/kit/modal/modal-actions';
import { Text } from '@/kit/text/text';
import {
  VerificationCode,
  type VerificationCodeHandle,
} from '@/kit/verification-code/verification-code';
import { LayoutActions } from '@/shell/layout-actions';
import { ModalsData } from '@/shell/modals-data';
import { ObserverConnection } from '@/shell/observer-connection';
import { run } from '@/shell/screen/press';
import { BusyButton } from './busy-button';
import { registerSecureDeviceLogic } from './device-registration';
import { sendCode } from './one-time-code';
import { Timer } from './timer';

const DIGITS = 6;

function codeError(code: string): string {
  const { MSG_AUTORIZACIONES_CAMPO_REQUERIDO, MSG_AUTORIZACIONES_SOLO_NUMEROS } =
    GlobalData.StringConstants;
  if (code.length < DIGITS) return MSG_AUTORIZACIONES_CAMPO_REQUERIDO;
  return /^\d+$/.test(code) ? '' : MSG_AUTORIZACIONES_SOLO_NUMEROS;
}

/** Takes the code that was sent, and registers the phone with it. */
export function EnterSecureCode() {
  const texts = GlobalData.StringConstants;
  const isTelefono = GlobalData.getItem('isTelefono') === true;
  const digits = useRef<string[]>([]);
  const boxes = useRef<VerificationCodeHandle>(undefined);
  const [errorText, setErrorText] = useState('');
  const [isChecking, setChecking] = useState(false);
  const [sendings, setSendings] = useState(1);
  const [canResend, setCanResend] = useState(false);

  async function verificarMetodo() {
    if (isChecking || !ObserverConnection.check()) return;
    const code = digits.current.join('');
    const error = codeError(code);
    setErrorText(error);
    if (error) return;
    setChecking(true);
    const isOver = await registerSecureDeviceLogic(code);
    setChecking(isOver);
  }

  function reSendCodeConfirmation() {
    if (!ObserverConnection.check()) return;
    digits.current = [];
    boxes.current?.clear();
    setCanResend(false);
    setSendings(sendings + 1);
    run(() => sendCode(isTelefono));
  }

  return (
    <View style={styles.sheet}>
      <Text variant="h4" bold align="center" role="heading">
        {isTelefono
          ? texts.MSG_TITLE_INGRESAR_CODIGO_CELULAR
          : texts.MSG_TITLE_INGRESAR_CODIGO_CORREO}
      </Text>
      <Text>{texts.MSG_DESCRIPCION_RECUPERA_PASSWORD_CORREO_CELULAR}</Text>
      <FactText
        label={isTelefono ? 'Celular:' : 'Correo:'}
        value={String(GlobalData.getItem(isTelefono ? 'movil' : 'email'))}
      />
      <VerificationCode
        digits={DIGITS}
        errorText={errorText}
        onRef={(handle) => {
          boxes.current = handle;
        }}
        onChange={(text, index) => {
          digits.current[index] = text;
        }}
        onComplete={Keyboard.dismiss}
        onSubmitEditing={verificarMetodo}
      />
      <Timer key={sendings} timeout={() => setCanResend(true)} />
      <Button
        text={texts.MSG_NO_RECIBI_CODIGO}
        variant="text"
        caseType="Capitalize"
        disabled={!canResend || isChecking}
        onPress={reSendCodeConfirmation}
      />
      <ModalActions>
        <Button
          text="Regresar"
          variant="outlined"
          disabled={isChecking}
          onPress={() => LayoutActions.notifyModal(ModalsData('Info', 'codeSecure'))}
        />
        <BusyButton text="Aceptar" isBusy={isChecking} onPress={verificarMetodo} />
      </ModalActions>
    </View>
  );
}

const styles = StyleSheet.create({ sheet: { gap: 16 } });
