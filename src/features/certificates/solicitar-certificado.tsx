/*
 * Lets the member ask for a tax certificate that can't be generated at once, and promises the
 * answer by mail. The contract comes as a route parameter and the person's record is loaded on
 * each focus; only then is the form mounted, with his known phone and mail. Sending checks the
 * fields, places the order under a trace that names the mail, and shows the request number in a
 * notice.
 */
import { StyleSheet, View } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { Button } from '@/kit/button/button';
import { Icon } from '@/kit/icon/icon';
import { Text } from '@/kit/text/text';
import { Input } from '@/kit/text-input/text-input';
import type { PersonaRecord } from '@/session/records';
import { storedPerson } from '@/session/signed-in-person';
import { byPhoneRules, byRules, useFields } from '@/shell/forms/use-fields';
import { LayoutActions } from '@/shell/layout-actions';
import { ModalFactories } from '@/shell/modal-factories';
import { goTo, navigationRef } from '@/shell/navigation';
import { DataScreen } from '@/shell/screen/data-screen';
import { answeredByMail, ordering } from '@/shell/screen/order';
import { press } from '@/shell/screen/press';
import { ScreenTitle } from '@/shell/screen/screen-title';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { withParams } from '@/shell/screen/with-params';
import { type CertificateContract, requestCertificate } from './certificate-request';

/**
 * The keys must match those of `known` and the names given to `typed`, since they tie each input
 * to its value and its rules.
 */
const CHECKS = {
  telephoneNumber: byPhoneRules({ onlynumbers: true, maxlength: 50, required: true }),
  email: byRules({ required: true, maxlength: 50, email: true }),
};

/**
 * Leads to the procedures, whereas the header's back action leads to the list of certificates. It
 * serves a failed load, the order's trace and the closing of the success notice alike.
 */
const leave = () => navigationRef.navigate('indexMyInsurance');

const icon = (name: 'Phone' | 'Envelope') => (
  <Icon type="regular" name={name} width={16} height={16} />
);

export interface CertificateParams {
  contratoSeleccionado: CertificateContract;
}

/** Asks for a tax certificate that the back office writes by hand. */
export const SolicitarCertificado = withParams<'SolicitarCertificado'>(
  'contratoSeleccionado',
  'CertificadosRetencionPago',
  CertificateRequest,
);

/**
 * Has to stay a function declaration: `SolicitarCertificado` uses it above this line while the
 * module loads, and a `const` would not be initialised yet.
 */
function CertificateRequest({ contratoSeleccionado }: CertificateParams) {
  const texts = GlobalData.StringConstants;
  // The member may come back from changing his contact data.
  const persona = useScreenData({ load: storedPerson, leave, everyFocus: true });
  return (
    <DataScreen
      from={persona}
      subHeader={
        <ScreenTitle
          title={texts.TITLE_CERTIFICADO_TRIBUTARIO}
          text={texts.SUBTITLE_CERTIFICADO_TRIBUTARIO}
        />
      }
      isButtom
      onPress={() => navigationRef.navigate('CertificadosRetencionPago')}
    >
      {(found) => <RequestForm contract={contratoSeleccionado} persona={found} />}
    </DataScreen>
  );
}

interface RequestFormProps {
  contract: CertificateContract;
  persona: PersonaRecord;
}

/**
 * A component of its own, because its fields start from the record, which exists only once
 * `DataScreen` has something to show.
 */
function RequestForm({ contract, persona }: RequestFormProps) {
  // The `??` has to sit inside `String`: outside it, a missing phone would become the text
  // 'undefined' and stand in the field as if it were a number.
  const known = {
    telephoneNumber: String(persona.personaNatural.datosBasicos.celular ?? ''),
    email: persona.datosBasicosGenericos.mail ?? '',
  };
  const { values, areRight, typed } = useFields(known, CHECKS);
  const texts = GlobalData.StringConstants;

  async function send() {
    // Stops before the trace is made, so wrong fields leave neither an order nor a trace behind.
    if (!areRight()) return;
    // The trace carries the mail as it stands in the form, which may differ from the one in the
    // person's record.
    const trace = answeredByMail({
      subject: 'certificado tributario',
      mail: values.email,
      timeLimit: '10 días hábiles',
      open: leave,
    });
    // The request is handed over as a function, so that `ordering` has the trace before anything
    // is sent. If this rejects, the success notice below is not reached.
    const number = await ordering(trace, () => requestCertificate(contract, values, persona));
    // The replacement is a function because `replace` gives `$` sequences in a plain string a
    // special meaning: a number containing '$&' would bring '{1}' back into the text. Only the
    // first '{1}' is filled in.
    const text = texts.BODY_SUCCESS_CERTIFICADORETENCION.replace('{1}', () => number);
    await LayoutActions.notifyModal(
      ModalFactories.successCertificateRetetion({ onPressClose: leave }, text),
    );
  }

  return (
    <View style={styles.form}>
      <Text>{texts.TEXT_INFO_CERTIFICADORETENCION}</Text>
      <Input
        {...typed('telephoneNumber', 'email')}
        required
        label="Teléfono"
        startIcon={icon('Phone')}
      />
      <Input
        {...typed('email')}
        label="Correo electronico"
        inputMode="email"
        startIcon={icon('Envelope')}
      />
      <Button
        text={texts.MSG_UPDATE_DATA_CONTACT}
        variant="text"
        caseType="Capitalize"
        onPress={() => goTo('EditarContacto', { back: 'SolicitarCertificado' })}
      />
      <Button text="Enviar" onPress={press(send)} />
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: 20, padding: 20 } });
