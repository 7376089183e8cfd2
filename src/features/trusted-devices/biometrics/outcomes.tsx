import { GlobalData } from '@/core/global-data';
import { Button } from '@/kit/button/button';
import { useBottomSheetStore } from '@/shell/bottom-sheet-store';
import { useVerifyContract } from '@/shell/reminders/verify-contract';
import { BiometricSheet, useSelfClosing } from './biometric-sheet';

const close = () => useBottomSheetStore.getState().closeBottomSheet();

export function SuccessActivate() {
  // The private home's reminders have waited for this.
  const goOn = () => {
    close();
    useVerifyContract.getState().open_term();
  };
  return (
    <BiometricSheet
      icon="iconTypeDegradate"
      title={GlobalData.StringConstants.MSG_TITLE_CONFIRMATION_SUCCESS}
      infoModal="activateSuccess"
    >
      <Button text="Continuar" onPress={goOn} />
    </BiometricSheet>
  );
}

export function ErrorIdentity() {
  return (
    <BiometricSheet
      icon="iconType"
      title={GlobalData.StringConstants.MSG_TITLE_ERROR_IDENTITY}
      infoModal="errorIdentity"
    >
      <Button text="Cerrar" onPress={close} />
    </BiometricSheet>
  );
}

export function CancelActivate() {
  useSelfClosing();
  const { MSG_TITLE_ACTIVATE_CANCEL, MSG_ACTIVE_CANCEL } = GlobalData.StringConstants;
  return (
    <BiometricSheet
      icon="iconType"
      title={MSG_TITLE_ACTIVATE_CANCEL}
      align="left"
      textTerminos={MSG_ACTIVE_CANCEL}
    >
      <Button text="Continuar" onPress={close} />
    </BiometricSheet>
  );
}
