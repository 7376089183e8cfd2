/*
 * Collects the contact data that goes with an authorisation request and files the request. For
 * medicines it also asks for a town, an address and a ticked confirmation; for services those
 * inputs are not rendered. Pressing ENVIAR runs send, which checks the fields, passes the draft
 * and the entered values to fileRequest, disables the button, and hands the resulting number and
 * date to showFiled.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { Button } from '@/kit/button/button';
import { Checkbox } from '@/kit/checkbox/checkbox';
import { CheckboxGroup } from '@/kit/checkbox/checkbox-group';
import { Text } from '@/kit/text/text';
import { ErrorText } from '@/kit/text-input/error-text';
import { Input } from '@/kit/text-input/text-input';
import { ordering } from '@/shell/screen/order';
import { press } from '@/shell/screen/press';
import { useCorrectedFields } from '../corrected-fields';
import { openAuthorisations } from '../patient';
import { CONTACT_CHECKS, type ContactData } from './contact-data';
import { showFiled } from './filed-notice';
import { fileRequest } from './filing';
import type { AuthorizationRequestDraft } from './request-draft';

/** The fields that must be right. The landline is left out: it is a help, no more. */
const FOR_SERVICES = ['numCel', 'correo'] as const;
const FOR_MEDICINES = ['ciudad', 'direccion', 'numCel', 'correo'] as const;

/**
 * Used when the configured message is empty or absent.
 */
const CONFIRMATION =
  'Por favor, confirma que todos los campos ingresados sean correctos y evita asi retrasos \n en tu trámite de autorización';

/**
 * Handed to ordering together with the filing: a text that sends the member to his list before he
 * tries again, and the way to open that list.
 */
const WHERE_IT_SHOWS = {
  text: 'Antes de enviar de nuevo tu solicitud de autorización, revisa si ya aparece en tus autorizaciones.',
  open: openAuthorisations,
};

interface ContactFormProps {
  draft: AuthorizationRequestDraft;
  initial: ContactData;
}

export function ContactForm({ draft, initial }: ContactFormProps) {
  const { MSG_AUTORIZACIONES_MEDICAMENTOS_CHECK_MENSAJE } = GlobalData.StringConstants;
  const fields = useCorrectedFields(initial, CONTACT_CHECKS);
  const [isConfirmed, setConfirmed] = useState(false);
  const [confirmationError, setConfirmationError] = useState('');
  const [isFiled, setFiled] = useState(false);
  const isForMedicines = draft.autorizationType === 'medicamentos';

  async function send() {
    // Both checks are worked out before the return, so a medicines request with wrong fields and
    // an unticked box gets both messages from one press.
    const areRight = fields.areRight(isForMedicines ? FOR_MEDICINES : FOR_SERVICES);
    const needsConfirmation = isForMedicines && !isConfirmed;
    setConfirmationError(needsConfirmation ? 'Campo requerido' : '');
    if (!areRight || needsConfirmation) return;
    const filed = await ordering(WHERE_IT_SHOWS, () => fileRequest(draft, fields.values));
    // Reached only when the filing succeeded. A rejected one leaves the button enabled, so the
    // member can send again. It is set before showFiled is awaited, so the button is already
    // disabled while the notice is open.
    setFiled(true);
    await showFiled(filed);
  }

  return (
    <View style={styles.form}>
      <Text variant="h3" bold role="heading">
        Información de contacto
      </Text>
      {isForMedicines && (
        <>
          <Input
            {...fields.typed('ciudad', 'direccion')}
            required
            label="Ciudad"
            placeholder="Ingresa tu ciudad"
          />
          <Input
            {...fields.typed('direccion', 'numCel')}
            required
            label="Dirección"
            autoComplete="street-address"
            placeholder="Ingresa tu Dirección de correspondencia"
          />
        </>
      )}
      <Input {...fields.typed('numCel', 'numFijo')} required label="Teléfono celular" />
      <Input
        {...fields.typed('numFijo', 'correo')}
        label="Número fijo"
        placeholder="Ingresa tu número de teléfono"
      />
      <Input {...fields.typed('correo')} label="Correo electrónico" inputMode="email" />
      {isForMedicines && (
        <View>
          <CheckboxGroup
            onChange={(checked = []) => {
              // The group reports the ticked values; an empty list or undefined counts as not
              // confirmed, so unticking withdraws the consent.
              setConfirmed(checked.length > 0);
              setConfirmationError('');
            }}
          >
            <Checkbox
              label={MSG_AUTORIZACIONES_MEDICAMENTOS_CHECK_MENSAJE || CONFIRMATION}
              value="confirmado"
            />
          </CheckboxGroup>
          {confirmationError !== '' && <ErrorText>{confirmationError}</ErrorText>}
        </View>
      )}
      <Button text="ENVIAR" disabled={isFiled} onPress={press(send)} />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 20, paddingHorizontal: 20, paddingVertical: 24 },
});
