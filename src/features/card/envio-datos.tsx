/*
 * Lets a member give another delivery address for one order of cards, starting from the address
 * that the route's parameters bring. The fields are held and checked together; the pickers for
 * department and town work on objects, so their choices are translated to and from the plain names
 * that the form keeps. Saving reports the change and then hands the address to PagoDuplicado as
 * route parameters, without writing it to the member's own record. A separate button leads to
 * changing that record instead.
 */
import { StyleSheet, View } from 'react-native';
import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { GlobalData } from '@/core/global-data';
import type { RouteName } from '@/core/route-types';
import { getMultipleValuesInAsyncStorage } from '@/core/stored-values';
import { Button } from '@/kit/button/button';
import { Text } from '@/kit/text/text';
import { Input } from '@/kit/text-input/text-input';
import { ObserverContracts } from '@/session/observer-contracts';
import { useAlertStore } from '@/shell/alert-store';
import { Container } from '@/shell/container/container';
import { FormButtons } from '@/shell/forms/form-buttons';
import { byRules, useFields } from '@/shell/forms/use-fields';
import { navigationRef } from '@/shell/navigation';
import { NOWHERE, PlaceFields, type PlaceForm, type Residence } from '@/shell/pickers/place-fields';
import { press } from '@/shell/screen/press';
import { ScreenTitle } from '@/shell/screen/screen-title';
import { withParams } from '@/shell/screen/with-params';
import { changeOwnData, type ShippingData, shippingDepartment, shippingPlaces } from './shipping';

/**
 * The document comes from storage rather than the form, so it is that of the member who is signed
 * in. The street and the mail address are not reported.
 */
async function reportChange({ descDeptoDir, descCiudadDir }: ShippingData) {
  const stored = await getMultipleValuesInAsyncStorage(['codTipoDocumento', 'identificacion']);
  reportFirebaseEvent(FIREBASE_EVENTS.SAVE_DUPLICATE_CARNE_FORM, {
    description: 'Los datos de envio son guardados en duplicado carne',
    document_type: stored.codTipoDocumento,
    document_number: stored.identificacion,
    department: descDeptoDir,
    city: descCiudadDir,
  });
}

/**
 * The keys are those of ShippingData, so each check meets its own value. All four fields are
 * required; the address may have 100 characters and the mail 50.
 */
const CHECKS = {
  descDeptoDir: byRules({ required: true }),
  descCiudadDir: byRules({ required: true }),
  direccionCompleta: byRules({ required: true, maxlength: 100 }),
  mail: byRules({ required: true, maxlength: 50, email: true }),
};

const PLACES: PlaceForm = {
  departamento: {
    label: 'Departamento',
    placeholder: 'Seleccione el departamento',
    header: 'Elige el departamento donde quieres ser atendido',
    headerSubtitle: 'Elige la ciudad donde quieres ser atendido',
  },
  ciudad: {
    label: 'Ciudad',
    placeholder: 'Seleccione la ciudad',
    header: 'Selecciona la ciudad',
    headerSubtitle: 'Elige la ciudad donde quieres ser atendido',
  },
  inOrder: true,
};

/**
 * Translates the picker's field names into the form's. The constant type keeps the exact names, so
 * they can index the form's values. Touching a picker uses it to put the held value through change
 * again, unaltered.
 */
const PLACE_NAMES = { departamento: 'descDeptoDir', ciudad: 'descCiudadDir' } as const;

/**
 * The address arrives as separate texts that only fill the form at first; the form makes no use of
 * the route to go back to.
 */
export interface ShippingParams {
  back: RouteName;
  departamento: string;
  ciudad: string;
  direccion: string;
  correo: string;
}

/** Another address, for the cards of this order alone. */
export const EnvioDatos = withParams<'EnvioDatos'>('back', 'PagoDuplicado', ShippingForm);

function ShippingForm({ departamento, ciudad, direccion, correo }: ShippingParams) {
  const constants = GlobalData.StringConstants;
  // The list of places may call a department by another name than the member's record does, so the
  // name is translated before the picker gets it. The town is taken as it comes.
  const initial: ShippingData = {
    descDeptoDir: shippingDepartment(departamento),
    descCiudadDir: ciudad,
    direccionCompleta: direccion,
    mail: correo,
  };
  const { values, errors, change, clear, areRight, typed } = useFields(initial, CHECKS);

  // Called with both places whenever one of them is chosen. A new department may leave the town
  // without a name: after Bogota, choosing Antioquia empties it. The town is then cleared and not
  // changed to an empty text, so that "Campo requerido." does not show before the member could
  // choose one.
  function changePlaces({ departamento, ciudad }: Residence) {
    change('descDeptoDir', departamento.name);
    if (ciudad.name) change('descCiudadDir', ciudad.name);
    else clear('descCiudadDir');
  }

  async function save() {
    // Nothing is reported or passed on while a field fails its check.
    if (!areRight()) return;
    await reportChange(values);
    // The contract and family go along with the address, so that it can be told whether it still
    // belongs to the selected contract.
    const { numContrato, famUsr } = ObserverContracts.contractSelected;
    // The screen changes before the success message is asked for, so the message stands over the
    // order and not over the form.
    navigationRef.navigate('PagoDuplicado', { ...values, numContrato, famUsr });
    useAlertStore.getState().showAlert({ messageId: 'actualizacionExito' });
  }

  return (
    <Container
      subHeader={<ScreenTitle title={constants.TITLE_DUPLICADO_CARNE} />}
      isButtom
      onPress={navigationRef.goBack}
    >
      <View style={styles.form}>
        <Text variant="h3" bold role="heading">
          Datos de envío
        </Text>
        <Text>{constants.MSG_DATOS_ENVIO}</Text>
        <PlaceFields
          form={PLACES}
          value={{
            departamento: { ...NOWHERE, name: values.descDeptoDir },
            ciudad: { ...NOWHERE, name: values.descCiudadDir },
          }}
          errors={{
            departamento: errors.descDeptoDir,
            ciudad: errors.descCiudadDir,
          }}
          readPlaces={shippingPlaces}
          onChange={changePlaces}
          onTouch={(field) => change(PLACE_NAMES[field], values[PLACE_NAMES[field]])}
        />
        <Input
          {...typed('direccionCompleta', 'mail')}
          required
          label="Dirección"
          autoComplete="street-address"
          placeholder="Ingresa tu dirección"
        />
        <Input
          {...typed('mail')}
          required
          label="Correo electronico"
          placeholder="Ingresa tu correo electronico"
          inputMode="email"
        />
        <Button text={constants.MSG_UPDATE_DATA_CONTACT} variant="text" onPress={changeOwnData} />
        <FormButtons onCancel={navigationRef.goBack}>
          <Button text="Guardar" onPress={press(save)} />
        </FormButtons>
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({
  form: { gap: 20, padding: 20 },
});
