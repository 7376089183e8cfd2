/*
 * Asks for a reason and, when it is the member's own, for its text, then deletes the account. The
 * chosen reason and the typed text live here, and the button is enabled from the two together. A
 * press runs the deletion, then the success sheet, then the end of the session, each waiting for
 * the one before.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { Button } from '@/kit/button/button';
import { filledWith } from '@/kit/button/button-styles';
import { useTheme } from '@/kit/context/quorvane-context';
import { Divider } from '@/kit/divider/divider';
import { Select } from '@/kit/select/select';
import { Text } from '@/kit/text/text';
import { showUntilGone } from '@/shell/bottom-sheet-store';
import { closeSession } from '@/shell/close-session';
import { ObserverConnection } from '@/shell/observer-connection';
import { press } from '@/shell/screen/press';
import { deleteAccount } from './account-deletion';
import { DeleteAccountSuccessModal } from './delete-account-success-modal';
import { OtherReason, otherReasonError } from './other-reason';

/**
 * Compared letter by letter with the reasons that the service lists. If the two spellings differ,
 * the text field never appears.
 */
const OTHER = 'Otro motivo';

export function DeletionForm({ reasons }: { reasons: string[] }) {
  const { error } = useTheme().colors.semanticColors;
  const [motivo, setMotivo] = useState<string>();
  // Goes up with each pick, even of the same reason, and gives the button a new key, so React
  // mounts a fresh one.
  const [choices, setChoices] = useState(0);
  // Undefined until something is typed, and '' once a typed text has been cleared by picking a
  // listed reason.
  const [otroMotivo, setOtroMotivo] = useState<string>();
  const ownReason = otroMotivo ?? '';
  // A listed reason is enough by itself; the member's own must also pass the length rule.
  const canDelete = motivo !== undefined && (motivo !== OTHER || !otherReasonError(ownReason));
  const texts = GlobalData.StringConstants;

  function choose(reason: string) {
    setMotivo(reason);
    setChoices(choices + 1);
    // Stays absent when nothing was ever typed: the report tells the two apart.
    if (reason !== OTHER) setOtroMotivo(otroMotivo && '');
  }

  // A failed deletion rejects before the sheet and the logout, so the member stays on the form.
  async function remove() {
    if (!motivo) return;
    await deleteAccount({ motivo, otroMotivo: otroMotivo?.trim() });
    await showUntilGone(<DeleteAccountSuccessModal />);
    await closeSession(true);
  }

  return (
    <View style={styles.form}>
      <Text variant="h3" bold role="heading">
        {texts.MSG_AVISO_SENTIMOS_QUE_TE_VAYAS}
      </Text>
      <Text>
        La eliminación de tu cuenta se realizará de manera inmediata una vez envies el{' '}
        <Text bold>motivo de tu decisión.</Text>
        {' \nSi deseas restablecer la cuenta debes hacer el registro respectivo nuevamente.'}
      </Text>
      <Divider isPale />
      <Text>{texts.MSG_AVISO_TEXTO2}</Text>
      <View>
        <Select
          label="Motivo"
          value={motivo ?? texts.TEXTO_MOTIVO_ELIMINAR_CUENTA}
          options={reasons}
          onChange={(_, reason) => choose(reason)}
        />
      </View>
      {motivo === OTHER && <OtherReason value={ownReason} onChange={setOtroMotivo} />}
      <Button
        // The list closes, and this moves up under the finger: the second of two taps there deletes nothing.
        key={choices}
        text="Eliminar"
        disabled={!canDelete}
        style={canDelete && filledWith(error)}
        onPress={(event) => {
          // Without a connection the choice is cleared: the member decides anew when he comes back.
          if (!ObserverConnection.isConnected) setMotivo(undefined);
          // The cleared choice counts from the next render. This remove still holds the old one,
          // so its own guard doesn't stop it.
          return press(remove)(event);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: 20, padding: 20 } });
