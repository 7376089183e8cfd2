import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { readAt, readText } from '@/core/read';
import { Button } from '@/kit/button/button';
import { Icon } from '@/kit/icon/icon';
import { Text } from '@/kit/text/text';
import { Input } from '@/kit/text-input/text-input';
import { getDataFilterContact } from '@/session/cover-person';
import { isOnHisContracts, joinedDocument } from '@/session/own-people';
import { queryPatientContactInformation } from '@/session/patients';
import { hasBankPlan } from '@/session/plan-access';
import { signedInDocument } from '@/session/signed-in-person';
import { byRules, useFields } from '@/shell/forms/use-fields';
import { LayoutActions } from '@/shell/layout-actions';
import { ModalFactories } from '@/shell/modal-factories';
import { goTo, goToHome, resetStackAndNavigate } from '@/shell/navigation';
import { Refusal } from '@/shell/screen/access';
import { DataScreen } from '@/shell/screen/data-screen';
import { press } from '@/shell/screen/press';
import { useScreenData } from '@/shell/screen/use-screen-data';
import { useScreenSheets } from '@/shell/screen/use-screen-sheets';
import { useRouteParams } from '@/shell/screen/with-params';
import { guardarCertificacionFallida } from './insurance-services';

const CHECKS = { mail: byRules({ required: true, maxlength: 50, email: true }) };

export interface FailedCertificate {
  mail?: string;
  /** Whose certificate it is; the member's own without these two. */
  tipodoc?: string;
  numdoc?: string;
}

async function readMail(): Promise<string | undefined> {
  const { data } = await queryPatientContactInformation();
  return (await getDataFilterContact(readAt(data, 'telecom'))).correo?.value;
}

/** A page may name anybody, but the member may only ask for the papers of people on his contracts. */
async function findOwner({ tipodoc, numdoc }: FailedCertificate): Promise<string> {
  if (!tipodoc && !numdoc) return joinedDocument(await signedInDocument());
  // Even half a document means somebody else than the member.
  if (!tipodoc || !numdoc) throw new Error('La persona no tiene un documento completo');
  const named = { tipoIdentificacion: readText(tipodoc), numIdentificacion: readText(numdoc) };
  if (!(await isOnHisContracts(named))) throw new Refusal('sinPermisos');
  return joinedDocument(named);
}

/** Has a travel certificate that could not be made on the phone sent by mail. Pages lead here. */
export function UpdateCertificateTravelInsurance() {
  const params = useRouteParams<'updateCertificateTravelInsurance'>();
  const owner = useScreenData({
    about: `${params.tipodoc} ${params.numdoc}`,
    load: () => findOwner(params),
    leave: goToHome,
  });
  return (
    <DataScreen from={owner}>
      {(person) => <MailForm mail={readText(params.mail)} person={person} />}
    </DataScreen>
  );
}

function MailForm({ mail, person }: { mail: string; person: string }) {
  const { values, change, areRight, typed } = useFields({ mail }, CHECKS);
  const hasTyped = useRef(false);
  const field = typed('mail');
  const { openNotice } = useScreenSheets();

  useEffect(() => {
    readMail().then(
      (known) => {
        if (known && !hasTyped.current) change('mail', known);
      },
      () => {},
    );
  }, []);

  async function send() {
    if (!areRight()) return;
    const { PARAM_NUMERO_REINTENTOS, MSG_CERTIFICADO_ENVIAR_EMAIL_BODY } =
      GlobalData.StringConstants;
    await guardarCertificacionFallida({
      recipient: values.mail,
      attemps: PARAM_NUMERO_REINTENTOS,
      arrayRecipient: [person],
    });
    const text = MSG_CERTIFICADO_ENVIAR_EMAIL_BODY.replace('{$}', () => values.mail);
    const onPressClose = () => resetStackAndNavigate('indexMyInsurance');
    await LayoutActions.notifyModal(ModalFactories.sendCertidficateEmail(text, { onPressClose }));
  }

  function changeContactData() {
    if (hasBankPlan()) openNotice(ModalFactories.updatingDataOnlyInBank());
    else goTo('EditarContacto', { back: 'certificateTravelInsurance' });
  }

  return (
    <View style={styles.form}>
      <Text align="center">
        Lo sentimos, no fue posible generar tu certificado de forma automática, será enviado al
        correo
      </Text>
      <Input
        {...field}
        required
        label="Correo electrónico"
        inputMode="email"
        endIcon={<Icon type="regular" name="User" width={16} height={16} />}
        onChangeText={(text) => {
          hasTyped.current = true;
          field.onChangeText(text);
        }}
      />
      <Button text="Enviar" onPress={press(send)} />
      <Button
        text="Actualizar Datos"
        variant="text"
        startIcon={<Icon type="regular" name="Pen" width={16} height={16} />}
        onPress={changeContactData}
      />
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: 20, padding: 20, paddingTop: 40 } });
