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

interface Filled {
  passwords: Passwords;
  errors: Partial<PasswordErrors>;
}

const EMPTY: Filled = {
  passwords: { passActual: '', passNueva: '', passConfirmar: '' },
  errors: {},
};

interface PasswordFormProps {
  rules: PasswordRules;
  onCancel: () => void;
}

export function PasswordForm({ rules, onCancel }: PasswordFormProps) {
  const [{ passwords, errors }, fill] = useState(EMPTY);
  const { openNotice } = useScreenSheets();
  const showRules = () => openNotice(ModalFactories.forcePassword);
  const current = useRef<RefObject<TextInput | null>>(null);

  /**
   * Checks the other fields, too, since they depend on this one. Those still empty show no error yet.
   * A password manager fills in several fields before the form is drawn again.
   */
  function check(name: keyof Passwords, typed: Partial<Passwords> = {}) {
    fill((held) => {
      const passwords = { ...held.passwords, ...typed };
      const found = Object.entries(typingErrors(passwords, rules)).filter(
        ([field]) => field === name || passwords[field as keyof Passwords],
      );
      return { passwords, errors: { ...held.errors, ...Object.fromEntries(found) } };
    });
  }

  async function save() {
    const found = finalErrors(passwords, rules);
    fill((held) => ({ ...held, errors: found }));
    if (found.passActual) current.current?.current?.focus();
    if (Object.values(found).some(Boolean)) return;
    await changePassword(passwords);
    fill(EMPTY);
    const onClose = navigationRef.goBack;
    useAlertStore.getState().showAlert({ messageId: 'changePassword', onClose });
  }

  const field = (name: keyof Passwords) => ({
    value: passwords[name],
    errorText: errorTextEspecial(errors[name], showRules),
    onChangeText: (text: string) => check(name, { [name]: text }),
    onBlur: () => check(name),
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
