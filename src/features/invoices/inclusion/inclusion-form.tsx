/*
 * Takes the request number and the amount for an inclusion, below the holder's document and
 * contract. The button and a submit from the fields run the same steps: the fields are checked
 * here, then checkRequest gets the number with the contract, and the member goes on to the earlier
 * payments. What was typed travels with the plan's name as infoInclusion, which the later screens
 * read.
 */
import { StyleSheet, View } from 'react-native';
import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { GlobalData } from '@/core/global-data';
import { convertFirstUpperAndLowerCase } from '@/core/names';
import { Button } from '@/kit/button/button';
import { Card, CardContent } from '@/kit/card/card';
import { Fact } from '@/kit/fact/fact';
import type { ContractRecord, PersonaRecord } from '@/session/records';
import { byRules, useFields } from '@/shell/forms/use-fields';
import { navigationRef } from '@/shell/navigation';
import { startParams } from '@/shell/payments/payment-context';
import { press } from '@/shell/screen/press';
import { checkAmount, RequestFields } from '../requests/request-fields';
import { checkRequest } from '../requests/verify-request';

/**
 * Shared by both branches of checkNumber, so a lone point and a number such as 12.5 are held to
 * the same length, and the field can't stay empty.
 */
const REQUEST_NUMBER = { required: true, maxlength: 20 };

/** The request's number may have a decimal point, but a point alone is wrong. */
const checkNumber = (value: string) =>
  byRules({ ...REQUEST_NUMBER, ...(value === '.' ? { onlynumbers: true } : { numbers: true }) })(
    value,
  );

const CHECKS = {
  solicitud: checkNumber,
  valor: checkAmount,
};

export interface InclusionData {
  contract: ContractRecord;
  document: PersonaRecord['datosBasicosGenericos'];
  /** What the contract's requests are called. */
  nombrePlan: string;
}

export function InclusionForm({ contract, document, nombrePlan }: InclusionData) {
  const { values, areRight, typed } = useFields({ solicitud: '', valor: '' }, CHECKS);

  const submit = press(async () => {
    // Wrong fields stop here, before the request is checked.
    if (!areRight()) return;
    // Awaited before the event and the navigation: a rejection skips both, so the success event
    // stands for a request that was checked.
    await checkRequest(values.solicitud, { ...contract, name: contract.nameProduct });
    reportFirebaseEvent(FIREBASE_EVENTS.INCLUSION_REQUEST_SUCCESS, {
      description: 'Solicitud de inclusión validada correctamente',
      document_type: document.desTipoIdentificacion,
      request_number: values.solicitud,
    });
    // Both values go on as the form holds them. solicitud and valor are also the names under which
    // inclusionOrder reads them, so renaming a field here changes the payment's data.
    const data = { infoInclusion: { ...values, nombrePlan } };
    navigationRef.navigate('ListaAbonosInclusion', startParams('inclusion', data));
  });

  const {
    LABEL_PAGO_INCLUSION_BENEFICIARIO_TIPO_DOCUMENTO: typeLabel,
    LABEL_PAGO_INCLUSION_BENEFICIARIO_NUMERO_DOCUMENTO: numberLabel,
    LABEL_PAGO_INCLUSION_BENEFICIARIO_NUMERO_CONTRATO: contractLabel,
  } = GlobalData.StringConstants;
  const rows: [label: string, value?: string][] = [
    [typeLabel, convertFirstUpperAndLowerCase(document.desTipoIdentificacion)],
    [numberLabel, document.numIdentificacion],
    [contractLabel, contract.numContrato],
  ];
  return (
    <View style={styles.content}>
      <Card>
        <CardContent style={styles.card}>
          {rows.map(([label, value]) => (
            <Fact key={label} label={label} value={value} variant="h4" bold />
          ))}
        </CardContent>
      </Card>
      <RequestFields numberLabel="Número de solicitud" typed={typed} onSubmit={submit} />
      <Button text="Continuar" onPress={submit} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 20, padding: 20 },
  card: { gap: 12, padding: 20 },
});
