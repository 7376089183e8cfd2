/*
 * Asks which company and which kind of request is paid, its number and the amount. The choices
 * depend on each other: the company's id is needed to read the kinds, and another company empties
 * the kind chosen before. Once the fields pass, checkRequest gets the number with the ids of both
 * choices, and the data go on to ListaAbonos as newContractData.
 */
import { StyleSheet, View } from 'react-native';
import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { convertFirstUpperAndLowerCase } from '@/core/names';
import { Button } from '@/kit/button/button';
import { Icon } from '@/kit/icon/icon';
import { PickedField } from '@/shell/forms/picked-field';
import { byRules, useFields } from '@/shell/forms/use-fields';
import { navigationRef } from '@/shell/navigation';
import { startParams } from '@/shell/payments/payment-context';
import { useRadioList } from '@/shell/pickers/use-radio-list';
import { press } from '@/shell/screen/press';
import { goToPayments } from '../go-to-payments';
import { checkAmount, RequestFields } from '../requests/request-fields';
import { readRequestTypes } from '../requests/request-types';
import { checkRequest } from '../requests/verify-request';

export interface Company {
  nombreProducto: string;
  idProducto: string;
}

/**
 * idProduct and idPlan have no rule of their own, because each is set along with a shown name that
 * is required.
 */
const CHECKS = {
  compania: byRules({ required: true }),
  tipoSolicitud: byRules({ required: true }),
  solicitud: byRules({ required: true, maxlength: 20, onlynumbers: true }),
  valor: checkAmount,
};

const EMPTY = {
  compania: '',
  idProduct: '',
  tipoSolicitud: '',
  idPlan: '',
  solicitud: '',
  valor: '',
};

/** Which request of which company is paid, and how much. */
export function NewContractForm({ companies }: { companies: readonly Company[] }) {
  const { values, change, clear, areRight, picked, typed } = useFields(EMPTY, CHECKS);
  const openRadioList = useRadioList();

  const chooseCompany = () =>
    openRadioList({
      header: 'Selecciona la compañía',
      items: companies,
      label: 'nombreProducto',
      value: 'idProducto',
      selected: values.idProduct,
      // Picking the same company again keeps the kind of request. Going from id 10 to 20 empties
      // both its name and idPlan, so that a plan of the old company can't be sent with the new
      // one.
      onSelect: ({ nombreProducto, idProducto }) => {
        change('compania', nombreProducto);
        change('idProduct', idProducto);
        // Each company has requests of its own.
        if (idProducto !== values.idProduct) clear('tipoSolicitud', 'idPlan');
      },
    });

  async function chooseType() {
    // Checks the company alone, as the other fields may still be empty at this point, while the
    // kinds can't be read without its idProduct.
    if (!areRight(['compania'])) return;
    const types = await readRequestTypes(values.idProduct);
    await openRadioList({
      header: 'Tipo de Solicitud',
      items: types.map((type) => ({ ...type, name: convertFirstUpperAndLowerCase(type.name) })),
      label: 'name',
      value: 'idPlan',
      selected: values.idPlan,
      // The name kept is the one already recased for the list; idPlan is what tells checkRequest
      // which kind it is.
      onSelect: ({ name, idPlan }) => {
        change('tipoSolicitud', name);
        change('idPlan', idPlan);
      },
    });
  }

  const submit = press(async () => {
    if (!areRight()) return;
    const { compania, idProduct, tipoSolicitud, idPlan, solicitud, valor } = values;
    // A rejection here skips the event and the navigation below.
    await checkRequest(solicitud, { idProduct, idPlan, name: compania });
    reportFirebaseEvent(FIREBASE_EVENTS.REQUEST_VERIFIED, {
      description: 'Numero contrato verificado exitosamente',
      request_number: solicitud,
    });
    // Two fields are renamed for the payment: solicitud becomes numSolicitud and valor becomes
    // ivaTotal, which is where the detail screen reads them.
    const newContractData = {
      compania,
      tipoSolicitud,
      numSolicitud: solicitud,
      ivaTotal: valor,
      idProduct,
      idPlan,
      ivaValor: 0,
    };
    navigationRef.navigate('ListaAbonos', startParams('newContract', { newContractData }));
  });

  return (
    <View style={styles.form}>
      <PickedField
        {...picked('compania')}
        required
        label="Compañía"
        startIcon={<Icon type="regular" name="Building" width={18} height={18} />}
        onPress={chooseCompany}
      />
      <PickedField
        {...picked('tipoSolicitud')}
        required
        disabled={!values.compania}
        label="Tipo de solicitud"
        onPress={press(chooseType, goToPayments)}
      />
      <RequestFields numberLabel="Número de Solicitud" typed={typed} onSubmit={submit} />
      <Button text="CONTINUAR" onPress={submit} />
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: 20, padding: 20 } });
