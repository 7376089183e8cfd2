/*
 * Lets the member look over and correct his mobile, landline and mail, and hands them to the
 * caller once they are right. The starting values pass through withoutWrongPhone first, so that a
 * landline he never typed can't hold him up. At least one of mobile and mail is needed, which is
 * why the final checks of these two look at each other's value.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/kit/button/button';
import { Icon } from '@/kit/icon/icon';
import type { RegularIcons } from '@/kit/icon/icon-names';
import { Text } from '@/kit/text/text';
import { Input } from '@/kit/text-input/text-input';
import { byPhoneRules, byRules, phoneNumber } from '@/shell/forms/use-fields';
import { press } from '@/shell/screen/press';
import { useCorrectedFields } from '../corrected-fields';
import { CONTACT_CHECKS } from '../request/contact-data';
import type { ContactData } from './change-screen';

/**
 * Eleven digits still pass; 310555000012 has twelve and is refused.
 */
const PHONE = { maxlength: 11, numbers: true };
/**
 * A truthy result means that the number is wrong, which is how withoutWrongPhone reads it.
 */
const isPhone = byPhoneRules(PHONE);

const CHECKS = {
  cellPhone: byPhoneRules({ required: true, ...PHONE }),
  phone: isPhone,
  email: byRules({ required: true, maxlength: 50, email: true }),
};

/** The member may leave out his mobile or his mail, but whatever he has written must be right. */
const FINAL_CHECKS = {
  // With a mail written, an empty mobile passes; with both empty, both fields are reported as
  // required. A mail such as "elena@" is enough to make the mobile optional here, but then fails
  // its own check.
  cellPhone: (value: string, { email }: Record<string, string>) =>
    email ? isPhone(value) : CHECKS.cellPhone(value),
  phone: isPhone,
  // The mirror of the rule above: with a mobile written, the mail may be empty, yet "elena@" is
  // still refused.
  email: (value: string, { cellPhone }: Record<string, string>) =>
    cellPhone ? CONTACT_CHECKS.correo(value) : CHECKS.email(value),
};

/** Nobody needs a landline here: one on record that can't be sent, as with an extension, is left out. */
const withoutWrongPhone = (known: ContactData) =>
  isPhone(phoneNumber(known.phone)) ? { ...known, phone: '' } : known;

const icon = (name: RegularIcons) => <Icon type="regular" name={name} width={18} height={18} />;

interface ContactFormProps {
  initial: ContactData;
  button: string;
  /**
   * Called only after areRight has agreed, with the values as they stand at that press.
   */
  onSend: (contact: ContactData) => Promise<void>;
}

export function ContactForm({ initial, button, onSend }: ContactFormProps) {
  const { values, areRight, typed } = useCorrectedFields(
    withoutWrongPhone(initial),
    CHECKS,
    FINAL_CHECKS,
  );
  return (
    <View style={styles.form}>
      <Text variant="h3" bold role="heading">
        Datos de contacto
      </Text>
      <Input
        {...typed('cellPhone', 'phone')}
        required
        label="Teléfono celular"
        endIcon={icon('Phone')}
      />
      <Input
        {...typed('phone', 'email')}
        label="Teléfono fijo (opcional)"
        endIcon={icon('Phone')}
      />
      <Input
        {...typed('email')}
        required
        label="Correo electrónico"
        inputMode="email"
        endIcon={icon('Envelope')}
      />
      <Button
        text={button}
        caseType="Capitalize"
        onPress={press(() => areRight() && onSend(values))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 20, paddingHorizontal: 20, paddingVertical: 24 },
});
