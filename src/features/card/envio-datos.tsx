import { StyleSheet, View } from 'react-native';
import { reportFirebaseEvent } from '@/core/analytics';
import { FIREBASE_EVENTS } from '@/core/analytics-events';
import { GlobalData } from '@/core/global-data';
import type { RouteName } from '@/core/route-types';
import { getMultipleValuesInAsyncStorage } from '@/core/stored-values';
import { Button } from '@/kit/button/button';
import { Icon } from '@/kit/icon/icon';
import { Text } from '@/kit/text/text';
import { Input } from '@/kit/text-input/text-input';
import { useAlertStore } from '@/shell/alert-store';
import { Container } from '@/shell/container/container';
import { navigationRef } from '@/shell/navigation';
import {
  defaultCitiesInputDataProps,
  defaultDeptoInputDataProps,
} from '@/shell/pickers/place-presets';
import { press } from '@/shell/screen/press';
import { ScreenTitle } from '@/shell/screen/screen-title';
import { withParams } from '@/shell/screen/with-params';
import { changeOwnData, type ShippingData } from './shipping';
import { useDataCarnet } from './use-data-carnet';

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

const ARROW = <Icon type="regular" name="ChevronDown" width={16} height={16} />;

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
  const form = useDataCarnet({
    descDeptoDir: departamento,
    descCiudadDir: ciudad,
    direccionCompleta: direccion,
    mail: correo,
  });

  async function save() {
    if (!form.isRight()) return;
    await reportChange(form.values);
    navigationRef.navigate('PagoDuplicado', form.values);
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
        <Input
          {...defaultDeptoInputDataProps}
          {...form.field('descDeptoDir')}
          endIcon={ARROW}
          onPressContainer={press(form.chooseDepartment)}
        />
        <Input
          {...defaultCitiesInputDataProps}
          {...form.field('descCiudadDir')}
          disabled={!form.values.descDeptoDir}
          endIcon={ARROW}
          onPressContainer={press(form.chooseCity)}
        />
        <Input
          {...form.field('direccionCompleta')}
          label="Dirección"
          placeholder="Ingresa tu dirección"
          onChangeText={(direccionCompleta) => form.change({ direccionCompleta })}
        />
        <Input
          {...form.field('mail')}
          label="Correo electronico"
          placeholder="Ingresa tu correo electronico"
          inputMode="email"
          onChangeText={(mail) => form.change({ mail })}
        />
        <Button text={constants.MSG_UPDATE_DATA_CONTACT} variant="text" onPress={changeOwnData} />
        <View style={styles.buttons}>
          <Button text="Cancelar" variant="outlined" onPress={navigationRef.goBack} />
          <Button text="Guardar" onPress={press(save)} />
        </View>
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({
  form: { gap: 20, padding: 20 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly', gap: 12 },
});
