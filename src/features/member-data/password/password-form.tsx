import { type RefObject, useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { Button } from '@/kit/button/button';
import { PasswordLabels } from '@/kit/password-strength/password-labels';
import { useAlertStore } from '@/shell/alert-store';
import { FormButtons } from '@/shell/forms/form-buttons';
import { ModalFactories } from '@/shell/modal-factories';
import { navigationRef } from '@/shell/navigation';
import { press } from '@/shell/screen/press';
import { useScreenSheets } from '@/shell/screen/use-screen-sheets';
import { errorTextEspecial } from './error-text-especial';
import { changePassword } from './password-change';
import {
  finalErrors,
  type PasswordErrors,
  type PasswordRules,
  type Passwords,
  typingErrors,
} from './password-checks';
import { PasswordField } from './password-field';

const EMPTY: Passwords = { passActual: '', passNueva: '', passConfirmar: '' };

interface PasswordFormProps {
  rules: PasswordRules;
  onCancel: () => void;
}

export function PasswordForm({ rules, onCancel }: PasswordFormProps) {
  const [passwords, setPasswords] = useState(EMPTY);
  const [errors, setErrors] = useState<Partial<PasswordErrors>>({});
  const { openNotice } = useScreenSheets();
  const showRules = () => openNotice(ModalFactories.forcePassword);
  const current = useRef<RefObject<TextInput | null>>(null);

  /** Checks the other fields, too, since they depend on this one. Those still empty show no error yet. */
  function change(name: keyof Passwords, text: string) {
    const changed = { ...passwords, [name]: text };
    const found = Object.entries(typingErrors(changed, rules)).filter(
      ([field]) => field === name || changed[field as keyof Passwords],
    );
    setPasswords(changed);
    setErrors({ ...errors, ...Object.fromEntries(found) });
  }

  async function save() {
    const found = finalErrors(passwords, rules);
    setErrors(found);
    if (found.passActual) current.current?.current?.focus();
    if (Object.values(found).some(Boolean)) return;
    await changePassword(passwords);
    setPasswords(EMPTY);
    const onClose = navigationRef.goBack;
    useAlertStore.getState().showAlert({ messageId: 'changePassword', onClose });
  }

  const field = (name: keyof Passwords) => ({
    value: passwords[name],
    errorText: errorTextEspecial(errors[name], showRules),
    onChangeText: (text: string) => change(name, text),
    onBlur: () => change(name, passwords[name]),
  });

  return (
    <View style={styles.form}>
      <PasswordField
        {...field('passActual')}
        label="Contraseña actual"
        placeholder="Ingresa la contraseña actual"
        autoComplete="current-password"
        onRef={(holder) => {
          current.current = holder;
        }}
      />
      <PasswordField
        {...field('passNueva')}
        label="Nueva contraseña"
        placeholder="Ingresa la contraseña"
        autoComplete="new-password"
      />
      <PasswordLabels passwordString={passwords.passNueva} />
      <PasswordField
        {...field('passConfirmar')}
        label="Confirmar contraseña"
        placeholder="Ingresa la contraseña"
        autoComplete="new-password"
      />
      <FormButtons onCancel={onCancel}>
        <Button text="Guardar" onPress={press(save)} />
      </FormButtons>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 20, padding: 20 },
});
