import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { Button } from '@/kit/button/button';
import { ModalActions } from '@/kit/modal/modal-actions';
import { WebView } from '@/platform/web-view';
import { useBottomSheetStore } from '@/shell/bottom-sheet-store';
import { TransparentLoading } from '@/shell/loading';
import { BusyButton } from '../busy-button';
import { activate, type MemberCredential } from './activation';

const PAUSE_MS = 500;

interface TermsConditionsProps {
  credential: MemberCredential;
  onCancel: () => void;
}

/** Whoever goes on from here has accepted what he read. */
export function TermsConditions({ credential, onCancel }: TermsConditionsProps) {
  const { height } = useWindowDimensions();
  const [pressed, setPressed] = useState<'cancel' | 'continue'>();

  function cancelar() {
    setPressed('cancel');
    setTimeout(onCancel, PAUSE_MS);
  }

  async function continuar() {
    setPressed('continue');
    const outcome = await activate(credential);
    setTimeout(() => useBottomSheetStore.getState().openBottomSheet(outcome), PAUSE_MS);
  }

  return (
    <View style={styles.sheet}>
      <View style={{ height: height * 0.6 }}>
        <WebView
          source={{ uri: GlobalData.StringConstants.URL_TERMINOS_CONDICIONES }}
          label="Términos y Condiciones"
          loading={<TransparentLoading />}
          phone={{ bounces: false, nestedScrollEnabled: true }}
        />
      </View>
      <ModalActions>
        <Button
          text="Cancelar"
          variant="outlined"
          disabled={pressed !== undefined}
          onPress={cancelar}
        />
        <BusyButton
          text="Continuar"
          isBusy={pressed === 'continue'}
          disabled={pressed === 'cancel'}
          onPress={continuar}
        />
      </ModalActions>
    </View>
  );
}

const styles = StyleSheet.create({ sheet: { gap: 16 } });
