import { useState } from 'react';
import { GlobalData } from '@/core/global-data';
import { Button } from '@/kit/button/button';
import { ModalActions } from '@/kit/modal/modal-actions';
import { reportLoginKind } from '@/session/keychain';
import { useBottomSheetStore } from '@/shell/bottom-sheet-store';
import { BusyButton } from '../busy-button';
import { activate, type MemberCredential, setOfferPending } from './activation';
import { BiometricSheet, useSelfClosing } from './biometric-sheet';
import { CheckTermsConditions } from './check-terms-conditions';
import { CancelActivate } from './outcomes';
import { TermsConditions } from './terms-conditions';

export interface BiometricOffer extends MemberCredential {
  /** The terms are accepted already. */
  check: boolean;
}

const { openBottomSheet } = useBottomSheetStore.getState();

/** Offers to sign in with a finger or face from now on. */
export function VerifyIdentity({ check, ...credential }: BiometricOffer) {
  const texts = GlobalData.StringConstants;
  const [isAccepted, setAccepted] = useState(check);
  const [pressed, setPressed] = useState<'close' | 'allow'>();
  useSelfClosing();

  function cerrar() {
    setPressed('close');
    reportLoginKind(credential, 'sin_otp');
    openBottomSheet(<CancelActivate />);
  }

  async function permitir() {
    setPressed('allow');
    openBottomSheet(await activate(credential, () => setOfferPending(false)));
  }

  function openTerms() {
    const comeBack = () =>
      openBottomSheet(<VerifyIdentity check={isAccepted} {...credential} />, false);
    openBottomSheet(<TermsConditions credential={credential} onCancel={comeBack} />, false);
  }

  return (
    <BiometricSheet
      icon="iconTypeDegradate"
      title={texts.MSG_TITLE_VALIDATE_IDENTITY}
      infoModal="verificationIdentity"
      textTerminos={texts.MSG_VALIDATE_IDENTITY_TERMS}
    >
      <CheckTermsConditions
        labelCheck={texts.MSG_ACEPT_TERMS_CONDITIONS}
        check={isAccepted}
        onPressCheckbox={() => setAccepted(!isAccepted)}
        onPressLabel={openTerms}
      />
      <ModalActions>
        <Button
          text="Cerrar"
          variant="outlined"
          disabled={pressed !== undefined}
          onPress={cerrar}
        />
        <BusyButton
          text="Permitir"
          isBusy={pressed === 'allow'}
          disabled={!isAccepted || pressed === 'close'}
          onPress={permitir}
        />
      </ModalActions>
    </BiometricSheet>
  );
}
