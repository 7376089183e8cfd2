/*
 * Lets the member correct the proposed payer and passes the data on only when it is valid.
 * `useFields` holds the values and checks them with two tables, `CHECKS` during typing and
 * `FINAL_CHECKS` on continuing; `typed` and `picked` tie each input to its value. The document
 * type isn't typed but chosen from a list that is loaded on demand.
 */
import { StyleSheet, View } from 'react-native';
import { GlobalData } from '@/core/global-data';
import { Button } from '@/kit/button/button';
import { Text } from '@/kit/text/text';
import { Input } from '@/kit/text-input/text-input';
import { PickedField } from '@/shell/forms/picked-field';
import { byPhoneRules, byRules, ofName, useFields } from '@/shell/forms/use-fields';
import type { DatosPagadorPse, PagoInfo } from '@/shell/payments/payment-context';
import { useRadioList } from '@/shell/pickers/use-radio-list';
import { press } from '@/shell/screen/press';
import { payerDocumentTypes } from './payer-data';

const NAMES = ofName(byRules({ required: true, maxlength: 50, letters: true }));

/**
 * The order of the rules decides which message shows. '1234-5678901234567890' has 21 characters
 * and a dash: during typing its length is reported first, at the end the dash. `tipoDocumento` has
 * no rule of its own, since it changes together with its label.
 */
const CHECKS = {
  labelTipoDocumento: byRules({ required: true }),
  identificacion: byRules({ required: true, maxlength: 20, lettersNumbers: true }),
  nombres: NAMES,
  apellidos: NAMES,
  email: byRules({ required: true, maxlength: 50, email: true }),
  telefono: byPhoneRules({ required: true, numbers: true, maxlength: 20 }),
};

/** The same rules: both tables change together. Only which failure the member reads first differs at the end. */
const FINAL_CHECKS = {
  ...CHECKS,
  identificacion: byRules({ required: true, lettersNumbers: true, maxlength: 20 }),
};

interface PayerFormProps {
  pagoInfo: PagoInfo;
  payer: DatosPagadorPse;
  onContinue: (payer: DatosPagadorPse) => Promise<void>;
}

export function PayerForm({ pagoInfo, payer, onContinue }: PayerFormProps) {
  const texts = GlobalData.StringConstants;
  // The copy keeps the loaded payer apart from what is typed.
  const { values, change, areRight, picked, typed } = useFields({ ...payer }, CHECKS, FINAL_CHECKS);
  const openRadioList = useRadioList();

  async function chooseType() {
    await openRadioList({
      header: 'Tipo de documento',
      headerSubtitle: 'Selecciona tu tipo de documento',
      items: await payerDocumentTypes(pagoInfo),
      label: 'label',
      value: 'code',
      // Both fields have to change together: the label is what the form shows and checks, the code
      // is what the payment sends. Choosing 'Pasaporte' sets that label and the code 'PA'.
      onSelect: ({ label, code }) => {
        change('tipoDocumento', code);
        change('labelTipoDocumento', label);
      },
    });
  }

  async function proceed() {
    // With a failing field nothing is handed on and the member stays here. Otherwise the promise
    // lasts until `onContinue` is done, so `press` can wait for the whole step.
    if (areRight()) await onContinue(values);
  }

  // The second argument of `typed` names the input that follows on the screen, and the last one
  // has none. Whoever moves, adds or removes an input has to mend this chain too.
  return (
    <View style={styles.form}>
      <Text variant="h3" bold role="heading">
        {texts.LABEL_DATOS_PAGADOR_TITLE}
      </Text>
      <PickedField
        {...picked('labelTipoDocumento')}
        required
        label={texts.LABEL_DATOS_PAGADOR_TIPO_DOCUMENTO}
        onPress={press(chooseType)}
      />
      <Input
        {...typed('identificacion', 'nombres')}
        required
        label={texts.LABEL_DATOS_PAGADOR_NUMERO_DOCUMENTO}
      />
      <Input
        {...typed('nombres', 'apellidos')}
        required
        label={texts.LABEL_DATOS_PAGADOR_NOMBRES}
        autoComplete="given-name"
      />
      <Input
        {...typed('apellidos', 'email')}
        required
        label={texts.LABEL_DATOS_PAGADOR_APELLIDOS}
        autoComplete="family-name"
      />
      <Input
        {...typed('email', 'telefono')}
        required
        label={texts.LABEL_DATOS_PAGADOR_CORREO_ELECTRONICO}
        inputMode="email"
      />
      <Input
        {...typed('telefono')}
        required
        label={texts.LABEL_DATOS_PAGADOR_TELEFONO}
        helperText={texts.LABEL_DATOS_PAGADOR_TELEFONO_HELP_TEXT}
      />
      <Button text={texts.LABEL_DATOS_PAGADOR_BUTTON} onPress={press(proceed)} />
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: 20, padding: 20 } });
